/*
 * Lists the stages of a relationship over one gradient that runs behind all the rows. Rows do not
 * paint their own colour: each lays a dark cover over the part not yet reached, and the gradient
 * shows through the rest. The status and rate of a stage determine both the width of that cover
 * and the colour of its label.
 */
import dayjs from 'dayjs';
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useGetConversationAffectionHistories } from '@/chat/conversationQueries';
import type { AffectionHistory } from '@/chat/conversationRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { commonStyle } from '@/design/layout';
import { Typography } from '@/design/Typography';
import { direction } from '@/platform/direction';

import { HoleOverlay } from './HoleOverlay';

const COVER = '#323232';
/**
 * The covers are anchored to the end edge, which changes sides in right-to-left layouts. The
 * gradient's x coordinates do not follow the layout, so they are swapped by hand.
 */
const background = {
  colors: ['#FFBD87', '#FF3A56', '#D45BB2', '#8FACCB'],
  locations: [0.0464, 0.3914, 0.7408, 1],
  start: { x: direction.isRtl ? 1 : 0, y: 0 },
  end: { x: direction.isRtl ? 0 : 1, y: 1 },
} as const;

/** All stages of the relationship, coloured as far as the two have come. */
export function RelationBottomSheet({ conversationId }: { conversationId: string }) {
  const { height } = useWindowDimensions();
  const { data } = useGetConversationAffectionHistories(conversationId);

  // The sheet grows with its rows up to 70% of the window, 560 in a window 800 high, and scrolls
  // beyond that. Without data the gradient has no rows.
  return (
    <ScrollView style={[styles.sheet, { maxHeight: height * 0.7 }]}>
      <LinearGradient {...background}>
        {data?.items.map((stage) => (
          <HoleOverlay key={stage.seq}>
            <Stage stage={stage} />
          </HoleOverlay>
        ))}
      </LinearGradient>
    </ScrollView>
  );
}

/** How much of a stage's row is in colour, and its label's colour. */
function appearanceOf({ status, current_rate }: AffectionHistory) {
  // Tested first, so an obtained stage is fully in colour whatever its rate says.
  if (status === 'obtained') return { done: 1, color: colors.white[60] };
  // A missing rate and a rate of 0 are treated alike: the row is fully covered.
  if (!current_rate) return { done: 0, color: colors.white[20] };
  // A rate of 30 gives 0.3 and a cover of 70%. The cap keeps a rate above 100 from producing a
  // negative cover width.
  return { done: Math.min(1, current_rate / 100), color: colors.white[100] };
}

function Stage({ stage }: { stage: AffectionHistory }) {
  const { t } = useTranslation();
  const { done, color } = appearanceOf(stage);
  const { label, current_rate, obtained_at } = stage;

  // The cover comes first so that the texts paint over it. The double negations matter: a bare 0
  // would be rendered as text outside a Text component, which React Native rejects.
  return (
    <View style={[commonStyle.rowSpaceBetween, styles.stage]}>
      <View style={[styles.cover, { width: `${(1 - done) * 100}%` }]} />
      <View>
        {!!current_rate && (
          <Typography variant="profile1" fontSize={10} color={colors.white[60]}>
            {t('relationBottomSheet.currentStage')}
          </Typography>
        )}
        <Typography variant="body1" color={color}>
          {label}
        </Typography>
      </View>
      <View style={commonStyle.columnHorizontalEnd}>
        {!!current_rate && (
          <Typography variant="body1" color={colors.white[80]}>
            {Math.floor(current_rate)}%
          </Typography>
        )}
        {!!obtained_at && (
          <Typography variant="smallCaption" color={colors.white[60]}>
            {dayjs(obtained_at).format('YYYY-MM-DD')}
          </Typography>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { marginHorizontal: 16 },
  stage: { height: 64, paddingHorizontal: 24 },
  cover: { position: 'absolute', top: 0, bottom: 0, end: 0, backgroundColor: COVER },
});
