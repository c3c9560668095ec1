/*
 * Second step of the survey: lists the tags by group, ordered with the help of the genres from the
 * step before, and goes on to the login screen. All groups share one selection, held here and
 * passed down to each `OnboardingTags`. The header scrolls with the list, while the button floats
 * above it.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { Skeleton } from '@/design/images/Skeleton';

import { OnboardingTags } from './OnboardingTags';
import { genreFirst } from './genreFirst';
import { TitleSection } from './TitleSection';
import { type PreferenceTag, useUserPreferences } from './useUserPreferences';

export function OnboardingTagsTemplate() {
  const { t } = useTranslation();
  // The comma-joined text from the genre step; it is undefined when the screen is opened without
  // it.
  const { genre } = useLocalSearchParams<{ genre?: string }>();
  // The empty default makes the list show its placeholders until the groups arrive.
  const { data: groups = [] } = useUserPreferences();
  const [chosen, setChosen] = useState<PreferenceTag[]>([]);

  // The chosen tags go into this event only; the login screen gets no parameters.
  function goOn() {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_SECOND_PREFERENCE_SURVEY,
      properties: {
        characters: chosen.map(({ id, title, main_tag }) => ({ id, name: title, tags: main_tag })),
      },
    });
    router.push(SCREENS.LOGIN);
  }

  // `extraData` tells the list that its rows depend on the selection too, which isn't part of
  // `data`.
  return (
    <View style={styles.screen}>
      <FlatList
        data={genreFirst(groups, genre)}
        keyExtractor={({ id }) => id}
        extraData={chosen}
        ListHeaderComponent={
          <>
            <BackButtonHeader />
            <TitleSection
              title={t('onboarding.setFavoriteTags')}
              subTitle={t('onboarding.selectTagsToChat')}
            />
          </>
        }
        ListEmptyComponent={<Placeholders />}
        renderItem={({ item }) => (
          <OnboardingTags data={item} selected={chosen} setSelected={setChosen} />
        )}
        contentContainerStyle={styles.list}
      />
      <Radius20Button style={styles.next} onPress={goOn}>
        {t('common.next')}
      </Radius20Button>
    </View>
  );
}

/**
 * Five squares wrap into rows of two, two and one. On a screen 390 wide the row has 358, and two
 * squares of about 172 with a gap of 12 need about 356.
 */
function Placeholders() {
  return (
    <View style={styles.grid}>
      {Array.from({ length: 5 }, (_, index) => (
        <Skeleton key={index} borderRadius={20} style={styles.square} />
      ))}
    </View>
  );
}

/**
 * The button is taken out of the layout, so the list's bottom padding of 100 lets the last cards
 * scroll clear of it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { paddingBottom: 100 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 16 },
  square: { width: '48%', aspectRatio: 1 },
  next: { position: 'absolute', start: 16, end: 16, bottom: 16 },
});
