/*
 * Shows a world's form as its page will look and lets the author change it field by field. Form
 * state comes from useWorldInitialValue; a tap on a text opens one shared bottom sheet, whose
 * result is merged back with changeTexts. Pictures are chosen on another screen and reach this one
 * through useImagesOfEditor, which takes precedence over the pictures stored with the chat.
 * Submitting fills in the title, looks for a gap, and then either shows a toast or opens the
 * visibility sheet that publishes. The draft hook watches the same form and pictures, and also
 * supplies the header's close action and a prompt.
 */
import { router, useIsFocused } from 'expo-router';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { usePersonas } from '@/characters/personas/personaQueries';
import { type Chat, ChatCreateFlow, isUnpublished } from '@/chat/chatRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcEditOutline24 } from '@/design/icons/edit';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { showToast } from '@/design/toasts/toast';
import { Typography } from '@/design/Typography';
import { Media } from '@/discovery/media/Media';
import { FirstChat, mainPicture } from '@/worlds/FirstChat';
import { WorldBubble } from '@/worlds/WorldBubble';

import { RequiredMessage, WorldEditTypography } from './fields/WorldEditTypography';
import { WorldFormBottomSheet } from './fields/WorldFormBottomSheet';
import { OptionalSettings } from './OptionalSettings';
import { buildWorldPreviewDto } from './preview/worldPreview';
import { WorldHashTagForm } from './tags/WorldHashTagForm';
import { useImagesOfEditor } from './useEditedImages';
import { useWorldAnalytics } from './useWorldAnalytics';
import { useWorldDraftAutoSave } from './useWorldDraftAutoSave';
import { useWorldInitialValue } from './useWorldInitialValue';
import { WorldCharacterList } from './WorldCharacterList';
import { WorldEditFooter } from './WorldEditFooter';
import { WorldEditHeader } from './WorldEditHeader';
import { findGap, type SheetField, withTitle, WORLD_FORM_LABELS } from './worldForm';
import { WorldVisibilitySheet } from './WorldVisibilitySheet';

/**
 * Both the height of the media block and part of the scroll target for the tags, so the two cannot
 * drift apart.
 */
const MEDIA_HEIGHT = 375;

