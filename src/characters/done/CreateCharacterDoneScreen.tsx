/*
 * Shows the card of the finished character and opens a persona sheet for its first conversation.
 * The chat id from the route feeds the query, the close button and the sheet alike. Closing
 * replaces this screen with the detail page, and the sheet is told to replace as well, so that the
 * way back doesn't lead here again.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useGetUserChat } from '@/chat/chatQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { BasicButton } from '@/design/controls/BasicButton';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { Typography } from '@/design/Typography';
import { SearchItem } from '@/discovery/cards/SearchItem';

import { PersonaSelectBottomSheet } from '../personas/PersonaSelectBottomSheet';

/**
 * Given to both the card and the sheet, so that the two name the same place.
 */
const screen = SCREENS.CREATE_CHARACTER_DONE;

/** After a chat was published for the first time: the way into its first conversation. */
export function CreateCharacterDoneScreen() {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { chatId = '' } = useLocalSearchParams<{ chatId?: string }>();
  const { data, isLoading } = useGetUserChat(chatId);
  const chat = data?.item;
  const personas = useBottomSheetV2({ isHandle: true, isOwnScroller: true });

  // Nothing is drawn until loading is over, not even the close button. If there is no chat by
  // then, the header and the heading still appear, the card is left out and the start button is
  // disabled.
  if (isLoading) return null;
  // The card takes 45 percent of the window's width, which is 175.5 in a window of 390.
  return (
    <>
      <BackButtonHeader
        isClose
        onPressBack={() => router.replace({ pathname: SCREENS.WORLD_DETAIL, params: { chatId } })}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Typography variant="heading1" role="heading" align="center">
          {t('chat.create.characterReady')}
        </Typography>
        {chat && (
          <View style={{ width: width * 0.45 }}>
            <SearchItem isViewable data={chat} index={0} screen={screen} />
          </View>
        )}
      </ScrollView>
      <View style={styles.bar}>
        <BasicButton
          title={t('chat.create.startChat')}
          disabled={!chat}
          onPress={personas.openSheet}
          style={styles.button}
        />
      </View>
      {personas.renderBottomSheet({
        children: (
          <PersonaSelectBottomSheet
            syncCharacter
            chatId={chatId}
            entryPoint={screen}
            navigateMethod="replace"
            onClose={() => void personas.closeSheet()}
          />
        ),
      })}
    </>
  );
}

/**
 * The content's flexGrow lets it fill a tall screen, while on a low one it can still scroll.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 32,
    paddingVertical: 32,
    paddingHorizontal: 16,
  },
  bar: { paddingVertical: 12, paddingHorizontal: 16 },
  button: { height: 52 },
});
