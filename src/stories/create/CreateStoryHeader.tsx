/*
 * Draws the header bar for the steps of making a story. StoryStepHeader holds what the steps
 * share: a button to leave, the title, an info button and a slot for actions at the far end.
 * CreateStoryHeader fills that slot with the count and the reset button, and adds a hint below the
 * bar. Neither keeps state; the count and the callbacks come from the parent.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleLeftOutline24 } from '@/design/icons/angle';
import { IcCloseOutline24 } from '@/design/icons/close';
import { IcInfoOutline24 } from '@/design/icons/info';
import { Typography } from '@/design/Typography';

interface StoryStepHeaderProps {
  title: string;
  /** A cross in place of the arrow. */
  isClose?: boolean;
  /** Tells what stories are. */
  onPressInfo: () => void;
  children?: React.ReactNode;
}

/** The header of each step towards a story. */
export function StoryStepHeader({ title, isClose, onPressInfo, children }: StoryStepHeaderProps) {
  const { t } = useTranslation();
  // The cross and the arrow both call router.back(); isClose changes only the icon and its label,
  // and the test id is the same for both.
  return (
    <View style={styles.header}>
      <Touchable
        testID="back-button-header-back"
        aria-label={t(isClose ? 'common.close' : 'common.back')}
        onPress={() => router.back()}
      >
        {isClose ? <IcCloseOutline24 /> : <IcAngleLeftOutline24 />}
      </Touchable>
      <Typography variant="heading3" role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Typography>
      <Touchable aria-label={t('story.intro.description')} onPress={onPressInfo}>
        <IcInfoOutline24 size={16} color={colors.white[60]} />
      </Touchable>
      <View style={styles.actions}>{children}</View>
    </View>
  );
}

interface CreateStoryHeaderProps {
  onReset: () => void;
  onPressInfo: () => void;
  selectedCount: number;
}

export function CreateStoryHeader({ onReset, onPressInfo, selectedCount }: CreateStoryHeaderProps) {
  const { t } = useTranslation();
  // The comparison gives false at zero, which draws nothing, whereas a bare 0 would be rendered
  // outside a Text, which React Native does not allow. The reset button stays at zero too.
  return (
    <>
      <StoryStepHeader title={t('story.create.title')} isClose onPressInfo={onPressInfo}>
        {selectedCount > 0 && (
          <View testID={`create-story-selected-count-${selectedCount}`} style={styles.count}>
            <Typography variant="smallCaption">{selectedCount}</Typography>
          </View>
        )}
        <Touchable onPress={onReset}>
          <Typography variant="button2">{t('story.create.reselect')}</Typography>
        </Touchable>
      </StoryStepHeader>
      <View style={styles.hint}>
        <Typography variant="smallCaption" color={colors.white[60]}>
          {t('story.create.selectFirstMessage')}
        </Typography>
      </View>
    </>
  );
}

/**
 * A long title shrinks to its one line instead of pushing the actions out, and the automatic
 * margin moves these to the far end. The count's minimum width equals its height of 24, with a
 * radius of 12, so one digit sits in a circle and a longer number stretches it to a pill.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 56, paddingHorizontal: 16 },
  title: { flexShrink: 1 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginStart: 'auto',
  },
  count: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 24,
    height: 24,
    paddingHorizontal: 6,
    borderRadius: 12,
    backgroundColor: colors.primary.pink,
  },
  hint: { paddingVertical: 8, paddingHorizontal: 16, backgroundColor: colors.white[5] },
});
