/*
 * Joins the parts of the character form: the route parameters choose what is edited,
 * useCharacterForm holds the state, and useCharacterSubmit sends it. A draft written by the
 * generator arrives through the shared entry, fills the form and is then cleared. Submitting an
 * incomplete form sends nothing; it turns on the error texts and leads the user to the place that
 * needs work.
 */
import { useIsFocused, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useGetUserChat } from '@/chat/chatQueries';
import { ChatCreateFlow, type ChatDraft, ChatType } from '@/chat/chatRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { BasicButton } from '@/design/controls/BasicButton';
import { StepGuide } from '@/design/controls/StepGuide';
import { BusyLayer } from '@/design/frames/BusyLayer';
import { useKeyboard } from '@/design/frames/useKeyboard';
import { showToast } from '@/design/toasts/toast';

import { useCharacterDraft } from '../draft/characterDraft';
import { CharacterDeleteHeader } from './CharacterDeleteHeader';
import { isFormValid } from './characterForm';
import { CharacterFormFields } from './CharacterFormFields';
import { CharacterPicture } from './CharacterPicture';
import { CreateCharacterHeader } from './CreateCharacterHeader';
import { useCharacterAnalytics } from './useCharacterAnalytics';
import { useCharacterForm } from './useCharacterForm';
import { useCharacterSubmit } from './useCharacterSubmit';

/** Where a character is written or changed. */
export function CreateCharacterScreen() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isTyping = useKeyboard().osKeyboardStatus === 'show';
  const { chatId, characterId, flow } = useLocalSearchParams<{
    chatId?: string;
    characterId?: string;
    flow?: ChatCreateFlow;
  }>();
  // Undefined without a chat and until the chat has loaded. The delete header needs the type MULTI
  // and both ids, so the other header shows until then.
  const chatType = useGetUserChat(chatId ?? '').data?.item.type;
  // The draft returned here is the one that submit receives. The shared entry cannot serve for
  // that, as useDraft empties it as soon as the form is filled.
  const { state, setFormField, isValid, isReady, draft, fillWithDraft, maxLengthOf } =
    useCharacterForm({ chatId, characterId });
  const { handleFieldBlur } = useCharacterAnalytics(state);
  const { submit, isSubmitting } = useCharacterSubmit({
    form: state,
    draft,
    chatId,
    characterId,
    chatType,
    flow,
  });
  useDraft(fillWithDraft);

  const scroller = useRef<ScrollView>(null);
  const birthday = useRef<TextInput>(null);
  // Never set back to false, so after the first attempt the errors follow the typing and vanish as
  // each field is put right.
  const [isSubmitClicked, setSubmitClicked] = useState(false);
  // The form works with one picture: choosing another replaces the whole list of profiles.
  const picture = state.character_media.profiles[0];

  // Reached with an invalid form too, since isDisabledClicked is set on the disabled button as
  // soon as the form is ready. Without such presses the user would get no hint about what is
  // missing.
  function trySubmit() {
    setSubmitClicked(true);
    if (isValid) return submit();
    // An empty birthday is valid, so checking again without the date tells whether it is the only
    // fault. With '1301' and all else filled in, this is true and the birthday gets the focus;
    // with a blank name as well, it is false and the form scrolls up.
    const isOnlyDateWrong = isFormValid({ ...state, birth_date: '' });
    showToast({
      type: 'customErrorToast',
      text1: t(
        isOnlyDateWrong
          ? 'character.create.pleaseEnterValidBirthDate'
          : 'character.create.pleaseFillInAllRequiredFields',
      ),
    });
    if (isOnlyDateWrong) birthday.current?.focus();
    else scroller.current?.scrollTo({ y: 0 }); // what is required comes first
  }

  // The bar's lower padding is 12 above the keyboard. Otherwise it is the safe area's inset, say
  // 34, or 16 on a device where the inset is 0.
  return (
    <>
      {chatType === ChatType.MULTI && chatId && characterId ? (
        <CharacterDeleteHeader chatId={chatId} characterId={characterId} />
      ) : (
        <CreateCharacterHeader chatId={chatId} flow={flow} />
      )}
      {isReady ? (
        <ScrollView
          ref={scroller}
          keyboardShouldPersistTaps="handled"
          style={styles.scroller}
          contentContainerStyle={styles.form}
        >
          <CharacterPicture
            picture={picture}
            onChange={(chosen) => setFormField({ character_media: { profiles: [chosen] } })}
            isMissing={isSubmitClicked && !picture}
          />
          <CharacterFormFields
            state={state}
            isSubmitClicked={isSubmitClicked}
            onFieldChange={setFormField}
            onFieldBlur={handleFieldBlur}
            maxLengthOf={maxLengthOf}
            birthdayRef={birthday}
          />
        </ScrollView>
      ) : (
        <ActivityIndicator size="large" color={colors.white[60]} style={styles.scroller} />
      )}
      <View style={[styles.bar, { paddingBottom: isTyping ? 12 : bottom || 16 }]}>
        {flow === ChatCreateFlow.SINGLE && !isTyping && (
          <StepGuide
            currentStep={1}
            totalSteps={2}
            isCurrentStepComplete={isValid}
            description={t(
              isValid
                ? 'character.create.continueToChatSetup'
                : 'character.create.createACharacterStep',
            )}
          />
        )}
        <BasicButton
          testID="character-submit-button"
          title={t(characterId ? 'character.create.update' : 'character.create.createCharacter')}
          disabled={!isValid}
          isDisabledClicked={isReady}
          onPress={trySubmit}
          style={styles.submit}
        />
      </View>
      {isSubmitting && <BusyLayer />}
    </>
  );
}

/** Only the form in front takes a draft, and takes it once. */
function useDraft(fill: (draft: ChatDraft) => void) {
  const isFocused = useIsFocused();
  const [draft, setDraft] = useCharacterDraft();
  // Several forms can be mounted in the history at once, and without the focus check one further
  // down could use up the draft. A draft without character_info is left in place.
  const offered = isFocused && draft?.character_info ? draft : undefined;

  // As an effect event it calls the latest fill without being a dependency. Listing fill in the
  // effect would run it again whenever a render brings a new function.
  const take = useEffectEvent((taken: ChatDraft) => {
    fill(taken);
    // Clearing the entry makes offered undefined, which is what keeps the same draft from
    // overwriting later edits.
    void setDraft(null);
  });
  useEffect(() => {
    if (offered) take(offered);
  }, [offered]);
}

const styles = StyleSheet.create({
  scroller: { flex: 1 },
  form: { gap: 24, paddingTop: 16, paddingBottom: 32, paddingHorizontal: 16 },
  bar: {
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: colors.white[10],
    backgroundColor: colors.black[100],
  },
  submit: { height: 52 },
});
