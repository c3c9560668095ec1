import { useIsFocused } from 'expo-router';

import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { Radius100Button } from '@/design/controls/Radius100Button';
import type { CardProps } from '@/discovery/explore/cardProps';
import { cardPictureUrl, ChatCardType } from '@/discovery/explore/cardType';
import { faceFocus } from '@/discovery/media/faceFocus';
import { useIsSoundAllowed } from '@/platform/video';

import { ShortformProgressBar } from './ShortformProgressBar';
import { ShortformStage } from './ShortformStage';

/** The height of what lies over the film's foot, subtitles included. */
const TEXTS = 250;

/** A card of the explore feed that plays the chat's short video. */
export function ConversationCardShortform({
  item,
  size,
  isRender,
  onPressSend,
  ...actions
}: CardProps) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const isSoundAllowed = useIsSoundAllowed();

  return (
    <ShortformStage
      chat={item}
      screen={SCREENS.EXPLORE}
      // At the feed's end the first card plays already, out of sight, until it takes over.
      isPlaying={isRender && isFocused && !item._loopId}
      isMutedFirst={!isSoundAllowed}
      focus={faceFocus(size, TEXTS)}
      posterUrl={cardPictureUrl(ChatCardType.SHORTFORM, item.chat_media, size)}
      footer={(times) => (
        <>
          <Radius100Button
            testID="explore-start-conversation-button"
            textVariant="button1"
            onPress={onPressSend}
          >
            {t('world.startConversation')}
          </Radius100Button>
          <ShortformProgressBar {...times} />
        </>
      )}
      {...actions}
    />
  );
}
