/*
 * Builds the menu of an open story together with the dialogs that its rows lead to. The rows are
 * put together anew on each render from the story, its favorite state and whether the reader owns
 * it. The caller renders overlays and calls open; a tap on a row runs its action and closes the
 * menu. Deleting and reporting only open a further dialog, and the deletion itself starts from the
 * form in it. Until the story has loaded, the like and share rows can be tapped but do nothing.
 */
import { router } from 'expo-router';
import { StyleSheet } from 'react-native';

import { ReportBottomSheet } from '@/comments/moderation/ReportBottomSheet';
import { markHere } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';
import { logFailure } from '@/core/network/logFailure';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcEditOutline24 } from '@/design/icons/edit';
import { IcHeartFill24, IcHeartOutline24 } from '@/design/icons/heart';
import { IcInfoOutline24 } from '@/design/icons/info';
import { IcShareOutline24 } from '@/design/icons/share';
import { IcTrashOutline24 } from '@/design/icons/trash';
import { DrawerBox, type DrawerItem } from '@/design/modals/DrawerBox';
import { useMenu } from '@/design/modals/useMenu';
import { useModalV2 } from '@/design/modals/useModalV2';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { haptics } from '@/platform/haptics';
import { shareStory } from '@/profiles/sharing/sharing';
import { useDeleteStory } from '@/stories/storyQueries';
import type { ConversationStory } from '@/stories/storyRecords';
import { useStoryFavoritesManager } from '@/stories/useStoryFavoritesManager';

import { DeleteStoryForm } from './DeleteStoryForm';

/**
 * Adds two hex digits of opacity, E5 being 229 of 255 or about 90 percent. This works only as long
 * as the color is written as # and six digits.
 */
const WARNING = `${colors.additional.negativeNoti}E5`;

interface StoryMenuOptions {
  storyId: string;
  title: string;
  story?: ConversationStory;
}

/** What can be done with the open story, and what asks first. */
export function useStoryMenu({ storyId, title, story }: StoryMenuOptions) {
  const { t } = useTranslation();
  const chat = story?.conversation?.chat;
  // Gets no id until the story is loaded, as the favorite state and count it starts from come with
  // the story.
  const { isFavorite, toggleStoryFavorite } = useStoryFavoritesManager({
    storyId: story && storyId,
    initialFavorite: story?.is_favorite,
    initialCount: story?.statistics?.favorite_count,
  });
  const { mutate: deleteStory } = useDeleteStory();
  const menu = useMenu();
  const deletion = useModalV2({ childrenStyle: styles.deletion });
  const report = useBottomSheetV2({ isHandle: true });

  // The form closes at once, before the server has answered. If the deletion fails, the reader
  // stays on the story and the error is logged.
  function removeStory() {
    // Taken before the request, so that going back is tied to this screen and not to the one in
    // front when the answer comes.
    const here = markHere();
    deletion.setIsModal(false);
    deleteStory(
      { storyId },
      {
        onSuccess: () => here.whenBack(() => router.back()),
        onError: (error) => logFailure('Deleting a story failed', error),
      },
    );
  }

  // Label and icon show what a tap will do, not how things stand: a story not yet liked has the
  // filled heart, a liked one the outline.
  const likeRow: DrawerItem = {
    label: t(isFavorite ? 'story.view.unlikeStory' : 'story.view.likeStory'),
    icons: isFavorite ? <IcHeartOutline24 /> : <IcHeartFill24 />,
    onPress() {
      haptics.tick();
      // The manager is given the state wanted, so a tap on a liked story passes false.
      if (story) toggleStoryFavorite({ storyId, isFavorite: !isFavorite });
    },
  };
  const shareRow: DrawerItem = {
    label: t('story.view.shareStory'),
    icons: <IcShareOutline24 />,
    testID: 'story-view-share-button',
    onPress() {
      // Sharing needs both the title and the name of the chat; if either is missing or empty, the
      // tap has no effect but to close the menu.
      if (title && chat?.name) void shareStory(storyId, title, chat.name, 'story-view-header');
    },
  };
  const ownRows: DrawerItem[] = [
    {
      label: t('story.view.editStory'),
      icons: <IcEditOutline24 />,
      // The title is cleared before the push because setParams changes the route in front, which
      // afterwards would be the edit screen.
      onPress() {
        router.setParams({ title: undefined }); // from now on the story's own, which may change
        router.push({ pathname: SCREENS.STORY_EDIT, params: { storyId } });
      },
    },
    {
      label: t('story.view.deleteStory'),
      icons: <IcTrashOutline24 />,
      onPress: () => deletion.setIsModal(true),
    },
  ];
  // Shown to readers who don't own the story, in the place of edit and delete.
  const reportRow: DrawerItem = {
    label: t('character.detail.report'),
    icons: <IcInfoOutline24 color={WARNING} />,
    color: WARNING,
    onPress: report.openSheet,
  };
  // Like and share come first for everybody. While the story is undefined is_owner is too, so an
  // owner also sees the report row until it has loaded.
  const rows = [likeRow, shareRow, ...(story?.is_owner ? ownRows : [reportRow])];

  return {
    open: () => menu.setIsModal(true),
    overlays: (
      <>
        {menu.renderModal({
          children: (
            <DrawerBox
              labelList={rows.map((row) => ({
                ...row,
                // Wraps the action of each row so that no row has to close the menu itself. The
                // action comes first: for deletion, the dialog is set open and then the menu is
                // set closed.
                onPress() {
                  row.onPress();
                  menu.setIsModal(false);
                },
              }))}
            />
          ),
        })}
        {deletion.renderModal({
          children: (
            <DeleteStoryForm
              title={title}
              onDelete={removeStory}
              onCancel={() => deletion.setIsModal(false)}
            />
          ),
        })}
        {report.renderBottomSheet({
          children: (
            <ReportBottomSheet
              screen={SCREENS.STORY_VIEW}
              tags={chat?.tags}
              storyId={storyId}
              handleClose={() => void report.closeSheet()}
            />
          ),
        })}
      </>
    ),
  };
}

const styles = StyleSheet.create({ deletion: { width: '100%', paddingHorizontal: 24 } });
