/*
 * Introduces a story with its author's handle and two cards about its character. It only draws the
 * record it is given; presses lead to the creator or to the character's world.
 */
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';
import { ProfileBubble } from '@/discovery/explore/ProfileBubble';
import { openCreator } from '@/profiles/creators/openCreator';
import { StoryBadge } from '@/stories/card/StoryPicture';
import type { ConversationStory } from '@/stories/storyRecords';
import { TabType } from '@/worlds/detail/worldTabs';

import { StoryCharacterProfile } from './StoryCharacterProfile';

/** Above the first message: who published the story, and whom it is about. */
export function StoryIntro({ story }: { story: ConversationStory }) {
  const { t } = useTranslation();
  // Either may be missing, and each part falls away alone: without a handle the "written by" line
  // stands without a link, without a conversation both cards are left out. The cards need
  // conversation.chat, since the record's own `chat` carries nothing but media.
  const { author, conversation } = story;
  return (
    <View style={styles.intro}>
      <View style={styles.author}>
        <StoryBadge size={24} />
        <Typography variant="smallCaption" color={colors.white[40]} align="center">
          {t('story.view.storyWrittenBy')}
        </Typography>
        {!!author?.handle && (
          <Touchable role="link" hitSlop={10} onPress={() => openCreator(author.handle, 'story')}>
            <Typography variant="smallCaption" color={colors.white[80]}>
              @{author.handle}
            </Typography>
          </Touchable>
        )}
      </View>
      {conversation && (
        <View style={styles.cards}>
          <ProfileBubble
            item={conversation.chat}
            isStory
            from={SCREENS.STORY_VIEW}
            paramsTab={TabType.STORIES}
          />
          <StoryCharacterProfile chat={conversation.chat} />
        </View>
      )}
    </View>
  );
}

/**
 * The cards take 70% of the width and sit at the start edge. marginStart keeps their indent on
 * that side in right-to-left layouts too.
 */
const styles = StyleSheet.create({
  intro: { paddingTop: 24, paddingBottom: 16 },
  author: { alignItems: 'center', gap: 6, marginBottom: 24 },
  cards: { width: '70%', gap: 8, marginStart: 12 },
});