/** The form in which an author writes a world. */
export function WorldEditTab({ chat, flow }: { chat: Chat; flow?: string }) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  // The default stands in only for a missing list, so the checks on the number of characters below
  // need no guard.
  const { id: chatId, type, characters = [] } = chat;
  const { form, change, addTag, changeTexts, limitOf } = useWorldInitialValue(chat);
  const { texts, tags } = form;
  const { handleFieldSave } = useWorldAnalytics(form);
  // An empty list until the personas have loaded; the form is usable meanwhile.
  const personas = usePersonas().data ?? [];
  const editedImages = useImagesOfEditor(chat);
  // Without an edited list the chat's stored pictures are shown. The draft hook gets editedImages
  // itself instead, and so can tell an untouched set from a changed one.
  const images = editedImages ?? chat.chat_media.profiles;
  const picture = mainPicture(images);

  // The chat prop may still describe an unpublished world right after publishing, so success is
  // also remembered here. Once set, isNew stays false for as long as this tab is mounted, whatever
  // the chat says.
  const [isPublished, setPublished] = useState(false);
  const isNew = !isPublished && isUnpublished(chat);
  const draft = useWorldDraftAutoSave({ chat, form, images: editedImages, isNew });

  const [isSubmitClicked, setSubmitClicked] = useState(false);
  // Names the text that the shared sheet edits. The starting value has no meaning of its own,
  // since edit() sets the field before it opens the sheet.
  const [field, setField] = useState<SheetField>('name');
  const fieldSheet = useBottomSheetV2({ isHandle: true });
  const publishSheet = useBottomSheetV2({ isHandle: true });
  const page = useRef<ScrollView>(null);
  // The top of the tags inside the padded block, not inside the scrolled page. The block begins
  // right below the media, so the scroll target adds MEDIA_HEIGHT: tags at 120 scroll the page to
  // 495.
  const [tagsAt, setTagsAt] = useState(0);

  function edit(next: SheetField) {
    setField(next);
    fieldSheet.openSheet();
  }

  /** An empty field of a world with one character shows that one's words. */
  function placeholderOf(key: SheetField): string {
    // Only name and biography are borrowed, and only from a sole character: with two characters,
    // or none, the translated hint is used. The || also passes over a character whose own text is
    // empty. What is borrowed is merely displayed here and does not enter the form's texts.
    const [only, another] = characters;
    const borrowed = !another && (key === 'name' || key === 'biography') && only?.[key];
    return borrowed || t(WORLD_FORM_LABELS[key].placeholder);
  }

  // What the plain text fields have in common, built afresh on each render so that value and
  // placeholder are current. Before the first submit isMissed is false, so a new form does not
  // open full of errors. The first chat message has its own markup below and repeats the same rule
  // by hand.
  const fieldProps = (key: SheetField) => ({
    value: texts[key],
    label: t(WORLD_FORM_LABELS[key].title),
    placeholder: placeholderOf(key),
    isMissed: isSubmitClicked && WORLD_FORM_LABELS[key].required,
    onPress: () => edit(key),
  });

  // Marks the required fields from now on, even when the check passes. The title is filled in
  // before the check, so a world that withTitle can name is not held back for lacking one.
  function submit() {
    setSubmitClicked(true);
    const titled = withTitle(texts, chat);
    // State changes only with the next render, so texts is still the old value on the following
    // line. That is why findGap gets titled and not texts.
    changeTexts(titled);
    const gap = findGap(chat, titled, images);
    // The gap is a translation key, and one toast tells of one gap; the marks under the empty
    // fields show the rest.
    if (gap) showToast({ type: 'customErrorToast', text1: t(gap) });
    else publishSheet.openSheet();
  }

  function preview() {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_CHAT_PREVIEW,
      properties: { chatType: type },
    });
    // Route params carry strings, so the whole preview travels as JSON. It is built from the form
    // as it stands, unsaved changes included, and from the pictures shown here.
    const data = JSON.stringify(buildWorldPreviewDto({ chat, form, personas, images }));
    router.push({ pathname: SCREENS.WORLD_PREVIEW, params: { data } });
  }

  // The sheets and the draft prompt stand outside the ScrollView, so they do not scroll with the
  // form. The footer's isComplete looks only at the first chat message and the intro, and text
  // made of blanks does not count; the check that decides about publishing is findGap in submit().
  return (
    <>
      <WorldEditHeader chat={chat} onClose={draft.close} />
      <ScrollView ref={page} keyboardShouldPersistTaps="handled" nestedScrollEnabled>
        <View>
          <Media chatMedia={{ profiles: images }} isViewable={isFocused} style={styles.media} />
          <Touchable
            onPress={() => router.push({ pathname: SCREENS.WORLD_MEDIA_EDIT, params: { chatId } })}
            style={styles.editMedia}
          >
            <IcEditOutline24 size={16} />
            <Typography variant="button2">{t('common.edit')}</Typography>
          </Touchable>
        </View>
        <View style={styles.block}>
          <WorldEditTypography {...fieldProps('name')} variant="heading1" />
          <WorldEditTypography
            {...fieldProps('sub_title')}
            variant="caption"
            color={colors.white[60]}
            style={styles.subTitle}
          />
          <View onLayout={(event) => setTagsAt(event.nativeEvent.layout.y)} style={styles.tags}>
            <WorldHashTagForm
              tags={tags}
              setTags={(next) => change({ tags: next })}
              onAddTag={addTag}
              onPressMovePosition={() => page.current?.scrollTo({ y: tagsAt + MEDIA_HEIGHT })}
            />
          </View>
          <WorldEditTypography
            {...fieldProps('biography')}
            variant="body2"
            color={colors.white[80]}
            style={styles.biography}
          />
          <WorldCharacterList chat={chat} isSubmitClicked={isSubmitClicked} />
        </View>
        <View style={styles.divider} />
        <FirstChat title={t('character.create.firstMessage')} picture={picture}>
          <WorldEditTypography {...fieldProps('intro')} variant="chat" color={colors.white[80]} />
          <View>
            <Touchable
              aria-label={`${t('world.form.firstMessage')}: ${texts.firstChat}`}
              onPress={() => edit('firstChat')}
            >
              <WorldBubble
                avatar={picture}
                text={texts.firstChat || placeholderOf('firstChat')}
                isHint={texts.firstChat === ''}
              >
                <IcEditOutline24 size={16} color={colors.white[60]} />
              </WorldBubble>
            </Touchable>
            {isSubmitClicked && texts.firstChat === '' && <RequiredMessage />}
          </View>
        </FirstChat>
        <Typography variant="smallCaption" color={colors.white[60]} style={styles.block}>
          {characters.length === 1 && t('character.detail.aiDisclaimer')}
        </Typography>
        <View style={styles.divider} />
        <OptionalSettings
          form={form}
          personas={personas}
          worldLimit={limitOf('world_description')}
          onChange={change}
          onChangeWorld={(world_description) => {
            // Passes just the one key, as the sheet's onSave below does; the other texts are left
            // out of the call.
            changeTexts({ world_description });
            handleFieldSave('world_description');
          }}
        />
      </ScrollView>
      <WorldEditFooter
        isCreating={flow === ChatCreateFlow.SINGLE}
        isComplete={texts.firstChat.trim() !== '' && texts.intro.trim() !== ''}
        isNew={isNew}
        onPreview={preview}
        onSubmit={submit}
      />
      {fieldSheet.renderBottomSheet({
        children: (
          <WorldFormBottomSheet
            field={field}
            initialValue={texts[field]}
            placeholder={placeholderOf(field)}
            maxLength={limitOf(field)}
            onSave={(text) => {
              // The computed key is the field the sheet was opened for. Closing comes last and is
              // not awaited, as nothing here depends on its end.
              changeTexts({ [field]: text });
              handleFieldSave(field);
              void fieldSheet.closeSheet();
            }}
          />
        ),
      })}
      {publishSheet.renderBottomSheet({
        children: (
          <WorldVisibilitySheet
            {...{ chat, form, images }}
            isNew={isNew}
            onPublished={() => setPublished(true)}
            closeSheet={publishSheet.closeSheet}
          />
        ),
      })}
      {draft.prompt}
    </>
  );
}

/**
 * The edit button is positioned absolutely over the picture and adds no height, so the block with
 * the texts starts exactly MEDIA_HEIGHT down. The scroll target for the tags relies on this.
 */
const styles = StyleSheet.create({
  media: { height: MEDIA_HEIGHT },
  editMedia: {
    position: 'absolute',
    bottom: 16,
    end: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: colors.black[60],
  },
  block: { padding: 16 },
  subTitle: { marginTop: 4 },
  tags: { marginTop: 16 },
  biography: { marginVertical: 16 },
  divider: { height: 8, backgroundColor: colors.state.divider },
});
