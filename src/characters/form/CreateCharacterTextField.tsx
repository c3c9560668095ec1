/*
 * Edits one text entry of a record and shows its title, notes and error. The component is generic
 * over the record: the caller passes the whole value and a key, and gets back a change that holds
 * only that key. Whether the title has a star, a tick or neither follows from the text and the
 * error, with no state kept here.
 */
import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { TextField } from '@/design/controls/TextField';
import { IcCompleted2Fill16 } from '@/design/icons/check';
import { Typography } from '@/design/Typography';

import { isValidMMDD } from './birthday';

interface CreateCharacterTitleProps {
  title: string;
  /** Marked as long as the value is missing. */
  required?: boolean;
  /**
   * A value hides the star and shows the tick, so callers pass an empty string to withhold the
   * tick.
   */
  value?: string;
  style?: StyleProp<ViewStyle>;
}

export function CreateCharacterTitle({ title, required, value, style }: CreateCharacterTitleProps) {
  return (
    <View style={[styles.title, style]}>
      <Typography variant="caption">{title}</Typography>
      {required && !value && (
        <Typography variant="caption" color={colors.primary.pink}>
          *
        </Typography>
      )}
      {!!value && <IcCompleted2Fill16 color={colors.additional.positiveNoti} />}
    </View>
  );
}

/**
 * Maps each key to itself if its value is text, or to never if not, and then reads out the union
 * of what is left. For CharacterFormState this keeps name and gender but drops tags and
 * character_media, so a field cannot be bound to a list by mistake.
 */
type TextKey<T> = {
  [K in keyof T]-?: NonNullable<T[K]> extends string ? K : never;
}[keyof T] &
  string;

interface CreateCharacterTextFieldProps<T> extends Pick<
  TextInputProps,
  | 'placeholder'
  | 'maxLength'
  | 'multiline'
  | 'keyboardType'
  | 'selection'
  | 'onSelectionChange'
  | 'autoFocus'
  | 'testID'
> {
  /** The entry of `value` that the field edits. */
  valueKey: TextKey<T>;
  value: T;
  onChangeText: (change: Partial<T>) => void;
  title: string;
  required?: boolean;
  subTitle?: string;
  description?: string;
  /** What is wrong shows only once the user has tried to submit. */
  isSubmitClicked?: boolean;
  type?: 'date';
  /** Not called for an empty field. */
  onBlur?: (key: TextKey<T>) => void;
  /** Of the box around the text. */
  inputStyle?: StyleProp<ViewStyle>;
  /**
   * Not picked out below, so it travels with the remaining input props to TextField.
   */
  ref?: Ref<TextInput>;
}

/** A text of a record, with its title and what is wrong with it. */
export function CreateCharacterTextField<T extends object>({
  valueKey,
  value,
  onChangeText,
  title,
  required = false,
  subTitle,
  description,
  isSubmitClicked = false,
  type,
  onBlur,
  inputStyle,
  ...input
}: CreateCharacterTextFieldProps<T>) {
  const { t } = useTranslation();
  // The compiler cannot work out that a TextKey leads to text in a generic record, hence the cast.
  // A null or missing entry is shown as an empty text.
  const text = (value[valueKey] ?? '') as string;
  // Spaces alone count as empty, in line with isFormValid.
  const isEmpty = text.trim() === '';

  // A required field is checked for being filled and nothing more; the date check is reached by
  // optional fields. After a submit, '1301' in the birthday gives the date error, while an empty
  // birthday gives none.
  function findError(): string | undefined {
    if (!isSubmitClicked) return undefined;
    if (required) return isEmpty ? t('character.create.requiredField') : undefined;
    const isWrong = type === 'date' && !isValidMMDD(text);
    return isWrong ? t('character.create.invalidDate') : undefined;
  }
  const error = findError();

  // The title receives an empty value while there is an error, so a wrong date is not ticked. The
  // input props are spread before value, onChangeText and onBlur, so they cannot displace the
  // handlers that tie the field to its record.
  return (
    <View style={styles.field}>
      <View style={styles.titles}>
        <CreateCharacterTitle
          title={title}
          required={required}
          value={isEmpty || error ? '' : text}
        />
        {subTitle && (
          <Typography variant="smallCaption" color={colors.white[40]}>
            {subTitle}
          </Typography>
        )}
      </View>
      {description && (
        <Typography variant="smallCaption" color={colors.white[60]}>
          {description}
        </Typography>
      )}
      <TextField
        aria-label={title}
        {...input}
        value={text}
        isMaxLength={input.maxLength !== undefined}
        containerStyle={inputStyle}
        onChangeText={(typed) => onChangeText({ [valueKey]: typed } as Partial<T>)}
        onBlur={() => {
          if (!isEmpty) onBlur?.(valueKey);
        }}
      />
      {error && (
        <Typography variant="smallCaption" role="alert" color={colors.additional.negativeNoti}>
          {error}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  titles: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
