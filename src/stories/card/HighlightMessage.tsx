/*
 * Draws a story's highlighted message as a chat bubble with a small picture beside it.
 * MessageBubble splits the text into speech and narration and shades them differently.
 * HighlightMessage sets that bubble before a fixed "U" for the user, or after the picture or
 * initial of the character.
 */
import { StyleSheet, Text, View } from 'react-native';

import { splitTextByAsterisk } from '@/chat/bubbles/narration';
import { mediaUrl } from '@/core/network/mediaUrl';
import { colors } from '@/design/colors';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';
import { CreatorNoneProfileImage } from '@/profiles/creators/CreatorNoneProfileImage';

const PICTURE = 28;

interface MessageBubbleProps {
  content: string;
  isAssistant: boolean;
}

/** The beginning of a message, its narration set apart. */
export function MessageBubble({ content, isAssistant }: MessageBubbleProps) {
  // This is a scale of shades, not one colour: 100 is for speech and 40 for narration. White goes
  // on the faint bubble of the assistant, black on the solid white one of the user.
  const color = isAssistant ? colors.white : colors.black;
  // Each part is a Text of its own, so a space is put before every part but the first. Double
  // quotes are dropped from speech only: `"Hello"` reads `Hello`, while narration keeps its
  // quotes.
  return (
    <View style={[styles.bubble, !isAssistant && styles.ofUser]}>
      <Typography variant="chat" color={color[100]} numberOfLines={7}>
        {splitTextByAsterisk(content).map(({ text, type }, index) => (
          <Text key={index} style={type === 'star' && { color: color[40] }}>
            {index > 0 && ' '}
            {type === 'star' ? text : text.replaceAll('"', '')}
          </Text>
        ))}
      </Typography>
    </View>
  );
}

interface HighlightMessageProps extends MessageBubbleProps {
  /** A path of the media server. */
  avatarUrl?: string;
  /** Stands in for a missing picture. */
  characterInitial: string;
}

/** The line that stands for a story, with whoever said it. */
export function HighlightMessage({
  content,
  isAssistant,
  avatarUrl,
  characterInitial,
}: HighlightMessageProps) {
  const bubble = <MessageBubble content={content} isAssistant={isAssistant} />;
  if (!isAssistant) {
    return (
      <View style={styles.row}>
        {bubble}
        <CreatorNoneProfileImage name="U" size={PICTURE} fontSize={12} />
      </View>
    );
  }
  // An empty avatarUrl counts as missing, just like undefined, and gives way to the initial.
  return (
    <View style={styles.row}>
      {avatarUrl ? (
        <ProfileImgLoadingComponent
          size={PICTURE}
          url={mediaUrl(avatarUrl, { width: PICTURE, height: PICTURE })}
        />
      ) : (
        <CreatorNoneProfileImage name={characterInitial} size={PICTURE} fontSize={12} />
      )}
      {bubble}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  bubble: {
    flex: 1,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: colors.white[20],
  },
  ofUser: { backgroundColor: colors.white[100] },
});
