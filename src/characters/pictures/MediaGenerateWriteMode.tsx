/*
 * The form for a picture request: a prompt, an optional background and a style. It holds no copy
 * of the values; each keystroke goes up through `setValue` and comes back as `value`, so the text
 * survives when the parent swaps this form for the results. Nothing is ordered from here, as the
 * button belongs to the parent.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import {
  CreateCharacterTextField,
  CreateCharacterTitle,
} from '@/characters/form/CreateCharacterTextField';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { TextField } from '@/design/controls/TextField';
import { Typography } from '@/design/Typography';
import { keyboard } from '@/platform/keyboard';

import {
  type GenerationInput,
  type ImageStyle,
  MAX_BACKGROUND_LENGTH,
  MAX_PROMPT_LENGTH,
} from './generationRecords';
import { StyleChoice } from './StyleChoice';

interface WriteModeProps {
  value: GenerationInput;
  /**
   * Takes a function from the previous input to the next, not a finished value.
   */
  setValue: (change: (previous: GenerationInput) => GenerationInput) => void;
  /**
   * Null as long as no style is chosen.
   */
  style: ImageStyle | null;
  setStyle: (style: ImageStyle) => void;
}

export function MediaGenerateWriteMode({ value, setValue, style, setStyle }: WriteModeProps) {
  const { t } = useTranslation();
  // Merges a change into the latest input: `edit({ prompt })` leaves the background as it is.
  // Spreading `value` from this render instead could lose one of two changes made before the next
  // render. The background field gets `edit` itself as its handler, so it has to report an object
  // with the changed field, not a bare text.
  const edit = (change: Partial<GenerationInput>) =>
    setValue((previous) => ({ ...previous, ...change }));

  // In a multiline field the return key starts a new line, so the heading doubles as a place to
  // tap the keyboard away. `accessible={false}` and the negative `tabIndex` keep that area from
  // being a stop of its own, while the texts in it can still be read out one by one. The prompt
  // has no title of its own, hence its `aria-label`.
  return (
    <View style={styles.form}>
      <View>
        <Pressable
          testID="media-generate-keyboard-dismiss-area"
          accessible={false}
          tabIndex={-1}
          onPress={() => keyboard.dismiss()}
          style={styles.head}
        >
          <Typography variant="heading2" role="heading">
            {t('media.generateAIImageTitle')}
          </Typography>
          <Typography variant="caption" color={colors.white[60]}>
            {t('media.usingEnglishTip')}
          </Typography>
        </Pressable>
        <TextField
          testID="media-generate-prompt-input"
          aria-label={t('media.describeImage')}
          multiline
          isMaxLength
          maxLength={MAX_PROMPT_LENGTH}
          placeholder={t('media.promptPlaceholder')}
          value={value.prompt}
          onChangeText={(prompt) => edit({ prompt })}
          containerStyle={styles.prompt}
        />
      </View>
      <CreateCharacterTextField
        valueKey="background"
        value={value}
        onChangeText={edit}
        title={t('media.imageBackground')}
        subTitle={t('character.create.optional')}
        placeholder={t('media.backgroundPlaceholder')}
        multiline
        maxLength={MAX_BACKGROUND_LENGTH}
        inputStyle={styles.background}
      />
      <View style={styles.styles}>
        <CreateCharacterTitle title={t('media.chooseStyle')} value="" />
        <StyleChoice style={style} setStyle={setStyle} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 24 },
  head: { gap: 4, paddingBottom: 16 },
  prompt: { height: 150 },
  background: { height: 100 },
  styles: { gap: 12 },
});
