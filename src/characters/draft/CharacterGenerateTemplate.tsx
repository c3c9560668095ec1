/*
 * Collects a description from the user and passes it to useGenerateCharacter, which does the work
 * and tells when it is busy. The route settles the rest: chatId and type go straight to the hook,
 * and flow decides whether the step guide can show. While the hook is busy, a BusyLayer is added
 * after the form, which stays mounted and so keeps its text.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ChatCreateFlow, type ChatType } from '@/chat/chatRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { StepGuide } from '@/design/controls/StepGuide';
import { TextField } from '@/design/controls/TextField';
import { BusyLayer } from '@/design/frames/BusyLayer';
import { useKeyboard } from '@/design/frames/useKeyboard';
import { Typography } from '@/design/Typography';

import { useGenerateCharacter } from './useGenerateCharacter';

const MAX_LENGTH = 1500;

/** Has a character written from a description. */
export function CharacterGenerateTemplate() {
  const { t } = useTranslation();
  // The types given here check nothing at run time. Each value can be missing, and without a flow
  // the page simply shows no step guide.
  const { chatId, type, flow } = useLocalSearchParams<{
    chatId?: string;
    type?: ChatType;
    flow?: ChatCreateFlow;
  }>();
  const [prompt, setPrompt] = useState('');
  // The hook gets the current prompt on every render, so the text has to live here and not in the
  // field.
  const { generate, isGenerating } = useGenerateCharacter({ prompt, chatId, type });
  const isTyping = useKeyboard().osKeyboardStatus === 'show';
  // The guide and the line above the bar give way while the keyboard is up, which leaves more room
  // for the text. Outside the SINGLE flow neither of them shows.
  const isInSteps = flow === ChatCreateFlow.SINGLE && !isTyping;

  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.scroller}
        contentContainerStyle={styles.content}
      >
        <Typography variant="heading2" role="heading">
          {t('character.create.createWithAI')}
        </Typography>
        <TextField
          multiline
          isMaxLength
          autoFocus
          testID="character-generate-prompt-input"
          aria-label={t('character.create.createWithAI')}
          placeholder={t('character.create.generatePlaceholder')}
          maxLength={MAX_LENGTH}
          value={prompt}
          onChangeText={setPrompt}
          containerStyle={styles.prompt}
        />
      </ScrollView>
      <View style={[styles.bar, isInSteps && styles.lined]}>
        {isInSteps && (
          <StepGuide
            currentStep={1}
            totalSteps={2}
            description={t('character.create.generateACharacterStep')}
          />
        )}
        <Radius100Button testID="character-generate-submit-button" onPress={generate}>
          {t('character.create.generate')}
        </Radius100Button>
      </View>
      {isGenerating && <BusyLayer label={t('common.generating')} />}
    </>
  );
}

/**
 * The scroller takes the height that the bar leaves, which keeps the bar at the bottom. The field
 * keeps its proportions: in a window 375 wide, 32 go to the padding, and the field is 343 wide and
 * 288 high.
 */
const styles = StyleSheet.create({
  scroller: { flex: 1 },
  content: { gap: 16, padding: 16 },
  prompt: { aspectRatio: 343 / 288 },
  bar: { gap: 12, paddingTop: 12, paddingBottom: 8, paddingHorizontal: 16 },
  lined: { borderTopWidth: 1, borderColor: colors.white[10] },
});
