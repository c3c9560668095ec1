/*
 * Lays out the inputs of the persona form: four text fields and a group of radio buttons for the
 * gender. The values come from `form`, and an input reports a change through `onChange` with just
 * its own key, so nothing is stored here. The text fields share `Field`, which adds the title, the
 * counter and the notice for a required field that is still blank.
 */
import { type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { CONSTANTS } from '@/core/constants';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { CheckBox } from '@/design/controls/CheckBox';
import { TextField } from '@/design/controls/TextField';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';

import { CreateCharacterTitle } from '../../form/CreateCharacterTextField';
import { PERSONA_GENDER_OPTIONS } from '../personaRules';
import type { PersonaForm } from './personaForm';

interface PersonaFieldsProps {
  form: PersonaForm;
  /**
   * Takes just the keys that changed; the owner has to merge them into the rest of the form, as
   * `change` in `usePersonaForm` does.
   */
  onChange: (edit: Partial<PersonaForm>) => void;
}

/**
 * The age stays text here, and the number pad is just a hint to the keyboard: pasted letters can
 * still arrive, and `updateOf` deals with them on saving. In the gender group, one option's
 * `value` serves as the list key, as the value to compare and store, and as the end of the
 * translation key, so a new option also needs a text under `persona.gender`.
 */
export function PersonaFields({ form, onChange }: PersonaFieldsProps) {
  const { t } = useTranslation();
  return (
    <>
      <Field
        required
        label={t('persona.form.nameLabel')}
        placeholder={t('persona.form.namePlaceholder')}
        maxLength={CONSTANTS.PERSONA_NAME_MAX_LENGTH}
        value={form.name}
        onChangeText={(name) => onChange({ name })}
      />
      <Field
        required
        multiline
        numberOfLines={4}
        label={t('persona.form.descriptionLabel')}
        placeholder={t('persona.form.descriptionPlaceholder')}
        maxLength={CONSTANTS.PERSONA_DESCRIPTION_MAX_LENGTH}
        value={form.description}
        onChangeText={(description) => onChange({ description })}
        style={styles.description}
      />
      <Field
        keyboardType="number-pad"
        label={t('persona.form.ageLabel')}
        placeholder={t('persona.form.agePlaceholder')}
        maxLength={CONSTANTS.PERSONA_AGE_MAX_LENGTH}
        value={form.age}
        onChangeText={(age) => onChange({ age })}
      />
      <Field
        label={t('persona.form.occupationLabel')}
        placeholder={t('persona.form.occupationPlaceholder')}
        maxLength={CONSTANTS.PERSONA_OCCUPATION_MAX_LENGTH}
        value={form.job}
        onChangeText={(job) => onChange({ job })}
      />
      <View style={styles.field}>
        <CreateCharacterTitle title={t('persona.form.genderLabel')} value={form.gender} />
        <Typography variant="smallCaption" color={colors.white[60]}>
          {t('persona.form.genderSubtext')}
        </Typography>
        <View role="radiogroup" aria-label={t('persona.form.genderLabel')}>
          {PERSONA_GENDER_OPTIONS.map(({ value }) => (
            <Touchable
              key={value}
              accessibilityRole="radio"
              accessibilityState={{ checked: form.gender === value }}
              aria-checked={form.gender === value}
              onPress={() => onChange({ gender: value })}
              style={styles.gender}
            >
              <CheckBox
                checked={form.gender === value}
                size={20}
                borderSize={1.5}
                color={colors.white[40]}
                selectedColor={colors.primary.pink}
              />
              <Typography variant="body2">{t(`persona.gender.${value}`)}</Typography>
            </Touchable>
          ))}
        </View>
      </View>
    </>
  );
}

/**
 * Narrows the props of `TextField`: `value` and `maxLength` become mandatory because the counter
 * and the blank check read them.
 */
interface FieldProps extends ComponentProps<typeof TextField> {
  label: string;
  value: string;
  maxLength: number;
  required?: boolean;
}

/**
 * `label` and `required` are taken out for the title and the notice; everything else goes on to
 * `TextField` unchanged, including the value and its limit.
 */
function Field({ label, required = false, ...field }: FieldProps) {
  const { t } = useTranslation();
  // These two are read without being removed from `field`, since the input needs them as well.
  const { value, maxLength } = field;
  // The title and the required check use the trimmed text, while the counter uses the raw one that
  // the input limits. For " Robin " the counter shows 7, but the title gets "Robin". Three blanks
  // count as 3 and still bring up the required notice, in line with `isComplete`.
  const text = value.trim();

  return (
    <View style={styles.field}>
      <View style={styles.label}>
        <CreateCharacterTitle title={label} required={required} value={text} />
        <Typography variant="smallCaption" color={colors.white[40]}>
          {`${value.length}/${maxLength}`}
        </Typography>
      </View>
      <TextField aria-label={label} {...field} />
      {required && text === '' && (
        <Typography variant="smallCaption" color={colors.additional.negativeNoti}>
          {t('persona.form.requiredFieldError')}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  description: { minHeight: 88 },
  gender: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
});
