/*
 * Shows a friend's picture over the whole screen and opens a card above it as soon as the chat is
 * loaded. From the card the user goes to the friend's profile or starts to chat, which resumes a
 * conversation if one is known and otherwise opens a second sheet for choosing a persona. The
 * screen lives as long as the card: closing the card goes back, and a chat that can't be loaded
 * leads to a toast and the way back.
 */
import { Image } from 'expo-image';
import { router } from 'expo-router';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PersonaSelectBottomSheet } from '@/characters/personas/PersonaSelectBottomSheet';
import { useGetConversations } from '@/chat/conversationQueries';
import { useAuthMe } from '@/core/auth/authQueries';
import { mediaUrl } from '@/core/network/mediaUrl';
import { isInFront } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcAccountOutline24 } from '@/design/icons/account';
import { IcConnectionOutline24 } from '@/design/icons/connection';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { showToast } from '@/design/toasts/toast';
import { Typography } from '@/design/Typography';
import { useRankedChatDetail } from '@/discovery/rankedChatQueries';

const entryPoint = SCREENS.FRIEND_DETAIL;

/** One friend: a card over their picture. Closing the card leaves the screen. */
export function FriendDetailTemplate({ chatId }: { chatId: string }) {
  const { t } = useTranslation();
  // The picture is requested at the size of the window, which it fills.
  const window = useWindowDimensions();
  // Serves to tell whether the user made this character, by comparing handles. A chat without a
  // creator never counts as the user's own.
  const { data: me } = useAuthMe();
  const { data, isError } = useRankedChatDetail(chatId);
  const chat = data?.item;
  const conversations = useGetConversations({ chat_ids: chatId });
  // The first item across the loaded pages; undefined when there are no items or no data yet.
  const last = conversations.data?.pages.flatMap(({ items }) => items)[0];
  const card = useBottomSheet({
    isHandle: true,
    isKeyboardAvoidingView: false,
    onClose: () => router.back(),
  });
  // Has no onClose, unlike the card, so dismissing the choice of persona doesn't leave the screen.
  const personas = useBottomSheet({ isHandle: true, isKeyboardAvoidingView: false });

  // An effect event reads the latest openSheet without being a dependency, so a new function on a
  // later render doesn't open the card again.
  const openCard = useEffectEvent(card.openSheet);
  const isLoaded = chat !== undefined;
  // Depends on whether there is a chat, not on the chat itself: a refetch that brings a new object
  // leaves the card as it is. The render that first has a chat also renders the sheets, so the
  // card is mounted by the time this runs.
  useEffect(() => {
    if (isLoaded) openCard();
  }, [isLoaded]);

  // Without a card there is nothing on this screen, not even a way back.
  const isGone = isError && !isLoaded;
  // Reads the current translation and id when it is called, so neither has to be a dependency that
  // would repeat the toast.
  const leave = useEffectEvent(() => {
    showToast({ type: 'customErrorToast', text1: t('character.create.errorMessage') });
    // The request may fail after the user has moved on. Going back then would close some other
    // screen, so this one must be in front with the same chat.
    if (isInFront(SCREENS.FRIEND_DETAIL, { chatId })) router.back();
  });
  // A failed refetch with a chat still at hand doesn't count as gone, and the card stays.
  useEffect(() => {
    if (isGone) leave();
  }, [isGone]);

  // Stands below all the hooks, which have to run in the same order on every render.
  if (!chat) return null;
  // Undefined when the chat has no profile picture; the card then opens over an empty background.
  const picture = chat.chat_media.profiles[0]?.url;

  function startChat() {
    // With no conversation to resume, the persona sheet opens over the card; otherwise the chat
    // room gets the conversation's id.
    if (!last) return personas.openSheet();
    router.push({
      pathname: SCREENS.CHAT_ROOM,
      params: { conversationId: last.id, entryPoint },
    });
  }

  return (
    <View style={styles.screen}>
      {picture && (
        <Image
          source={mediaUrl(picture, { width: window.width, height: window.height })}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
      )}
      {card.renderBottomSheet({
        children: (
          <View style={styles.card}>
            <Typography variant="heading2" role="heading" align="center">
              {chat.name}
            </Typography>
            {!!chat.biography && (
              <Typography variant="body2" align="center" color={colors.white[40]}>
                {chat.biography}
              </Typography>
            )}
            <View style={styles.actions}>
              <RoundAction label={t('friends.chat')} onPress={startChat}>
                <IcConnectionOutline24 />
              </RoundAction>
              <RoundAction
                label={t('friends.profile')}
                onPress={() =>
                  router.push({
                    pathname: SCREENS.WORLD_DETAIL,
                    params: { chatId: chat.id, from: entryPoint },
                  })
                }
              >
                <IcAccountOutline24 />
              </RoundAction>
            </View>
          </View>
        ),
      })}
      {personas.renderBottomSheet({
        children: (
          <PersonaSelectBottomSheet
            chatId={chat.id}
            entryPoint={entryPoint}
            chatDefaultPerson={chat.persona}
            isCreator={!!chat.creator && chat.creator.handle === me?.handle}
            onClose={() => void personas.closeSheet()}
          />
        ),
      })}
    </View>
  );
}

interface RoundActionProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The round background holds only the icon, but the label below it belongs to the same touchable
 * and can be pressed too.
 */
function RoundAction({ label, onPress, children }: RoundActionProps) {
  return (
    <Touchable onPress={onPress} style={styles.action}>
      <View style={styles.circle}>{children}</View>
      <Typography variant="caption">{label}</Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  card: { alignItems: 'center', gap: 8, padding: 16, paddingBottom: 24 },
  actions: { flexDirection: 'row', gap: 48, marginTop: 16 },
  action: { alignItems: 'center', gap: 6 },
  circle: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: colors.white[10],
  },
});
