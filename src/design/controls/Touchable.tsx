import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** Dims while pressed; a button for screen readers and the keyboard. */
export function Touchable(props: TouchableOpacityProps) {
  return <TouchableOpacity accessibilityRole="button" {...props} />;
}
