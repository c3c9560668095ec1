/*
 * Renders the optional part of the world form: the world's description, the persona the user plays
 * and the NSFW switch. It is fully controlled: values come from the form, edits go up through the
 * two callbacks, and they show only once the parent passes a changed form. Editing a persona
 * leaves for its own page by the router.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { CreateCharacterTextField } from '@/characters/form/CreateCharacterTextField';
import { PersonaList } from '@/characters/personas/PersonaList';
import type { Persona } from '@/characters/personas/personaRecords';
import { PersonaSelectionCard } from '@/characters/personas/PersonaSelectionCard';
import { CONSTANTS } from '@/core/constants';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Toggle } from '@/design/controls/Toggle';
import { Typography } from '@/design/Typography';

import { NO_PERSONA, type WorldForm } from './worldForm';

interface OptionalSettingsProps {
  form: WorldForm;
  personas: Persona[];
  /** How long the description of the world may be. */
  worldLimit: number;
  /**
   * A call from here carries a single field, so the receiver must merge it into the form and not
   * replace the form with it.
   */
  onChange: (changes: Pick<WorldForm, 'personaId'> | Pick<WorldForm, 'nsfw'>) => void;
  /**
   * The description lies within the form's texts, not beside personaId and nsfw, and so travels by
   * its own callback. It arrives as a string even if the text field reports no value.
   */
  onChangeWorld: (text: string) => void;
}

export function OptionalSettings({
  form: { texts, nsfw, personaId },
  personas,
  worldLimit,
  onChange,
  onChangeWorld,
}: OptionalSettingsProps) {
  const { t } = useTranslation();
  // The card for nobody and the list of personas both choose through this, so picking one replaces
  // the other.
  const choose = (id: string) => onChange({ personaId: id });
  // The selection card takes a Persona, so the choice of none is dressed up as one. Its id is the
  // value personaId holds when nobody is chosen. It is not part of personas and so does not count
  // towards the slots or the hint for a first persona.
  const nobody: Persona = {
    id: NO_PERSONA,
    name: t('character.creator.noPersona'),
    description: '',
    gender: 'none',
    is_default: false,
    is_empty: false,
    order: 0,
  };

  // A slot can be added only while there are fewer personas than PERSONA_MAX_SLOTS: if that were
  // 3, two personas would leave room and three would not. The pink hint shows at exactly one
  // persona, so it goes when a second is made. The switch sends the opposite of the nsfw value
  // last passed in and does not flip by itself.
  return (
    <View style={styles.settings}>
      <View style={styles.heading}>
        <Typography variant="heading3" role="heading">
          {t('character.creator.optionalSettings')}
        </Typography>
        <Typography variant="smallCaption" color={colors.white[40]}>
          {t('character.create.notVisibleToUsers')}
        </Typography>
      </View>
      <CreateCharacterTextField
        valueKey="world_description"
        value={texts}
        onChangeText={(change) => onChangeWorld(change.world_description ?? '')}
        title={t('character.create.world')}
        description={t('character.create.worldDescription')}
        placeholder={t('character.creator.worldPlaceholder')}
        maxLength={worldLimit}
        multiline
        inputStyle={styles.world}
      />
      <View role="radiogroup" style={styles.group}>
        <View>
          <Typography variant="caption">{t('character.create.userPersona')}</Typography>
          <Typography variant="smallCaption" color={colors.white[60]}>
            {t('character.creator.defineUserRole')}
          </Typography>
        </View>
        <PersonaSelectionCard
          persona={nobody}
          isNoPersona
          variant="bottomsheet"
          isSelected={personaId === NO_PERSONA}
          onSelect={() => choose(NO_PERSONA)}
        />
        <PersonaList
          activePersonas={personas}
          selectedPersonaId={personaId}
          setSelectedPersonaId={choose}
          handleEditPersona={(id) =>
            router.push({ pathname: SCREENS.PERSONA_EDIT, params: { personaId: id } })
          }
          canAddSlot={personas.length < CONSTANTS.PERSONA_MAX_SLOTS}
        />
        {personas.length === 1 && (
          <Typography variant="smallCaption" align="center" color={colors.primary.pink}>
            {t('character.creator.firstPersonaBenefit')}
          </Typography>
        )}
      </View>
      <View style={styles.group}>
        <View style={styles.switch}>
          <Typography variant="caption">{t('character.creator.nsfwContent')}</Typography>
          <Toggle
            isOn={nsfw}
            onToggle={() => onChange({ nsfw: !nsfw })}
            fillColor={colors.primary.pink}
            accessibilityLabel={t('character.creator.nsfwContent')}
          />
        </View>
        <Typography variant="smallCaption" color={colors.white[60]}>
          {t('character.creator.nsfwContentDescription')}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  settings: { gap: 24, paddingVertical: 24, paddingHorizontal: 16 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  world: { height: 150 },
  group: { gap: 8 },
  switch: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
