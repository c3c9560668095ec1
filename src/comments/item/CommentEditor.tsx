/*
 * Edits the text and pictures of a comment in a local copy and passes both to onSave in one body.
 * The copy is taken at the first render and compared with the current values to tell whether there
 * is anything to save. Picking a picture goes through the upload hook, and saving waits until that
 * is done. The editor does not close itself: the caller does so after saving or cancelling.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatComment, ChatCommentUpdateBody } from '@/chat/chatRecords';
import { attachmentsOf } from '@/comments/attachments';
import { useImageUpload } from '@/comments/useImageUpload';
import type { MediaProfile } from '@/core/records';
import { useTranslation } from '@/core/i18n/useTranslation';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { KepTextInput } from '@/design/controls/KepTextInput';
import { Touchable } from '@/design/controls/Touchable';
import { IcImageOutline24 } from '@/design/icons/image';
import { Typography } from '@/design/Typography';
import { AiChatTypographyStyle } from '@/design/typographyStyles';

import { growing } from './growing';
import { PickedPicture } from './PickedPicture';

/**
 * Limits the field and appears in the counter below it, so the two agree.
 */
export const MAX_LENGTH = 3000;

interface CommentEditorProps {
  comment: ChatComment;
  /** Settles once the server has answered. */
  onSave: (body: ChatCommentUpdateBody) => Promise<unknown>;
  onCancel: () => void;
}

/** Changes a comment in its place. What it starts with holds, whatever happens to the comment. */
export function CommentEditor({ comment, onSave, onCancel }: CommentEditorProps) {
  const { t } = useTranslation();
  // State without a setter, so later versions of the comment don't reach it. It also keeps one and
  // the same array for a comment without pictures, which the comparison by identity below relies
  // on.
  const [before] = useState({
    content: comment.content,
    pictures: comment.media?.attachments ?? [],
  });
  const [text, setText] = useState(before.content);
  const [pictures, setPictures] = useState<readonly MediaProfile[]>(before.pictures);
  const { isUploading, handleImagePick } = useImageUpload();
  // Only the first picture is previewed, but all are kept. With three attached, a change of the
  // text saves all three.
  const [shown] = pictures;

  // The text goes out as typed, since trimming only serves the check for emptiness. The pictures
  // are sent along even when untouched, and null stands for none.
  const saving = useOneAtATime(async () => {
    await onSave({ content: text, media: pictures.length > 0 ? attachmentsOf(pictures) : null });
  });
  // Every pick or removal makes a new array, so identity shows whether the pictures were touched.
  // The sum covers a picture that was added and removed again: 0 + 0 is unchanged, while removing
  // three gives 0 + 3 and counts as a change.
  const isUnchanged =
    text === before.content &&
    (pictures === before.pictures || pictures.length + before.pictures.length === 0);
  // A text of nothing but whitespace can't be saved, not even with a picture.
  const canSave = text.trim() !== '' && !isUnchanged && !isUploading && !saving.isRunning;

  async function pick() {
    const picked = await handleImagePick();
    // Replaces all former pictures with the new one. Without a result the old ones stay.
    if (picked) setPictures([picked]);
  }

  return (
    <View style={styles.editor}>
      <KepTextInput
        value={text}
        onChangeText={setText}
        aria-label={t('character.comments.edit')}
        multiline
        maxLength={MAX_LENGTH}
        autoFocus
        selectionColor={colors.primary.pink}
        style={styles.field}
      />
      {shown ? (
        <PickedPicture
          url={shown.url}
          isUploading={isUploading}
          onPress={() => void pick()}
          onRemove={() => setPictures([])}
        />
      ) : (
        <Touchable
          onPress={() => void pick()}
          disabled={isUploading}
          hitSlop={6}
          style={[styles.add, isUploading && styles.off]}
        >
          <IcImageOutline24 size={16} color={colors.white[60]} />
          <Typography variant="smallCaption" color={colors.white[60]}>
            {t('character.comments.addImage')}
          </Typography>
        </Touchable>
      )}
      <View style={styles.buttons}>
        <Typography variant="smallCaption" color={colors.white[40]} style={styles.count}>
          {`${text.length}/${MAX_LENGTH}`}
        </Typography>
        <Touchable onPress={onCancel} hitSlop={6} style={styles.button}>
          <Typography variant="button2" color={colors.white[60]}>
            {t('common.cancel')}
          </Typography>
        </Touchable>
        <Touchable
          onPress={saving.run}
          disabled={!canSave}
          hitSlop={6}
          style={[styles.button, styles.save, !canSave && styles.cannotSave]}
        >
          <Typography variant="button2">{t('common.save')}</Typography>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * Order matters twice: growing is spread last and wins over the field's own values, and cannotSave
 * follows save in the button's style list, so its grey replaces the pink.
 */
const styles = StyleSheet.create({
  editor: { gap: 8 },
  field: {
    ...AiChatTypographyStyle.caption,
    minHeight: 80,
    maxHeight: 200,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.white[10],
    color: colors.white[100],
    textAlignVertical: 'top',
    ...growing,
  },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.white[10],
  },
  off: { opacity: 0.5 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  count: { flex: 1 },
  button: { paddingVertical: 8, paddingHorizontal: 16, borderRadius: 100 },
  save: { backgroundColor: colors.primary.pink },
  cannotSave: { backgroundColor: colors.white[20], opacity: 0.5 },
});
