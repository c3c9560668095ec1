/*
 * Presents the deep response mode with a short animation and one button. Pressing the button
 * stores that the introduction was acknowledged and closes the sheet; closing it another way
 * stores nothing from here.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { quietly } from '@/core/quietly';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Typography } from '@/design/Typography';
import { deviceStore } from '@/platform/deviceStore';

import { DeepResponseAnimation } from './DeepResponseAnimation';

/**
 * The storage key. Changing it would orphan the answers already kept on devices.
 */
const ACKNOWLEDGED = 'ChangeModeBottomSheet';

/** Introduces the response mode "deep". The texts are the same in every language. */
export function ChangeModeBottomSheet({ closeSheet }: { closeSheet: () => void }) {
  const { bottom } = useSafeAreaInsets();

  function acknowledge() {
    // Not awaited, so a slow write cannot hold the sheet open.
    void quietly('Failed to keep an answer:', () => deviceStore.setItem(ACKNOWLEDGED, 'true'));
    closeSheet();
  }

  // An inset of 0 falls back to 16, while an inset of 34 is used as it is.
  return (
    <View style={[styles.body, { paddingBottom: bottom || 16 }]}>
      <Typography variant="heading2" role="heading">
        Start Deep Response Mode
      </Typography>
      <Typography variant="caption" color={colors.white[60]}>
        Access our most advanced chat model. Get longer, more thoughtful replies from your
        character. Built for unforgettable lines and true immersion.
      </Typography>
      <DeepResponseAnimation />
      <Radius100Button
        backgroundColor={colors.white[100]}
        textColor={colors.black[100]}
        onPress={acknowledge}
      >
        Got it
      </Radius100Button>
    </View>
  );
}

const styles = StyleSheet.create({ body: { gap: 12, paddingHorizontal: 16, paddingTop: 8 } });
