/*
 * Lays out the text fields and the gender choice of the character form. It keeps no state of its
 * own: each edit goes up through onFieldChange as a partial record, and the new state comes back
 * down as a prop. The required fields come first, which CreateCharacterScreen relies on when it
 * scrolls to the top after a failed submit. Tags are part of the state but have no field here, so
 * these inputs never change them.
 */
import type { Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

import { BasicRadioButton } from './BasicRadioButton';
import { type CharacterFormState, Genders, type LimitedField } from './characterForm';
import { CreateCharacterTextField, CreateCharacterTitle } from './CreateCharacterTextField';

interface CharacterFormFieldsProps {
  state: CharacterFormState;
  isSubmitClicked: boolean;
  /**
   * Receives only what changed, such as { job: 'CEO' } or { gender }, so the owner has to merge it
   * into the state and not replace the state with it.
   */
  onFieldChange: (change: Partial<CharacterFormState>) => void;
  /**
   * Called with the name of a field that is left with text in it; CreateCharacterTextField holds
   * back the call for a blank one.
   */
  onFieldBlur: (field: string) => void;
  /**
   * Takes the fields that have a limit. Age is not among them, so its input gets no maxLength.
   */
  maxLengthOf: (field: LimitedField) => number;
  /**
   * Lets the screen focus the birthday when its date is the only thing wrong with the form.
   */
  birthdayRef: Ref<TextInput>;
}

export function CharacterFormFields({
  state,
  isSubmitClicked,
  onFieldChange,
  onFieldBlur,
  maxLengthOf,
  birthdayRef,
}: CharacterFormFieldsProps) {
  const { t } = useTranslation();
  // Spread first into each text field, so that a prop written after it wins. The powers field
  // depends on this order to switch its onBlur off.
  const field = { value: state, onChangeText: onFieldChange, onBlur: onFieldBlur };
  const hidden = t('character.create.notVisibleToUsers');

  // Only the three required texts and the birthday get isSubmitClicked, because the other fields
  // have no error to show. The radio group offers three of the four Genders; a state that holds
  // 'none' leaves all three unchecked until the user picks one.
  return (
    <View style={styles.fields}>
      <CreateCharacterTextField
        {...field}
        required
        valueKey="name"
        title={t('character.create.name')}
        placeholder={t('character.create.namePlaceholder')}
        maxLength={maxLengthOf('name')}
        isSubmitClicked={isSubmitClicked}
      />
      <CreateCharacterTextField
        {...field}
        required
        multiline
        valueKey="biography"
        title={t('character.create.bio')}
        placeholder={t('character.create.biographyPlaceholder')}
        maxLength={maxLengthOf('biography')}
        isSubmitClicked={isSubmitClicked}
        inputStyle={styles.biography}
      />
      <CreateCharacterTextField
        {...field}
        required
        multiline
        valueKey="description"
        title={t('character.create.characterSetup')}
        subTitle={hidden}
        description={t('character.create.descriptionDescription')}
        placeholder={t('character.create.descriptionPlaceholder')}
        maxLength={maxLengthOf('description')}
        isSubmitClicked={isSubmitClicked}
        inputStyle={styles.description}
      />
      <View style={styles.section}>
        <Typography variant="heading3" role="heading">
          {t('character.create.details')}
        </Typography>
        <Typography variant="smallCaption" color={colors.white[40]}>
          {t('character.create.optional')}
        </Typography>
      </View>
      <CreateCharacterTextField
        {...field}
        valueKey="age"
        title={t('character.create.age')}
        placeholder={t('character.create.agePlaceholder')}
        keyboardType="numeric"
      />
      <CreateCharacterTextField
        {...field}
        valueKey="job"
        title={t('character.create.occupation')}
        placeholder={t('character.create.jobPlaceholder')}
        maxLength={maxLengthOf('job')}
      />
      <View>
        <CreateCharacterTitle title={t('character.create.gender')} value={state.gender} />
        <BasicRadioButton
          label={t('character.create.gender')}
          labels={[
            { label: t('character.create.male'), value: Genders.MALE },
            { label: t('character.create.female'), value: Genders.FEMALE },
            { label: t('character.create.preferNotToSay'), value: Genders.NON_BINARY },
          ]}
          selectedValue={state.gender}
          onChange={(gender) => onFieldChange({ gender })}
        />
      </View>
      <CreateCharacterTextField
        {...field}
        ref={birthdayRef}
        type="date"
        valueKey="birth_date"
        title={t('character.create.birthday')}
        subTitle={hidden}
        placeholder={t('character.create.birthdayPlaceholder')}
        keyboardType="numeric"
        maxLength={maxLengthOf('birth_date')}
        isSubmitClicked={isSubmitClicked}
      />
      <CreateCharacterTextField
        {...field}
        multiline
        valueKey="speech"
        title={t('character.create.speech')}
        subTitle={hidden}
        placeholder={t('character.create.speechPlaceholder')}
        maxLength={maxLengthOf('speech')}
        inputStyle={styles.long}
      />
      <CreateCharacterTextField
        {...field}
        multiline
        valueKey="kinks"
        title={t('character.create.kinks')}
        subTitle={hidden}
        placeholder={t('character.create.kinksPlaceholder')}
        maxLength={maxLengthOf('kinks')}
        inputStyle={styles.long}
      />
      <CreateCharacterTextField
        {...field}
        onBlur={undefined}
        multiline
        valueKey="powers"
        title={t('character.create.powersAndRules')}
        subTitle={hidden}
        placeholder={t('character.create.powersPlaceholder')}
        maxLength={maxLengthOf('powers')}
        inputStyle={styles.long}
      />
    </View>
  );
}

/**
 * These heights reach the box around the text through inputStyle, and fix the size of the
 * multiline fields however much is typed.
 */
const styles = StyleSheet.create({
  fields: { gap: 24 },
  section: { flexDirection: 'row', alignItems: 'baseline', gap: 8, marginTop: 8 },
  biography: { height: 124 }, // all of it can be seen
  description: { height: 270 },
  long: { height: 120 },
});
