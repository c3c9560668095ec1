import { Platform } from 'react-native';

interface KeyProps {
  onKeyDown?: (event: { key: string; preventDefault: () => void }) => void;
}

/**
 * A browser user switches boxes with the space bar and follows links with Enter; a phone handles
 * its keys itself.
 */
export function pressOnKey(key: ' ' | 'Enter', onPress: () => void): KeyProps {
  if (Platform.OS !== 'web') return {};
  return {
    onKeyDown(event) {
      if (event.key !== key) return;
      event.preventDefault();
      onPress();
    },
  };
}
