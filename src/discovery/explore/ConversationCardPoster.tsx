/*
 * Draws a poster card: media over the whole page, a gradient above it, and the texts, actions and
 * start button at the bottom. The height of the page decides how many lines the intro gets and
 * whether the tighter spacing applies. The same two results give the covered height, from which
 * `faceFocus` works out the focus of the picture. Neighbouring cards already show media, gradient
 * and actions, but the two bubbles are mounted only once the card is the one in view.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useIsFocused } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { Radius100Button } from '@/design/controls/Radius100Button';
import type { Size } from '@/design/frames/useMeasuredSize';
import { faceFocus } from '@/discovery/media/faceFocus';
import { Media } from '@/discovery/media/Media';

import { CardActions } from './CardActions';
import type { CardProps } from './cardProps';
import { posterMedia } from './cardType';
import { IntroBubble } from './IntroBubble';
import { ProfileBubble } from './ProfileBubble';

/** The first message gets what room the face leaves: two lines on a small phone, six on a tall one. */
const introLines = (height: number) => Math.max(2, Math.floor((height - 350) / 85));
/** On a small phone the texts move together. */
const isLow = ({ height }: Size) => height < 650;
/** The height of the texts and the button. */
const coveredBy = (size: Size) => (isLow(size) ? 224 : 264) + introLines(size.height) * 18;

const scrim = ['rgba(15, 15, 15, 0)', 'rgba(15, 15, 15, 0.55)', 'rgba(15, 15, 15, 0.9)'] as const;

/**
 * At a height of 800 the intro gets floor(450 / 85) = 5 lines and the texts cover 264 + 5 * 18 =
 * 354. At 640 the card counts as low, with floor(290 / 85) = 3 lines and 224 + 54 = 278 covered. A
 * change to the paddings, gaps or button below calls for new numbers in `coveredBy`. Whatever is
 * not named here lands in `actions` and goes to `CardActions` as it is.
 */
export function ConversationCardPoster({
  item,
  size,
  isRender,
  onPressSend,
  ...actions
}: CardProps) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  // Undefined for a chat without profiles; `Media` then gets an empty list instead of a list with
  // a hole.
  const profile = posterMedia(item.chat_media);

  return (
    <View style={styles.card}>
      <Media
        chatMedia={{ profiles: profile ? [profile] : [] }}
        isViewable={isRender && isFocused && !item._loopId}
        focus={faceFocus(size, coveredBy(size))}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient colors={scrim} style={styles.scrim} pointerEvents="none" />
      <View style={[styles.content, isLow(size) && styles.lowContent]}>
        <View style={styles.row}>
          <View style={[styles.bubbles, isLow(size) && styles.lowBubbles]}>
            {isRender && (
              <>
                <Animated.View style={rise}>
                  <ProfileBubble
                    item={item}
                    from={SCREENS.EXPLORE}
                    isStaticCount
                    style={[styles.profile, isLow(size) && styles.lowProfile]}
                  />
                </Animated.View>
                <Animated.View style={[rise, later]}>
                  <IntroBubble
                    text={item.messages?.[0]?.content ?? item.intro}
                    maxLines={introLines(size.height)}
                    style={[styles.intro, isLow(size) && styles.lowIntro]}
                  />
                </Animated.View>
              </>
            )}
          </View>
          <View style={styles.actions}>
            <CardActions {...actions} />
          </View>
        </View>
        <Radius100Button
          testID="explore-start-conversation-button"
          textVariant="button1"
          onPress={onPressSend}
          style={styles.start}
        >
          {t('world.startConversation')}
        </Radius100Button>
      </View>
    </View>
  );
}

/**
 * Mounting starts this animation, so the bubbles rise each time the card comes into view. The fill
 * mode `backwards` applies the first keyframe during a delay; without it the later bubble would
 * show at full opacity, vanish and then rise.
 */
const rise = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: 24 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
  animationDuration: 400,
  animationFillMode: 'backwards',
  animationTimingFunction: 'ease-out',
} as const;

/**
 * Merged over `rise`, so the second bubble starts at 150 ms and is done at 550 ms.
 */
const later = { animationDelay: 150 } as const;

/**
 * `bubbles` keeps `flex: 1` so that the actions stay at the end of the row even while the bubbles
 * are not mounted. The `low` variants come second in their style arrays and override only what
 * they name.
 */
const styles = StyleSheet.create({
  card: { flex: 1 },
  scrim: { position: 'absolute', start: 0, end: 0, bottom: 0, height: '60%' },
  content: { flex: 1, justifyContent: 'flex-end', gap: 12, paddingBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingStart: 16 },
  bubbles: { flex: 1, gap: 8 },
  // The picture shines through; the scrim keeps the texts legible.
  profile: { backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  intro: { backgroundColor: 'rgba(63, 63, 63, 0.6)' },
  lowContent: { gap: 8, paddingBottom: 10 },
  lowBubbles: { gap: 6 },
  lowProfile: { gap: 4, paddingVertical: 10, paddingHorizontal: 12 },
  lowIntro: { paddingVertical: 8, paddingHorizontal: 12 },
  actions: { width: 60, alignItems: 'center', gap: 12, paddingBottom: 4 },
  start: { marginHorizontal: 16 },
});
