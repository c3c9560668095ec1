/*
 * Lays the generated pictures out in rows of two and lets the user pick among them. It keeps no
 * state: the picks come in from the parent, and each tap hands back a new array. How many may be
 * picked isn't limited here; `MediaGenerateTemplate` checks that when the choice is confirmed.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import type { MediaProfile } from '@/core/records';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

import { SelectorImage } from './SelectorImage';
import type { GeneratedImage } from './useMediaGenerateStore';

interface ResultListProps {
  images: GeneratedImage[];
  /** In the order in which they were picked. */
  selectedCharacterImage: MediaProfile[];
  setSelectedCharacterImage: (picked: MediaProfile[]) => void;
  /** Paths. */
  savedImage: string[];
}

const COLUMNS = 2;

export function MediaGenerateResultList(props: ResultListProps) {
  const { images, selectedCharacterImage: picked, setSelectedCharacterImage, savedImage } = props;
  const { t } = useTranslation();
  // Five pictures make ceil(5 / 2) = 3 rows, holding indexes 0 and 1, 2 and 3, and 4.
  const rows = Array.from({ length: Math.ceil(images.length / COLUMNS) }, (_, row) =>
    images.slice(row * COLUMNS, (row + 1) * COLUMNS),
  );

  // If filtering made the list shorter, the picture was picked and is now dropped; if not, it goes
  // to the end. With A and B picked, a tap on A leaves B, and a second tap gives B, A.
  function toggle({ id, url }: GeneratedImage): void {
    const others = picked.filter((image) => image.id !== id);
    setSelectedCharacterImage(
      others.length < picked.length ? others : [...picked, { id, url, source: 'media_generation' }],
    );
  }

  // `y * COLUMNS + x` is the index in the whole list: the first picture of the second row has test
  // id 2 and is read out as number 3. Picks are matched by id, saved pictures by URL. An odd last
  // row gets an empty view in its second column, so that its picture doesn't have the row to
  // itself.
  return (
    <View style={styles.list}>
      <View style={styles.head}>
        <Typography variant="heading3" role="heading">
          {t('media.generatedImages')}
        </Typography>
        <Typography variant="smallCaption" color={colors.white[60]}>
          {t('media.generatedImagesDescription')}
        </Typography>
      </View>
      {rows.map((row, y) => (
        <View key={row[0]?.id} style={styles.row}>
          {row.map((image, x) => (
            <SelectorImage
              key={image.id}
              testID={`media-generate-result-${y * COLUMNS + x}`}
              label={`${t('media.generatedImages')} ${y * COLUMNS + x + 1}`}
              url={image.url}
              isFailed={image.isFailed}
              selected={picked.some(({ id }) => id === image.id)}
              save={savedImage.includes(image.url)}
              onPress={() => toggle(image)}
            />
          ))}
          {row.length < COLUMNS && <View style={styles.rest} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  head: { gap: 4 },
  row: { flexDirection: 'row', gap: 12 },
  rest: { flex: 1 },
});
