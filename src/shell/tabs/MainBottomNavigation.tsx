/*
 * Builds the tab bar and the frame around the main screens. The bar follows loaded data: an unread
 * message changes the chat icon, and a test group hides the explore tab. One ref is shared through
 * TouchedContext: a touch within the tabs sets it, and Index reads it to decide whether it may
 * still move the user to another tab. The 'new' tab leads nowhere; pressing it opens a sheet that
 * is drawn beside the tabs.
 */
import { Tabs, useIsFocused } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { type ComponentType, type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS, type StatisticsEventName } from '@/core/analytics/statisticsEvents';
import { useAuthMe } from '@/core/auth/authQueries';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { isLandingToSearchAbt } from '@/core/sync/AppApi';
import { useAppSyncStatus } from '@/core/sync/syncQueries';
import { colors } from '@/design/colors';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { ReachableView } from '@/design/frames/ReachableView';
import { IcAccountOutline24, IcProfileSelectedFill24 } from '@/design/icons/account';
import {
  IcChatNotiOutline24,
  IcConnectionFill24,
  IcConnectionOutline24,
} from '@/design/icons/connection';
import { IcFindFill24, IcFindOutline24 } from '@/design/icons/find';
import { IcNewOutline24 } from '@/design/icons/new';
import { IcSearchOutline24, IcSearchSelected24 } from '@/design/icons/search';
import { BottomTabHeight } from '@/design/layout';
import { seedCreatorFollowStore } from '@/profiles/creators/creatorFollowStore';
import { UserApi } from '@/profiles/UserApi';
import { DailyCheckProvider } from '@/wallet/daily/DailyCheckProvider';

import { useBackhandler } from '../useBackhandler';
import { TouchedContext } from './Index';
import { useNewChat } from './useNewChat';

/**
 * React Navigation draws a thin line on top of the bar by default, which the zero width takes
 * away. The bar's items use the same BottomTabHeight further down, so change the height there and
 * not in one place alone.
 */
export const tabBarStyle = {
  height: BottomTabHeight,
  backgroundColor: colors.gray[100],
  borderTopWidth: 0,
};

/**
 * The colour is optional because the icon of the selected tab is drawn without one and falls back
 * on its own.
 */
type TabIcon = ComponentType<{ color?: string }>;

/**
 * Gathers the options that the visible tabs have in common. The label isn't drawn, as
 * tabBarShowLabel is off, so it serves screen readers; the testID ends up on the button and not on
 * the screen.
 */
function tabOptions(options: {
  testID: string;
  label: string;
  SelectedIcon: TabIcon;
  Icon: TabIcon;
}) {
  const { testID, label, SelectedIcon, Icon } = options;
  return {
    tabBarButtonTestID: testID,
    tabBarAccessibilityLabel: label,
    // The navigator calls this with the tab's current state, so the icon changes without any state
    // kept here.
    tabBarIcon: ({ focused }: { focused: boolean }) =>
      focused ? <SelectedIcon /> : <Icon color={colors.white[60]} />,
  };
}

/**
 * Makes the listeners for one tab. tabPress also fires for the tab already in front, so the events
 * count presses, not changes of screen. The default isn't prevented, so the navigator still
 * switches tabs.
 */
const logTabPress = (event: StatisticsEventName) => ({
  tabPress: () =>
    StatisticsFactory.getInstance().logEvent({ event, properties: { entryPoint: 'bottom_tab' } }),
});

/** So that every follow button knows from the start whom the user follows. */
async function seedFollowedCreators() {
  try {
    // Asks for a single page: someone who follows 130 creators starts with 100 handles at most in
    // the store. The store is seeded with handles, not ids.
    const { items } = await UserApi.getUserFollowingCreators({ page_size: 100 });
    seedCreatorFollowStore(items.map(({ handle }) => handle));
  } catch {
    // The buttons then follow what the user does.
  }
}

/** The tabs that are not in front stay mounted. */
function Scene({ children }: { children: ReactNode }) {
  // A component of its own, because useIsFocused answers for the screen it is called in. Called in
  // MainBottomNavigation, it would answer for the route that holds all the tabs, and the ones
  // behind would count as reachable too.
  return (
    <ReachableView isReachable={useIsFocused()} style={styles.scene}>
      {children}
    </ReachableView>
  );
}

