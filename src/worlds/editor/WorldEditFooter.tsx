/*
 * Draws the bar below the editor with its preview and submit buttons, plus a step guide when a
 * character is being created. The flags from the parent decide its looks and both presses go back
 * to the parent; only the keyboard and the safe area are read here.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { StepGuide } from '@/design/controls/StepGuide';
import { useKeyboard } from '@/design/frames/useKeyboard';

interface WorldEditFooterProps {
  /** The editor is the second step on the way to a new character. */
  isCreating: boolean;
  /** How a talk begins has been written. */
  isComplete: boolean;
  /** The chat is not yet published. */
  isNew: boolean;
  onPreview: () => void;
  /**
   * Also called while the form is incomplete: the button is then merely greyed, not disabled, so
   * the receiver has to check the form itself.
   */
  onSubmit: () => void;
}

export function WorldEditFooter({
  isCreating,
  isComplete,
  isNew,
  onPreview,
  onSubmit,
}: WorldEditFooterProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isTyping = useKeyboard().osKeyboardStatus === 'show';
  // With an inset of 34 the bar keeps 34 points below it, but 16 while the keyboard is up and
  // covers that area. Without an inset it is 16 either way.
  return (
    <View style={[styles.bar, { paddingBottom: isTyping ? 16 : bottom || 16 }]}>
      {isCreating && (
        <StepGuide
          currentStep={2}
          totalSteps={2}
          isCurrentStepComplete={isComplete}
          description={t('character.create.completeChatSetup')}
        />
      )}
      <View style={styles.buttons}>
        <Radius100Button onPress={onPreview} backgroundColor="transparent">
          {t('common.preview')}
        </Radius100Button>
        <Radius100Button
          onPress={onSubmit}
          backgroundColor={isComplete ? undefined : colors.white[20]}
          textColor={isComplete ? undefined : colors.white[40]}
          style={styles.submit}
        >
          {t(isNew ? 'character.create.createChat' : 'character.create.updateChat')}
        </Radius100Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.white[10],
    backgroundColor: colors.black[100],
  },
  buttons: { flexDirection: 'row', gap: 8 },
  submit: { flex: 1 },
});
