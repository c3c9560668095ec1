/*
 * Draws the small figures of a chat card: two icon-and-number pairs in a row and, below them, the
 * creator's handle. SearchItemStats only lays out what its props bring. Each number goes through
 * Count, which asks for the current language itself, so the language need not be passed down.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { formatNumber } from '@/design/format/formatNumber';
import { IcConnectionFill24 } from '@/design/icons/connection';
import { IcHeartFill24 } from '@/design/icons/heart';
import type { IconProps } from '@/design/icons/icon';
import { Typography } from '@/design/Typography';

interface SearchItemStatsProps {
  conversationCount: number;
  favoritesCount: number;
  /**
   * Left out or empty, the handle line is not drawn at all; the @ is added at drawing, so the
   * handle comes without it.
   */
  creatorHandle?: string;
}

/** How much a chat is talked to and liked, and who made it. */
export function SearchItemStats(props: SearchItemStatsProps) {
  const { conversationCount, favoritesCount, creatorHandle } = props;

  // The double negation turns an empty handle into false, which draws nothing; the bare empty
  // string would end up as a text child of a View.
  return (
    <View style={styles.stats}>
      <View style={styles.counts}>
        <Count Icon={IcConnectionFill24} value={conversationCount} />
        <Count Icon={IcHeartFill24} value={favoritesCount} />
      </View>
      {!!creatorHandle && (
        <Typography variant="smallCaption" color={colors.white[40]} numberOfLines={1}>
          {`@${creatorHandle}`}
        </Typography>
      )}
    </View>
  );
}

/**
 * Icon is passed as a component, not as an element, so that size and color are set here and both
 * pairs look alike.
 */
function Count({ Icon, value }: { Icon: ComponentType<IconProps>; value: number }) {
  const { currentLanguage } = useTranslation();
  return (
    <View style={styles.count}>
      <Icon size={12} color={colors.white[60]} />
      <Typography variant="smallCaption" color={colors.white[60]}>
        {formatNumber(value, currentLanguage)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  stats: { gap: 4, paddingTop: 6 },
  counts: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
