import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CONSTANTS } from '@/core/constants';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleLeftOutline24 } from '@/design/icons/angle';
import { IcCloseOutline24 } from '@/design/icons/close';
import { ActionBarHeight } from '@/design/layout';
import { Typography } from '@/design/Typography';

interface CallHeaderProps {
  title: string;
  /** Says that calls are new. */
  hasBetaTag?: boolean;
  /** A cross instead of an arrow. */
  isClose?: boolean;
  onPressBack: () => void;
  /** At the end of the bar. */
  children?: ReactNode;
}

/** The bar of the screens around a call, its title in the middle. */
export function CallHeader({
  title,
  hasBetaTag = false,
  isClose = false,
  onPressBack,
  children,
}: CallHeaderProps) {
  const { t } = useTranslation();
  // Both as wide, to keep the title in the middle.
  const side = [styles.side, { flexBasis: children ? 72 : 24 }];
  return (
    <View style={styles.bar}>
      <View style={side}>
        <Touchable
          testID="call-header-back"
          aria-label={t(isClose ? 'common.close' : 'common.back')}
          onPress={onPressBack}
        >
          {isClose ? <IcCloseOutline24 /> : <IcAngleLeftOutline24 />}
        </Touchable>
      </View>
      <Typography variant="heading3" role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Typography>
      {hasBetaTag && CONSTANTS.MIDNIGHT_CALL_IS_BETA && (
        <View style={styles.tag}>
          <Typography variant="smallCaption" fontSize={10}>
            {t('midnightCall.beta')}
          </Typography>
        </View>
      )}
      <View style={[side, styles.end]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 2, // what hangs from it lies over the screen
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: ActionBarHeight,
    paddingHorizontal: 16,
  },
  side: { flexGrow: 1, flexShrink: 0, flexDirection: 'row', alignItems: 'center' },
  end: { justifyContent: 'flex-end', gap: 6 },
  title: { flexShrink: 1 },
  tag: {
    paddingVertical: 1,
    paddingHorizontal: 5,
    borderRadius: 4,
    backgroundColor: colors.primary.pink,
  },
});
