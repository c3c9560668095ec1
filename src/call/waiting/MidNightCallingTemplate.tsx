/*
 * Asks for the microphone as soon as the screen mounts, then either gives way to the call after a
 * short ring or shows an alert and goes back. The partner's picture and the view log wait for the
 * conversation query, but this path doesn't.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect } from 'react';

import { CallPartner } from '@/call/CallPartner';
import { MidNightCallUtil } from '@/call/MidNightCallUtil';
import { useCallViewLog } from '@/call/useCallViewLog';
import { useGetConversation } from '@/chat/conversationQueries';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { markHere } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';

const RING_TIME = 1000;

/** Rings while it makes sure of the microphone, and gives way to the call. */
export function MidNightCallingTemplate() {
  const { conversationId = '' } = useLocalSearchParams<{ conversationId?: string }>();
  const chat = useGetConversation(conversationId).data?.chat;
  useCallViewLog(STATISTICS_EVENTS.VIEW_MIDNIGHT_CALL_CALLING, chat);

  useEffect(() => {
    const here = markHere();
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOpen = true;

    function routeToInCall() {
      const next = { pathname: SCREENS.MIDNIGHT_IN_CALL, params: { conversationId } };
      // With replace the calling screen leaves the history, so going back from the call doesn't
      // ring again.
      here.whenBack(() => router.replace(next));
    }

    async function checkPermission() {
      const isAllowed = await MidNightCallUtil.checkAndRequestAudioPermissions();
      // The screen may have closed during the wait. Without this check a timer would start after
      // the cleanup, with nothing left to clear it.
      if (!isOpen) return;
      if (isAllowed) {
        // The second counts from the granted permission, not from the mount.
        timer = setTimeout(routeToInCall, RING_TIME);
        return;
      }
      await MidNightCallUtil.showPermissionDeniedAlert();
      here.whenBack(() => router.back());
    }

    void checkPermission();
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, [conversationId]);

  return <CallPartner chat={chat} profiles={chat?.media.profiles} />;
}
