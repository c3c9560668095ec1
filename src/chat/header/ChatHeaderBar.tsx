/*
 * Draws the fixed row at the top of the chat room: back, the character's picture and name, the
 * balance and the menu button. The conversation decides between real content and skeletons, while
 * back and the menu work in both states. The menu's modal and sheets come from the hook and are
 * mounted here through its render function.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { ChatMidnightCallBadge } from '@/call/entry/ChatMidnightCallBadge';
import type { Conversation } from '@/chat/conversationRecords';
import { useAuthMe } from '@/core/auth/authQueries';
import { mediaUrl } from '@/core/network/mediaUrl';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleLeftOutline24 } from '@/design/icons/angle';
import { IcDotsVerticalOutline24 } from '@/design/icons/dots';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Skeleton } from '@/design/images/Skeleton';
import { Typography } from '@/design/Typography';
import { CreatorNoneProfileImage } from '@/profiles/creators/CreatorNoneProfileImage';
import { KepBalance } from '@/wallet/KepBalance';

import { useChatMenu } from './useChatMenu';

/**
 * Shared by the picture, the size requested for it and its skeleton, so nothing shifts when
 * loading ends. Half of it, 18, makes the skeleton a circle.
 */
const PICTURE = 36;

interface ChatHeaderBarProps {
  conversationId: string;
  /** Absent while it loads. */
  conversation?: Conversation;
}

export function ChatHeaderBar({ conversationId, conversation }: ChatHeaderBarProps) {
  const { t } = useTranslation();
  const { data: user } = useAuthMe();
  const menu = useChatMenu(conversationId, conversation);
  // Undefined while the conversation loads and also when the chat has no profile picture. The two
  // cases are told apart below by testing the conversation first; the second one gets an image
  // made from the name.
  const picture = conversation?.chat.media.profiles[0]?.url;

  // Attached only to the loaded profile, so the chat id is present whenever this runs.
  const openWorld = () =>
    router.push({
      pathname: SCREENS.WORLD_DETAIL,
      params: { chatId: conversation?.chat.id, from: SCREENS.CHAT_ROOM },
    });

  // The balance is left out only once the user is known to be free. Until the user has loaded, the
  // negated test is true and the balance or its skeleton is shown.
  return (
    <View style={styles.bar}>
      <Touchable
        testID="chat-room-back-button"
        aria-label={t('common.back')}
        onPress={() => router.back()}
      >
        <IcAngleLeftOutline24 />
      </Touchable>
      {conversation ? (
        <Touchable role="link" onPress={openWorld} style={styles.profile}>
          {picture === undefined ? (
            <CreatorNoneProfileImage name={conversation.chat.name} size={PICTURE} fontSize={15} />
          ) : (
            <ProfileImgLoadingComponent
              size={PICTURE}
              url={mediaUrl(picture, { width: PICTURE, height: PICTURE })}
            />
          )}
          <View style={styles.name}>
            <Typography variant="profile3" numberOfLines={1} role="heading">
              {conversation.chat.name}
            </Typography>
            <ChatMidnightCallBadge conversation={conversation} />
          </View>
        </Touchable>
      ) : (
        <View style={styles.profile}>
          <Skeleton width={PICTURE} height={PICTURE} borderRadius={PICTURE / 2} />
          <Skeleton width={120} height={16} borderRadius={8} />
        </View>
      )}
      {!user?.is_free &&
        (conversation ? (
          <KepBalance chatId={conversation.chat.id} tags={conversation.chat.tags} />
        ) : (
          <Skeleton width={56} height={28} borderRadius={14} />
        ))}
      <Touchable aria-label={t('more.title')} onPress={menu.open}>
        <IcDotsVerticalOutline24 />
      </Touchable>
      {menu.render()}
    </View>
  );
}

/**
 * The profile's flex takes up the free width and pushes the balance and menu to the end; the
 * name's flex bounds the text, so a long name is cut to one line.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 52, paddingHorizontal: 16 },
  profile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
