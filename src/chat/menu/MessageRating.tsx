/*
 * Shows four stars for a message and saves the score that is tapped. The choice appears at once
 * from local state, while the requests wait for each other in a promise chain. A score above zero
 * also brings up the button for more feedback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ConversationMessage } from '@/chat/conversationRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { logFailure } from '@/core/network/logFailure';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Touchable } from '@/design/controls/Touchable';
import { IcStarFill24, IcStarOutline24 } from '@/design/icons/star';
import { Typography } from '@/design/Typography';

import { rateMessage } from './changeMessages';

const STARS = [1, 2, 3, 4];

interface MessageRatingProps {
  message: ConversationMessage;
  onPressTellUsMore: () => void;
}

/** Stars for a message. They go out one after the other, so that the last choice stays. */
export function MessageRating({ message, onPressTellUsMore }: MessageRatingProps) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<number>();
  const [lastRequest, setLastRequest] = useState<Promise<void>>();
  // A chosen 0 has to count as a choice, hence `??`: with `||` a cleared rating would show the
  // stored score again.
  const score = chosen ?? message.score;
  const question = t('feedback.howWasThisMessage');

  function rate(value: number) {
    // Tapping the current score clears it: at 3, a tap on 3 sends 0 and a tap on 2 sends 2.
    const next = value === score ? 0 : value;
    setChosen(next);
    // The first tap has no earlier request and goes out directly. Each link ends in a catch, so a
    // failed rating does not block the next one.
    const request = Promise.resolve(lastRequest)
      .then(() => rateMessage(message, next))
      .catch((error: unknown) => {
        logFailure('Rating a message failed', error);
        // Only the choice that failed is withdrawn: if 2 fails after 4 was tapped, 4 stays.
        setChosen((now) => (now === next ? undefined : now)); // what the message had before
      });
    setLastRequest(request);
  }

  return (
    <View style={styles.rating}>
      <Typography variant="body2">{question}</Typography>
      <View style={styles.stars}>
        {STARS.map((value) => {
          const Star = value <= score ? IcStarFill24 : IcStarOutline24;
          return (
            <Touchable
              key={value}
              accessibilityLabel={`${question} ${value}`}
              aria-pressed={value <= score}
              style={styles.star}
              onPress={() => rate(value)}
            >
              <Star size={28} color={value <= score ? colors.primary.pink : colors.white[60]} />
            </Touchable>
          );
        })}
      </View>
      {score > 0 && (
        <Radius100Button backgroundColor={colors.white[10]} onPress={onPressTellUsMore}>
          {t('feedback.tellUsMore')}
        </Radius100Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rating: { alignItems: 'center', gap: 8 },
  stars: { flexDirection: 'row', gap: 4 },
  star: { padding: 8 },
});
