/*
 * Draws the list of tags under a field in which a tag is typed, with placeholder rows while the
 * tags load. The component holds no state: the tags, the loading flag and the typed text come in
 * as props, and a tap hands the tag's name back through onAddTag. The rows and their placeholders
 * share one item style, so both line up alike.
 */
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Skeleton } from '@/design/images/Skeleton';
import { Typography } from '@/design/Typography';
import { TAG_PREFIX } from '@/discovery/hashtags';

import type { Hashtag } from './TagApi';

/**
 * Read once, when the module loads. In a window 800 high this is 320, and a containerHeight of 100
 * leaves 220 for the list.
 */
const MAX_HEIGHT = Dimensions.get('window').height * 0.4;

interface RecommendTagProps {
  data: readonly Hashtag[];
  /**
   * While this is true the data is not drawn, even if there is some.
   */
  isLoading: boolean;
  /** What was typed, without the "#". */
  value: string;
  /** Taken off the height of the list. */
  containerHeight?: number;
  onAddTag: (name: string) => void;
}

/** Tags to choose from while one is typed. */
export function RecommendTag(props: RecommendTagProps) {
  const { data, isLoading, value, containerHeight = 0, onAddTag } = props;
  const { t } = useTranslation();

  // The caption is there only while nothing is typed, since the tags are recommendations just
  // then. With "handled", a tap on a row reaches it while the keyboard is up, instead of only
  // closing the keyboard.
  return (
    <View style={styles.box}>
      {value === '' && (
        <Typography variant="caption" color={colors.white[40]} style={styles.caption}>
          {t('character.tags.recommended')}
        </Typography>
      )}
      <ScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        style={{ maxHeight: MAX_HEIGHT - containerHeight }}
      >
        {isLoading ? (
          <TagItemSkeleton count={5} />
        ) : (
          data.map((tag) => <TagItem key={tag.id} tag={tag} onAddTag={onAddTag} />)
        )}
      </ScrollView>
    </View>
  );
}

interface TagItemProps {
  tag: Hashtag;
  onAddTag: (name: string) => void;
}

export function TagItem({ tag, onAddTag }: TagItemProps) {
  return (
    <Touchable style={styles.item} onPress={() => onAddTag(tag.name)}>
      <View style={styles.mark}>
        <Typography variant="button2">{TAG_PREFIX}</Typography>
      </View>
      <View style={styles.texts}>
        <Typography variant="button2" numberOfLines={1}>
          {tag.name}
        </Typography>
        <Typography variant="smallCaption" color={colors.white[40]}>
          {`${tag.chat_count} chats`}
        </Typography>
      </View>
    </Touchable>
  );
}

/**
 * The index will do as a key, because placeholders have no identity and never change places. The
 * 32 wide circle matches the mark of a real row.
 */
export function TagItemSkeleton({ count }: { count: number }) {
  return Array.from({ length: count }, (_, index) => (
    <View key={index} style={styles.item}>
      <Skeleton width={32} height={32} borderRadius={16} />
      <View style={styles.bars}>
        <Skeleton width={100} height={14} borderRadius={4} />
        <Skeleton width={60} height={12} borderRadius={4} />
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  box: { flexShrink: 1, borderRadius: 16, overflow: 'hidden', backgroundColor: colors.gray[100] },
  caption: { paddingTop: 12, paddingHorizontal: 12 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 12,
  },
  mark: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.white[10],
  },
  texts: { flex: 1, gap: 2 },
  bars: { gap: 4 },
});
