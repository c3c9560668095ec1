/*
 * Draws the pictures attached to a comment as squares of 200 that wrap onto further rows.
 */
import { StyleSheet, View } from 'react-native';

import type { ChatComment } from '@/chat/chatRecords';
import { mediaUrl } from '@/core/network/mediaUrl';
import { ImageLoading } from '@/design/images/ImageLoading';

export function CommentPictures({ media }: Pick<ChatComment, 'media'>) {
  // Covers missing media and an empty list, so no empty view takes up a gap in the parent's
  // layout.
  if (!media?.attachments.length) return null;
  return (
    <View style={styles.pictures}>
      {media.attachments.map(({ id, url }) => (
        <ImageLoading key={id} url={mediaUrl(url)} size={200} borderRadius={8} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
});
