/*
 * Stacks a comment list over an input bar and connects a draft to that bar. The list's props pass
 * straight through, `ref` included, and the one piece of state here is whether a comment in the
 * list is being edited. The list reports this through `onEditingChange`, and the bar is unmounted
 * for as long as it holds.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CommentList, type CommentListProps } from '@/comments/list/CommentList';
import type { CommentDraft } from '@/comments/useCommentDraft';
import { colors } from '@/design/colors';

import { CommentInput } from './CommentInput';

interface CharacterCommentsLayoutProps extends Pick<
  CommentListProps,
  | 'ref'
  | 'comments'
  | 'isLoading'
  | 'isMyCharacter'
  | 'onPressReport'
  | 'onEndReached'
  | 'headerComponent'
  | 'firstEditedId'
> {
  draft: CommentDraft;
}

/** Comments over the bar to write one. While one of them is edited, the bar makes room. */
export function CharacterCommentsLayout({ draft, ...list }: CharacterCommentsLayoutProps) {
  // The text being written lives in `draft`, which the parent owns, so taking the bar away doesn't
  // lose it.
  const [isEditing, setEditing] = useState(false);

  return (
    <View style={styles.layout}>
      <CommentList {...list} onEditingChange={setEditing} />
      {!isEditing && (
        <CommentInput
          value={draft.text}
          onChangeText={draft.setText}
          multiline
          onPressSend={draft.send}
          isSending={draft.isPosting}
          onPressImage={draft.pickPicture}
          onRemoveImage={draft.removePicture}
          imagePreview={draft.picture?.url}
          isUploading={draft.isUploading}
          isShowProhibitReferrerd
          style={styles.input}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layout: { flex: 1 },
  input: { backgroundColor: colors.gray[6] },
});
