import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import { TouchArea } from './TouchArea';

/** Dims while pressed; a button for screen readers and the keyboard, and never too small to hit. */
export function Touchable({ hitSlop, children, ...props }: TouchableOpacityProps) {
  return (
    <TouchableOpacity accessibilityRole="button" {...props}>
      {!props.disabled && <TouchArea insets={hitSlop} />}
      {children}
    </TouchableOpacity>
  );
}
