/*
 * First step of the onboarding survey: the user picks any number of genres, including none, and
 * goes on to the tags. The choice lives in local state, goes into an analytics event and travels
 * to the next screen as a route parameter.
 */
import { Image } from 'expo-image';
import { router, useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import fantasy from '@/assets/image/Fantasy.webp';
import romance from '@/assets/image/Romance.webp';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Typography } from '@/design/Typography';

import { ChoiceCard } from './ChoiceCard';
import { TitleSection } from './TitleSection';
import { toggled } from './toggled';

/**
 * `value` is what is stored, logged and passed on; `title` is a translation key, so the language
 * doesn't affect the data.
 */
const GENRES = [
  { value: 'romance', title: 'genres.romance', picture: romance },
  { value: 'fantasy', title: 'genres.fantasy', picture: fantasy },
] as const;

export function OnboardingGenresTemplate() {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<string[]>([]);

  // Logs a view each time the screen gains focus, so coming back from the tags counts again. The
  // `useCallback` is needed: a new function on each render would run the effect each time.
  useFocusEffect(
    useCallback(() => {
      StatisticsFactory.getInstance().logEvent({
        event: STATISTICS_EVENTS.VIEW_FIRST_PREFERENCE_SURVEY,
      });
    }, []),
  );

  function goOn() {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_FIRST_PREFERENCE_SURVEY,
      properties: { genre: chosen },
    });
    // A route parameter is text, so the list is joined: romance and fantasy become
    // "romance,fantasy", and no choice becomes an empty string. `push` leaves this screen in the
    // stack, so the choice is still there on return.
    router.push({ pathname: SCREENS.ONBOARDING_TAGS, params: { genre: chosen.join(',') } });
  }

  return (
    <View style={styles.screen}>
      <TitleSection
        title={t('onboarding.setFavoriteGenres')}
        subTitle={t('onboarding.selectGenresToChat')}
      />
      {GENRES.map(({ value, title, picture }) => (
        <ChoiceCard
          key={value}
          label={t(title)}
          isSelected={chosen.includes(value)}
          onPress={() => setChosen(toggled(chosen, value))}
          style={styles.card}
        >
          <Image source={picture} style={StyleSheet.absoluteFill} />
          <Typography variant="heading2" style={styles.title}>
            {t(title)}
          </Typography>
        </ChoiceCard>
      ))}
      <Radius20Button onPress={goOn}>{t('common.next')}</Radius20Button>
    </View>
  );
}

/**
 * Both cards have `flex: 1` and so share equally the height that the title and the button leave.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  card: { flex: 1 },
  title: { margin: 13 },
});