/** The main screens of a signed-in user, above the bar that leads to them. */
export function MainBottomNavigation() {
  const { t } = useTranslation();
  // Undefined until the user's data is there, which counts as nothing unread, so the plain icon
  // shows meanwhile.
  const hasUnread = useAuthMe().data?.activity_status?.has_unread_conversation_message;
  // When true, the explore tab gets href null, which takes its button off the bar but leaves the
  // route in place, so it can still be navigated to.
  const isExploreHidden = isLandingToSearchAbt(useAppSyncStatus().data?.abts);
  // A ref and not state, so that a touch redraws nothing. The context passes on the same object
  // throughout, and a reader has to look at current at the moment it decides.
  const isTouched = useRef(false);
  const newChat = useNewChat();
  useBackhandler();

  // The void matters: an effect may return only a cleanup function or nothing, and the promise is
  // neither.
  useEffect(() => void seedFollowedCreators(), []);

  // The capture handler asks this outer view before its children, so a touch on a screen or on the
  // bar is noted even if a button then handles it. Returning true would claim the touch for this
  // view, and nothing inside would react to presses.
  function noteTouch(): boolean {
    isTouched.current = true;
    return false; // it goes on to what was touched
  }

  return (
    <DefaultTemplate showTopEdge={false}>
      <StatusBar style="light" animated />
      <DailyCheckProvider>
        <TouchedContext value={isTouched}>
          <View style={styles.scene} onStartShouldSetResponderCapture={noteTouch}>
            <Tabs
              screenOptions={{
                headerShown: false,
                tabBarShowLabel: false,
                tabBarStyle,
                tabBarItemStyle: { height: BottomTabHeight },
                sceneStyle: { backgroundColor: colors.black[100] },
              }}
              screenLayout={({ children }) => <Scene>{children}</Scene>}
            >
              <Tabs.Screen name="index" options={{ href: null }} />
              <Tabs.Screen
                name={SCREENS.CHAT}
                options={tabOptions({
                  testID: 'tab-chat',
                  label: t('chat.title'),
                  SelectedIcon: IcConnectionFill24,
                  Icon: hasUnread ? IcChatNotiOutline24 : IcConnectionOutline24,
                })}
                listeners={logTabPress(STATISTICS_EVENTS.VIEW_CONVERSATIONS)}
              />
              <Tabs.Screen
                name={SCREENS.EXPLORE}
                options={{
                  ...tabOptions({
                    testID: 'tab-explore',
                    label: t('chat.exploreCharacter'),
                    SelectedIcon: IcFindOutline24,
                    Icon: IcFindFill24,
                  }),
                  ...(isExploreHidden && { href: null }),
                }}
                listeners={logTabPress(STATISTICS_EVENTS.VIEW_EXPLORE)}
              />
              <Tabs.Screen
                name="new"
                options={tabOptions({
                  testID: 'tab-new',
                  label: t('character.creator.createChat'),
                  SelectedIcon: IcNewOutline24,
                  Icon: IcNewOutline24,
                })}
                listeners={{
                  // The only tab listener here that cancels the press. Without preventDefault the
                  // navigator would switch to the 'new' route; with it, the current tab stays in
                  // front and the sheet opens over it.
                  tabPress: (event) => {
                    event.preventDefault();
                    newChat.openSheet();
                  },
                }}
              />
              <Tabs.Screen
                name={SCREENS.SEARCH_TAB}
                options={tabOptions({
                  testID: 'tab-search',
                  label: t('common.search'),
                  SelectedIcon: IcSearchSelected24,
                  Icon: IcSearchOutline24,
                })}
                listeners={logTabPress(STATISTICS_EVENTS.VIEW_SEARCH)}
              />
              <Tabs.Screen
                name={SCREENS.MY}
                options={tabOptions({
                  testID: 'tab-my',
                  label: t('more.title'),
                  SelectedIcon: IcProfileSelectedFill24,
                  Icon: IcAccountOutline24,
                })}
                listeners={logTabPress(STATISTICS_EVENTS.VIEW_MORE)}
              />
            </Tabs>
          </View>
          {newChat.sheet}
        </TouchedContext>
      </DailyCheckProvider>
    </DefaultTemplate>
  );
}

/**
 * Used for the view around the tabs and for each Scene. Without it they would be only as high as
 * their content instead of filling the space.
 */
const styles = StyleSheet.create({ scene: { flex: 1 } });
