/*
 * Asks for an opinion in up to two steps within one component: first the thumbs, then, after a
 * thumb down, a form for text. Apart from logging the view it sends nothing itself; the answers go
 * out through the callbacks in the props. `isUnhappy` picks the step, and `isSent` disables the
 * buttons of either step once a final answer is given.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { TextBox } from '@/design/controls/TextBox';
import { Touchable } from '@/design/controls/Touchable';
import { IcThumbDownOutline24, IcThumbUpOutline24 } from '@/design/icons/thumb';
import { Typography } from '@/design/Typography';
import { PopularCharacters } from '@/discovery/PopularCharacters';

/**
 * A thumb up calls `handleLike` alone. A thumb down calls `handleDoNotLike` at once, and
 * `handleSubmit` follows only if the form is sent, so the dislike must count without it.
 */
interface InAppReviewProps {
  handleLike: () => void;
  handleDoNotLike: () => void;
  /**
   * Gets the text as typed, untrimmed and possibly empty.
   */
  handleSubmit: (content: string) => void;
}

/** Asks whether people enjoy the app, and those who don't, how it could do better. */
export function InAppReview({ handleLike, handleDoNotLike, handleSubmit }: InAppReviewProps) {
  const { t } = useTranslation();
  // Goes one way: nothing here leads from the form back to the thumbs.
  const [isUnhappy, setUnhappy] = useState(false);
  const [text, setText] = useState('');
  /** Each answer is given once; the sheet closes when it has arrived. */
  const [isSent, setSent] = useState(false);

  // Logged once per mount. Moving on to the form does not log again, because both steps belong to
  // the same mounted component.
  useEffect(() => {
    StatisticsFactory.getInstance().logEvent({ event: STATISTICS_EVENTS.VIEW_APP_REVIEW });
  }, []);

  // The hooks stand above this early return, since React needs them in the same order at each
  // render.
  if (isUnhappy) {
    return (
      <View style={styles.sheet}>
        <Typography variant="heading2" role="heading">
          {t('review.howCanWeDoBetter')}
        </Typography>
        <TextBox
          value={text}
          onChangeText={setText}
          placeholder={t('review.letUsKnow')}
          aria-label={t('review.howCanWeDoBetter')}
        />
        <Radius20Button
          disabled={isSent}
          onPress={() => {
            // Set ahead of the callback, so the button is disabled at the next render whatever the
            // callback does.
            setSent(true);
            handleSubmit(text);
          }}
        >
          {t('common.submit')}
        </Radius20Button>
      </View>
    );
  }

  return (
    <View style={styles.sheet}>
      <PopularCharacters />
      <Typography variant="heading2" align="center" role="heading">
        {t('review.enjoyingExperience')}
      </Typography>
      <View style={styles.thumbs}>
        <Touchable
          testID="review-dislike"
          accessibilityLabel="👎"
          disabled={isSent}
          style={styles.thumb}
          onPress={() => {
            // `isSent` stays false here, because the same flag would disable the submit button of
            // the form that comes next.
            handleDoNotLike();
            setUnhappy(true);
          }}
        >
          <IcThumbDownOutline24 size={28} />
        </Touchable>
        <Touchable
          testID="review-like"
          accessibilityLabel="👍"
          disabled={isSent}
          style={styles.thumb}
          onPress={() => {
            // Disables both thumbs, so a like cannot be followed by a dislike.
            setSent(true);
            handleLike();
          }}
        >
          <IcThumbUpOutline24 size={28} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingTop: 8, paddingHorizontal: 16 },
  thumbs: { flexDirection: 'row', justifyContent: 'center', gap: 24, marginVertical: 8 },
  thumb: { padding: 18, borderRadius: 32, backgroundColor: colors.white[10] },
});
