import { Alert } from 'react-native';

import type { Alerts } from './types';

export const alerts: Alerts = {
  ask: ({ title, message, cancel, confirm }) =>
    new Promise((answer) => {
      Alert.alert(
        title,
        message,
        [
          ...(cancel === undefined
            ? []
            : [{ text: cancel, style: 'cancel' as const, onPress: () => answer(false) }]),
          { text: confirm, onPress: () => answer(true) },
        ],
        { cancelable: false }, // a tap beside it would leave the question open for good
      );
    }),
};
