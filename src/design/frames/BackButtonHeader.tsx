/*
 * Draws a bar with a back or close button at its start and actions at its end. The caller's
 * children come first among the actions, then share, then more; those two appear only when their
 * handler is passed. Presses go straight to the handlers, and the bar keeps no state of its own.
 */
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleLeftOutline24 } from '@/design/icons/angle';
import { IcCloseOutline24 } from '@/design/icons/close';
import { IcDotsVerticalOutline24 } from '@/design/icons/dots';
import { IcShareOutline24 } from '@/design/icons/share';
import { Typography } from '@/design/Typography';

export interface BackButtonHeaderProps {
  /**
   * Sits inside the back button, so a tap on the title goes back too. It is cut to one line.
   */
  title?: string;
  /** In place of going back. */
  onPressBack?: () => void;
  /** A cross in place of the arrow. */
  isClose?: boolean;
  onPressShare?: () => void;
  onPressMore?: () => void;
  /**
   * Comes after the bar's own style, so it can override the padding or the background.
   */
  style?: StyleProp<ViewStyle>;
  /** At the end of the bar. */
  children?: ReactNode;
}

/**
 * `isClose` changes only the icon and the spoken label: the press still runs `onPressBack`, which
 * goes back in the router unless replaced.
 */
export function BackButtonHeader({
  title,
  onPressBack = () => router.back(),
  isClose = false,
  onPressShare,
  onPressMore,
  style,
  children,
}: BackButtonHeaderProps) {
  const { t } = useTranslation();

  return (
    <View style={[styles.header, style]}>
      <Touchable
        testID="back-button-header-back"
        accessibilityLabel={t(isClose ? 'common.close' : 'common.back')}
        onPress={onPressBack}
        style={styles.back}
      >
        {isClose ? <IcCloseOutline24 /> : <IcAngleLeftOutline24 />}
        {title && (
          <Typography variant="heading3" role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Typography>
        )}
      </Touchable>
      <View style={styles.actions}>
        {children}
        {onPressShare && (
          <Touchable
            accessibilityLabel={t('more.share')}
            onPress={onPressShare}
            style={styles.action}
          >
            <IcShareOutline24 />
          </Touchable>
        )}
        {onPressMore && (
          <Touchable
            accessibilityLabel={t('more.title')}
            onPress={onPressMore}
            style={styles.action}
          >
            <IcDotsVerticalOutline24 />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * Only the back button and its title may shrink, so a long title is cut before the actions lose
 * width. A padding of 10 around a 24-point icon gives each action 44 points to touch.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 6,
    paddingHorizontal: 4,
    backgroundColor: colors.black[100],
  },
  back: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  title: { flexShrink: 1 },
  actions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  action: { padding: 10 },
});
