/*
 * Lists a world's comments, loads more at the end of the list, and lets the reader report or edit
 * one. Reporting stays here: the pressed comment's id goes into state and a shared bottom sheet
 * opens for it. Editing leaves for the comments screen with that id in the params. A loaded but
 * empty list is replaced by a short notice.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useChatComments } from '@/comments/commentQueries';
import { CommentList } from '@/comments/list/CommentList';
import { ReportBottomSheet } from '@/comments/moderation/ReportBottomSheet';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcBubbleOutline24 } from '@/design/icons/bubble';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { Typography } from '@/design/Typography';

interface WorldDetailCommentsTabProps {
  chatId: string;
  isMyCharacter: boolean;
  tags: string[];
  bottomPadding: number;
  /**
   * Used only by the empty notice; LoadedWorld gives 40 with the sheet low and 150 with it raised.
   */
  emptyTopPadding: number;
}

export function WorldDetailCommentsTab({
  chatId,
  isMyCharacter,
  tags,
  bottomPadding,
  emptyTopPadding,
}: WorldDetailCommentsTabProps) {
  const { comments, isLoading, loadMore } = useChatComments(chatId);
  // One report sheet serves the whole list, so this id says which comment it is about; it is
  // undefined until the first report press.
  const [reportedId, setReportedId] = useState<string>();
  const report = useBottomSheetV2({ isHandle: true });

  // Before the first answer comments is undefined, and undefined === 0 is false, so the list is
  // drawn with its loading state instead of the notice. The return must stay below the hooks,
  // which have to run on every render.
  if (comments?.length === 0) return <WorldDetailCommentsTabEmpty topPadding={emptyTopPadding} />;
  return (
    <>
      <CommentList
        comments={comments}
        isLoading={isLoading}
        isMyCharacter={isMyCharacter}
        bottomPadding={bottomPadding}
        onEndReached={loadMore}
        onPressReport={(commentId) => {
          // Stored in the same press that opens the sheet, so the form gets this comment and not
          // the one reported before.
          setReportedId(commentId);
          report.openSheet();
        }}
        onPressEdit={({ id }) =>
          router.push({ pathname: SCREENS.CHAT_COMMENTS, params: { chatId, editedId: id } })
        }
      />
      {report.renderBottomSheet({
        children: (
          <ReportBottomSheet
            commentId={reportedId}
            chatId={chatId}
            screen={SCREENS.WORLD_DETAIL}
            tags={tags}
            handleClose={() => void report.closeSheet()}
          />
        ),
      })}
    </>
  );
}

function WorldDetailCommentsTabEmpty({ topPadding }: { topPadding: number }) {
  const { t } = useTranslation();
  return (
    <View style={[styles.empty, { paddingTop: topPadding }]}>
      <IcBubbleOutline24 size={40} color={colors.gray[4]} />
      <Typography variant="heading3" align="center" color={colors.white[60]}>
        {t('character.comments.noComments')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({ empty: { flex: 1, alignItems: 'center', gap: 10 } });
