/*
 * Shows the title of the character form with a pen button that opens the generator, and a hint
 * pointing at that button until it is dismissed. The dismissal is kept in storage, so it outlasts
 * this screen.
 */
import { router } from 'expo-router';
import { StyleSheet } from 'react-native';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { Touchable } from '@/design/controls/Touchable';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { IcMagicPenOutline24 } from '@/design/icons/magic';
import { Tooltip } from '@/design/modals/Tooltip';
import { useStorageState } from '@/design/storedState/useStorageState';

interface CreateCharacterHeaderProps {
  chatId?: string;
  flow?: string;
}

/** With the way to a draft that is written from a description. */
export function CreateCharacterHeader({ chatId, flow }: CreateCharacterHeaderProps) {
  const { t } = useTranslation();
  // The value starts as true while storage is still being read. The hint therefore waits for
  // isLoading to end, or it would flash up for someone who dismissed it earlier.
  const [isNew, setNew, isLoading] = useStorageState({
    storageKeyName: 'isGenerateTutorial',
    initialValue: true,
  });

  function openGenerator() {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_CHARACTER_GENERATE_ENTER,
    });
    // Pushed and not replaced, so the form stays mounted underneath and can take the draft once
    // the user returns to it.
    router.push({ pathname: SCREENS.CHARACTER_GENERATE, params: { chatId, flow } });
  }

  return (
    <BackButtonHeader title={t('character.create.createCharacter')} style={styles.header}>
      <Tooltip
        type="right"
        arrowPosition="up"
        content={t('character.create.generateWithAI')}
        isVisible={isNew && !isLoading}
        onPress={() => setNew(false)}
      >
        <Touchable
          accessibilityLabel={t('character.create.generateWithAI')}
          onPress={openGenerator}
          style={styles.pen}
        >
          <IcMagicPenOutline24 />
        </Touchable>
      </Tooltip>
    </BackButtonHeader>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 1 }, // the hint hangs over the form
  pen: { padding: 10 },
});
