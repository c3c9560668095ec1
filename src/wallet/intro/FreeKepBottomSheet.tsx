/*
 * Shows the introduction to free messages with two ways out: one opens the shop on its free tab,
 * the other merely closes. Both call `closeSheet`, so the owner of the sheet learns of either
 * choice in the same way. The component holds no state and does not record the answer itself.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { IcBubbleFill24 } from '@/design/icons/bubble';
import { Typography } from '@/design/Typography';

/** What free messages are for, and the way to more of them. `closeSheet` counts as an answer. */
export function FreeKepBottomSheet({ closeSheet }: { closeSheet: () => void }) {
  const { t } = useTranslation();

  // Closing is part of this step because the sheet belongs to the page below: navigating by itself
  // would neither close it nor count as an answer.
  function openFreeOffers() {
    router.push({ pathname: SCREENS.SHOP, params: { tab: 'free' } });
    closeSheet();
  }

  // The later button takes `closeSheet` directly, without navigation, and its transparent
  // background sets it behind the pink offer button.
  return (
    <View style={styles.sheet}>
      <View style={styles.circle}>
        <IcBubbleFill24 />
      </View>
      <Typography variant="heading2" align="center" role="heading">
        {t('freeChatIntro.title')}
      </Typography>
      <Typography variant="caption" align="center" color={colors.white[60]}>
        {t('freeChatIntro.description')}
      </Typography>
      <View style={styles.buttons}>
        <Radius20Button onPress={openFreeOffers} backgroundColor={colors.primary.pink}>
          {t('freeChatIntro.cta')}
        </Radius20Button>
        <Radius20Button
          testID="free-kep-intro-later-button"
          onPress={closeSheet}
          backgroundColor="transparent"
          textColor={colors.white[60]}
        >
          {t('freeChatIntro.later')}
        </Radius20Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 12, paddingTop: 12, paddingHorizontal: 16 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: colors.white[10],
  },
  buttons: { alignSelf: 'stretch', gap: 4, marginTop: 12, marginBottom: 12 },
});
