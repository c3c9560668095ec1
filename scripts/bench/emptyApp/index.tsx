import { Text } from 'react-native';

/** What every app of this kind loads at least; the measure for our own first screen. */
export default function EmptyApp() {
  return <Text>Empty</Text>;
}
