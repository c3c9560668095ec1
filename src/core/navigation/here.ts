import { useNavigationContainerRef } from 'expo-router';
import { useLayoutEffect } from 'react';

import { currentSession } from '@/core/auth/session';
import { isShallowEqual } from '@/core/isShallowEqual';

import type { Screen } from './screens';

interface Routes {
  routes: readonly { key?: string; state?: Routes }[];
}

interface Route {
  key: string;
  name: string;
  params?: object;
}

let navigation: ReturnType<typeof useNavigationContainerRef> | undefined;

/** For the root layout: lets `markHere` see the screens. */
export function useMarkedScreens(): void {
  const ref = useNavigationContainerRef();
  useLayoutEffect(() => {
    navigation = ref;
  }, [ref]);
}

const routeInFront = (): Route | undefined =>
  navigation?.isReady() ? navigation.getCurrentRoute() : undefined;

/** Whether the user looks at this screen now, opened with these parameters among others. */
export function isInFront(screen: Screen, params: Record<string, string>): boolean {
  const route = routeInFront();
  const opened = (route?.params ?? {}) as Record<string, unknown>;
  return (
    route?.name === screen &&
    Object.entries(params).every(([name, value]) => opened[name] === value)
  );
}

const isOpen = (key: string, { routes }: Routes): boolean =>
  routes.some((route) => route.key === key || (route.state && isOpen(key, route.state)));

/** Lets the move before it end first, so that a browser's history holds both. */
export function afterMove(next: () => void): void {
  const screens = navigation?.current;
  if (!screens) return next();
  const stop = screens.addListener('state', () => {
    stop();
    setTimeout(next);
  });
}

/**
 * Remembers the user and the screen in front. An answer may change records whenever it comes; what
 * it does to the user goes through the mark that was made before the request:
 *
 *   const here = markHere();
 *   const world = await createWorld();
 *   here.ifStill(() => router.push(…));
 *
 * It works in any function, also in a sheet's: a sheet belongs to the screen below it. A screen is
 * its route with its parameters, so another conversation's room is another screen.
 */
export function markHere() {
  const session = currentSession();
  const marked = routeInFront();
  const isSameUser = () => session === currentSession();

  function isStill(): boolean {
    const route = routeInFront();
    if (!isSameUser() || route?.key !== marked?.key) return false;
    return isShallowEqual(route?.params ?? {}, marked?.params ?? {});
  }

  return {
    /** Now, or not at all: for opening the next screen, or a sheet. */
    ifStill(move: () => void): void {
      if (isStill()) move();
    },
    /** Now, or once the screen is in front again: for leaving a screen that is over. */
    whenBack(move: () => void): void {
      if (isStill()) return move();
      const screens = navigation?.current;
      if (!marked || !screens || !isSameUser()) return;
      const stop = screens.addListener('state', () => {
        const isBack = isStill();
        if (isBack || !isSameUser() || !isOpen(marked.key, screens.getRootState())) stop();
        if (isBack) move();
      });
    },
    /** Wherever the user is by now: for ending the session. */
    ifSameUser(act: () => void): void {
      if (isSameUser()) act();
    },
  };
}
