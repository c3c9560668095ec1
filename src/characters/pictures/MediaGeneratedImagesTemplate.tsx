/*
 * Shows the pictures in a two-column grid that loads further pages near its end, with a save bar
 * lying over its foot. A tap on a ready cell toggles its path in a list of picked paths, and the
 * bar hands that list to the image saver, which reports back the paths that it stored. Pages are
 * flattened into one array, which feeds both the grid and the hook that has failed pictures made
 * again.
 */
import { LegendList } from '@legendapp/list/react-native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { Skeleton } from '@/design/images/Skeleton';

import { useGetTransactionImages } from './generationQueries';
import { ImageGenerationStatus, type MediaGenerationItem } from './generationRecords';
import { SaveButton } from './SelectBar';
import { SelectorImage } from './SelectorImage';
import { useImageSaver } from './useImageSaver';
import { useMediaRegenerate } from './useMediaRegenerate';

const PAGE_SIZE = 20;
const RETRY_INTERVAL = 5000;

/** Every picture that the user has had made, to be picked and saved. */
export function MediaGeneratedImagesTemplate() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Undefined until the bar has been laid out, so the list's footer counts its height as 0 at
  // first.
  const [bar, measureBar] = useMeasuredSize();
  // Holds paths, not ids, in the order of picking. An empty path can't get in, because
  // SelectorImage offers nothing to press while a picture has none.
  const [picked, setPicked] = useState<string[]>([]);
  const [saved, setSaved] = useState<string[]>([]);
  const { handleSaveImage, isLoading: isSaving } = useImageSaver();
  const query = useGetTransactionImages({ limit: PAGE_SIZE });
  const { refetch, hasNextPage, isFetchingNextPage, fetchNextPage } = query;
  const images = query.data?.pages.flatMap(({ items }) => items) ?? [];

  // Asks afresh on opening, since cached pages may lack newer pictures. With cancelRefetch off it
  // joins a fetch already under way instead of restarting it, and void keeps the promise from
  // being returned to React as a cleanup.
  useEffect(() => void refetch({ cancelRefetch: false }), [refetch]);
  // The pages mix pictures of many generations, so each picture goes in as an entry of its own
  // with its own generation id.
  useMediaRegenerate({
    transactionData: images.map(({ id, status, media_generation_id = '' }) => ({
      media_generation_id,
      items: [{ imageId: id, status }],
    })),
    refetchTransaction: refetch,
    intervalMs: RETRY_INTERVAL,
  });

  // From ['/a', '/b'], toggling '/a' leaves ['/b'], and toggling it again gives ['/b', '/a'].
  const toggle = (path: string) =>
    setPicked((before) =>
      before.includes(path) ? before.filter((each) => each !== path) : [...before, path],
    );

  function renderImage({ item, index }: { item: MediaGenerationItem; index: number }) {
    const path = item.url ?? '';
    return (
      <View style={styles.cell}>
        <SelectorImage
          url={path}
          isFailed={item.status === ImageGenerationStatus.FAILED}
          label={`${t('media.generatedImages')} ${index + 1}`}
          selected={picked.includes(path)}
          save={saved.includes(path)}
          onPress={() => toggle(path)}
        />
      </View>
    );
  }

  // The cells also depend on picked and saved, which are not part of data, so extraData has to
  // name them for the list to draw again. The footer makes room for the bar, which covers the
  // list: with an inset of 34 the bar is at least 12 + 46 + 34 = 92 high, and the footer 92 + 34 =
  // 126.
  return (
    <View style={styles.screen}>
      <View style={styles.grid}>
        {query.isPending ? (
          [0, 1, 2, 3, 4].map((row) => <PlaceholderRow key={row} />)
        ) : (
          <LegendList
            data={images}
            extraData={[picked, saved]}
            keyExtractor={({ id }) => id}
            numColumns={2}
            estimatedItemSize={180}
            renderItem={renderImage}
            onEndReachedThreshold={0.5}
            onEndReached={() => {
              // The end can be reached again while a page is still loading, and after the last
              // one; neither may start a fetch.
              if (hasNextPage && !isFetchingNextPage) void fetchNextPage();
            }}
            ListFooterComponent={
              <>
                {hasNextPage && <PlaceholderRow />}
                <View style={{ height: (bar?.height ?? 0) + (bottom || 160) }} />
              </>
            }
            style={styles.screen}
          />
        )}
      </View>
      <View onLayout={measureBar} style={[styles.bar, { paddingBottom: bottom || 16 }]}>
        <SaveButton
          isSaving={isSaving}
          onPress={() => {
            // SaveButton stays pressable while it spins, so a second save is held off here.
            if (!isSaving) void handleSaveImage(picked, setSaved);
          }}
        />
      </View>
    </View>
  );
}

/**
 * Two squares, to match the two columns, with a margin of 4 that equals the padding of a cell, so
 * that nothing shifts when pictures replace them.
 */
const PlaceholderRow = () => (
  <View style={styles.row}>
    <Skeleton style={styles.placeholder} />
    <Skeleton style={styles.placeholder} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  grid: { flex: 1, marginHorizontal: 12 }, // and 4 of each cell; the list itself takes none
  cell: { flex: 1, padding: 4 },
  row: { flexDirection: 'row' },
  placeholder: { flex: 1, aspectRatio: 1, margin: 4, borderRadius: 8 },
  bar: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    flexDirection: 'row',
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.black[100],
  },
});
