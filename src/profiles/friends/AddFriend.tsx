/*
 * Draws a row that opens a small popup just above itself, with one choice for finding characters
 * and one for creating one. Pressing the row measures where it stands, places the popup by that
 * and only then shows it. Both choices hide the popup before they navigate.
 */
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { resetRouter } from '@/core/navigation/resetRouter';
import { SCREENS } from '@/core/navigation/screens';
import { isLandingToSearchAbt } from '@/core/sync/AppApi';
import { useKnownAbts } from '@/core/sync/syncQueries';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcPlusOutline24 } from '@/design/icons/plus';
import { DrawerBox } from '@/design/modals/DrawerBox';
import { useModalV2 } from '@/design/modals/useModalV2';
import { Typography } from '@/design/Typography';

/** The last row of a short list of friends: where to find more. */
export function AddFriend() {
  // Picks both the logged event and the destination in discover, so the two agree.
  const isSearchFirst = isLandingToSearchAbt(useKnownAbts());
  const window = useWindowDimensions();
  // Its View sets collapsable to false, because Android may otherwise flatten a view that only
  // does layout and leave nothing to measure.
  const row = useRef<View>(null);
  const [bottom, setBottom] = useState(0);
  const popup = useModalV2({ childrenStyle: [styles.popup, { bottom }] });

  function open() {
    // Measured on each press, since the row may have scrolled. The result comes in a callback, so
    // the popup is shown from there, once its place is known. In a window 800 high with the row's
    // top at 600, bottom becomes 800 - 600 + 4 = 204, which puts the popup's lower edge 4 above
    // the row.
    row.current?.measureInWindow((_x, y) => {
      setBottom(window.height - y + 4);
      popup.setIsModal(true);
    });
  }
  function discover() {
    popup.setIsModal(false);
    StatisticsFactory.getInstance().logEvent({
      event: isSearchFirst ? STATISTICS_EVENTS.VIEW_SEARCH : STATISTICS_EVENTS.VIEW_EXPLORE,
      properties: { entryPoint: 'friends' },
    });
    // Finding friends resets the router to the chosen screen, while creating a character pushes a
    // screen on top of this one.
    resetRouter(isSearchFirst ? SCREENS.SEARCH_TAB : SCREENS.EXPLORE);
  }
  function create() {
    popup.setIsModal(false);
    router.push(SCREENS.CREATE_CHARACTER);
  }

  return (
    <View ref={row} collapsable={false}>
      <Touchable onPress={open} style={styles.row}>
        <View style={styles.plus}>
          <IcPlusOutline24 size={20} />
        </View>
        <Typography variant="body1">Add Friend</Typography>
      </Touchable>
      {popup.renderModal({
        children: (
          <DrawerBox
            labelList={[
              { label: 'Discover Friends', onPress: discover },
              { label: 'Create Character', onPress: create },
            ]}
          />
        ),
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  plus: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.white[10],
  },
  popup: { position: 'absolute', start: 16, width: 250 },
});
