/*
 * Lets the author put together up to four pictures for a world from its characters, from
 * generation or from the gallery. All three sources end in add(), which changes a list local to
 * this page. "Done" hands that list to useEditedImages, the store the editor shares, and goes
 * back; nothing is published from here. Leaving with a changed list first asks whether to keep it.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useGetUserChat, usePostChatImage } from '@/chat/chatQueries';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import type { MediaProfile } from '@/core/records';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { IcImageOutline24 } from '@/design/icons/image';
import { IcMagicOutline24 } from '@/design/icons/magic';
import { IcUploadOutline24 } from '@/design/icons/upload';
import { DrawerBox } from '@/design/modals/DrawerBox';
import { useModalV2 } from '@/design/modals/useModalV2';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { Typography } from '@/design/Typography';
import { useImageChange } from '@/profiles/avatar/useImageChange';

import { DraftBottomSheet } from '../DraftBottomSheet';
import { useEditedImages } from '../useEditedImages';
import { SelectCharacterImage } from './SelectCharacterImage';
import { useGeneratedImages } from './useGeneratedImages';
import { WorldImageSelector } from './WorldImageSelector';

/**
 * The layout below has one main place and three smaller ones, so a change here needs a change
 * there too.
 */
const MAX_IMAGES = 4;

/**
 * Order counts, because the first picture is the main one: [a, b] and [b, a] are different.
 */
const isSame = (images: readonly MediaProfile[], others: readonly MediaProfile[]) =>
  images.length === others.length && images.every(({ id }, index) => id === others[index]?.id);

/** The author chooses a world's pictures here; the editor shows and sends them. */
export function WorldMediaEditPage() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { chatId = '' } = useLocalSearchParams<{ chatId?: string }>();
  const stored = useGetUserChat(chatId).data?.item.chat_media.profiles ?? [];
  const [edited, setEdited] = useEditedImages(chatId);
  /** Nothing before the first change. */
  const [changed, setChanged] = useState<MediaProfile[]>();
  // The local change wins, then an earlier edit that is not empty, then the stored pictures. With
  // ?? an emptied local list stays empty, so removing the last picture does not bring the stored
  // ones back.
  const images = changed ?? (edited?.length ? edited : stored);

  // Works from the latest list and not the one of this render, since uploaded or generated
  // pictures may arrive much later. What goes beyond four is cut from the end: three pictures plus
  // two new ones keep only the first of the two.
  const add = (more: MediaProfile[]) =>
    setChanged((now) => [...(now ?? images), ...more].slice(0, MAX_IMAGES));
  // The pictures behind the removed one move up, so removing the first makes the second the main
  // picture.
  const remove = (id: string) => setChanged(images.filter((image) => image.id !== id));

  // An uploaded picture is labelled with its source before it joins the others in the list.
  const upload = useImageChange(
    (image) => add([{ ...image, source: 'chat_media' }]),
    usePostChatImage(),
  );
  const { generate } = useGeneratedImages(add);
  const sources = useModalV2({
    style: styles.backdrop,
    childrenStyle: [styles.menu, { marginBottom: bottom }],
  });
  // SelectCharacterImage brings its own ScrollView, hence isOwnScroller.
  const characters = useBottomSheetV2({ isHandle: true, isOwnScroller: true });
  const question = useBottomSheetV2({ isHandle: true });

  // The list is stored before going back, so the editor finds it when it shows again. Also serves
  // as the "save" answer of the question sheet.
  async function finish() {
    await setEdited(images.slice(0, MAX_IMAGES));
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_CHAT_MEDIA_SAVE,
      properties: { count: images.length },
    });
    router.back();
  }

  // Goes straight back when no picture is left or when ids and order are as before; otherwise the
  // question decides. Discarding needs no cleanup, as the changes live only in this page's state.
  function leave() {
    if (images.length === 0 || isSame(images, edited ?? stored)) router.back();
    else question.openSheet();
  }

  // The menu stays open until the upload call has ended, because its gallery entry is where the
  // spinner shows.
  async function uploadPhoto() {
    await upload.handleChangeProfileImage();
    sources.setIsModal(false);
  }

  // An index past the end gives no image, and the place is then drawn empty. Pressing any empty
  // place opens the same menu, and new pictures go to the end of the list, not to the place that
  // was pressed.
  const placeFor = (index: number) => ({
    image: images[index],
    onPress: () => sources.setIsModal(true),
    // The fallback satisfies the type only: the remove button is not drawn without an image.
    onDelete: () => remove(images[index]?.id ?? ''),
  });

  return (
    <DefaultTemplate bottomEdgeColor={colors.black[100]}>
      <BackButtonHeader onPressBack={leave} />
      <ScrollView contentContainerStyle={styles.page}>
        <Typography variant="heading2" role="heading">
          {t('media.editChatImage')}
        </Typography>
        <Typography variant="caption" color={colors.white[60]}>
          {t('media.addUpTo4Images')}
        </Typography>
        <WorldImageSelector {...placeFor(0)} testID="world-media-main-selector" style={styles.main}>
          <Typography variant="smallCaption" style={styles.badge}>
            {t('common.main')}
          </Typography>
        </WorldImageSelector>
        <View style={styles.others}>
          {[1, 2, 3].map((index) => (
            <WorldImageSelector key={index} {...placeFor(index)} style={styles.other} />
          ))}
        </View>
      </ScrollView>
      <View style={styles.bar}>
        <Radius100Button onPress={() => void finish()}>{t('common.done')}</Radius100Button>
      </View>
      {sources.renderModal({
        children: (
          <DrawerBox
            labelList={[
              {
                label: t('media.addCharacterImage'),
                icons: <IcImageOutline24 />,
                onPress: () => {
                  // The menu is closed first, so that it does not lie over the sheet.
                  sources.setIsModal(false);
                  characters.openSheet();
                },
              },
              {
                label: t('media.generateAIImage'),
                icons: <IcMagicOutline24 />,
                onPress: () => {
                  // Closes at once, unlike for an upload; the results come in through add().
                  sources.setIsModal(false);
                  generate();
                },
              },
              {
                label: t('media.uploadFromGallery'),
                icons: upload.isLoading ? (
                  <ActivityIndicator size={24} color={colors.white[100]} />
                ) : (
                  <IcUploadOutline24 />
                ),
                onPress: () => void uploadPhoto(),
              },
            ]}
          />
        ),
      })}
      {characters.renderBottomSheet({
        children: (
          <SelectCharacterImage
            chatId={chatId}
            onPressAddImage={(chosen) => {
              // May be more pictures than there is room for; add() keeps the earliest chosen.
              add(chosen);
              void characters.closeSheet();
            }}
          />
        ),
      })}
      {question.renderBottomSheet({
        children: <DraftBottomSheet onSave={() => void finish()} onDiscard={() => router.back()} />,
      })}
    </DefaultTemplate>
  );
}

/**
 * The backdrop pushes the menu to the lower edge, where the margin set above keeps it clear of the
 * safe area. The three smaller places share their row equally through flex: 1.
 */
const styles = StyleSheet.create({
  page: { gap: 8, padding: 16, paddingTop: 8 },
  main: { marginTop: 8 },
  others: { flexDirection: 'row', gap: 8 },
  other: { flex: 1 },
  badge: {
    position: 'absolute',
    top: 8,
    start: 8,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.primary.pink,
  },
  bar: { paddingTop: 8, paddingBottom: 16, paddingHorizontal: 16 },
  backdrop: { justifyContent: 'flex-end' },
  menu: { width: '100%', padding: 16 },
});
