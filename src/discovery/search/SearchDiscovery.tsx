/*
 * Lists the top hashtags in two columns and the top creators below them, each ranked by its place
 * in the answer. The two queries are independent: a section appears when its own list has items
 * and is left out while it loads, fails or is empty. A tap on a hashtag goes up through
 * `onTagPress` with the bare name, and the parent decides what to search for.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';
import { useDiscoveryCreators } from '@/discovery/creators/discoveryCreators';
import { rankColors } from '@/discovery/creators/rankColors';
import { TopCreatorItem } from '@/discovery/creators/TopCreatorItem';
import { useGetTopHashtags } from '@/discovery/tags/tagQueries';

/**
 * `SHOWN` has to stay at twice `COLUMN`: the columns begin at 0 and at 5, so a larger `SHOWN`
 * alone would add creators but no hashtags.
 */
const SHOWN = 10;
const COLUMN = 5;

/** Where to begin: the tags and creators that people like most. */
export function SearchDiscovery({ onTagPress }: { onTagPress: (name: string) => void }) {
  const { t } = useTranslation();
  // The server's order is kept, since ranks are counted from the position.
  const hashtags = useGetTopHashtags().data?.items.slice(0, SHOWN) ?? [];
  const creators = useDiscoveryCreators().data?.items.slice(0, SHOWN) ?? [];

  // Taps persist so that the first one on a tag counts while the keyboard is still up, rather than
  // just closing it. Ranks run on across the columns: the third tag of the second column has start
  // 5 and index 2, so it is 5 + 2 + 1 = 8. With seven tags the columns hold five and two; with
  // three the second is empty but keeps its half of the width.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.content}
    >
      {hashtags.length > 0 && (
        <View style={styles.section}>
          <Typography variant="heading3" role="heading">
            {t('search.topHashtag')}
          </Typography>
          <View style={styles.columns}>
            {[0, COLUMN].map((start) => (
              <View key={start} style={styles.column}>
                {hashtags.slice(start, start + COLUMN).map(({ id, name }, index) => (
                  <HashtagItem
                    key={id}
                    rank={start + index + 1}
                    name={name}
                    onPress={() => onTagPress(name)}
                  />
                ))}
              </View>
            ))}
          </View>
        </View>
      )}
      {creators.length > 0 && (
        <View style={styles.section}>
          <Typography variant="heading3" role="heading">
            {t('search.topCreators')}
          </Typography>
          <View style={styles.creators}>
            {creators.map((creator, index) => (
              <TopCreatorItem key={creator.id} rank={index + 1} data={creator} />
            ))}
          </View>
        </View>
      )}
    </ScrollView>
  );
}

interface HashtagItemProps {
  /** From 1. */
  rank: number;
  name: string;
  onPress: () => void;
}

function HashtagItem({ rank, name, onPress }: HashtagItemProps) {
  // One rank gives two colours, one for the number and one for the name.
  const tones = rankColors(rank);
  return (
    <Touchable onPress={onPress} style={styles.hashtag}>
      <Typography variant="profile3" fontSize={14} color={tones.rank} style={styles.rank}>
        {rank}
      </Typography>
      <Typography variant="button2" numberOfLines={1} color={tones.name} style={styles.name}>
        {name}
      </Typography>
    </Touchable>
  );
}

/**
 * The number has a fixed width so that names line up, whether the rank has one digit or two.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 50 },
  section: { marginTop: 20 },
  columns: { flexDirection: 'row', gap: 8, marginTop: 12 },
  column: { flex: 1 },
  creators: { marginTop: 8 },
  hashtag: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  rank: { width: 20, marginEnd: 8 },
  name: { flex: 1 },
});
