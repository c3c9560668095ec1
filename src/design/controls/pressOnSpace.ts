import { Platform } from 'react-native';

interface KeyProps {
  onKeyDown?: (event: { key: string; preventDefault: () => void }) => void;
}

/** A browser user switches boxes and toggles with the space bar; a phone handles its keys itself. */
export function pressOnSpace(onPress: () => void): KeyProps {
  if (Platform.OS !== 'web') return {};
  return {
    onKeyDown(event) {
      if (event.key !== ' ') return;
      event.preventDefault();
      onPress();
    },
  };
}
