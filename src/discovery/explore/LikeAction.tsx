/*
 * Draws the like button with its count and lets the heart beat when a like is added. The liked
 * state comes from the parent; a press only reports back, and the beat follows from the changed
 * prop.
 */
import { useEffect, useRef } from 'react';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { useTranslation } from '@/core/i18n/useTranslation';
import { formatNumber } from '@/design/format/formatNumber';
import { IcHeartFill24, IcHeartOutline24 } from '@/design/icons/heart';

import { CardAction } from './CardAction';

export interface LikeActionProps {
  isLike: boolean;
  favoritesCount: number;
  onPressLike: () => void;
  onPressFavoriteList: () => void;
}

/** The heart of a card, over the number that leads to who else likes the character. */
export function LikeAction(props: LikeActionProps) {
  const { isLike, favoritesCount, onPressLike, onPressFavoriteList } = props;
  const { t, currentLanguage } = useTranslation();
  const isStill = useReducedMotion();
  const scale = useSharedValue(1);
  const beat = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  // Starts out equal to the prop, so a card that is mounted already liked does not beat.
  const wasLike = useRef(isLike);
  useEffect(() => {
    // Only the change from not liked to liked counts. The heart grows to 1.35 within 90 ms and
    // springs back to 1; with reduced motion it just changes its icon.
    if (isLike && !wasLike.current && !isStill) {
      scale.set(withSequence(withTiming(1.35, { duration: 90 }), withSpring(1, { damping: 9 })));
    }
    // Has to come after the comparison, and runs even when no beat was played, so that a later
    // change of `isStill` does not set off an old one.
    wasLike.current = isLike;
  }, [isLike, isStill, scale]);

  return (
    <CardAction
      icon={
        <Animated.View style={beat}>
          {isLike ? <IcHeartFill24 /> : <IcHeartOutline24 />}
        </Animated.View>
      }
      name={t('character.detail.like')}
      isOn={isLike}
      onPress={onPressLike}
      label={formatNumber(favoritesCount, currentLanguage)}
      labelName={t('character.comments.likes')}
      onPressLabel={onPressFavoriteList}
    />
  );
}
