import { useEffect, useEffectEvent } from 'react';

import { Emitter } from '@/emitter';

/** What happens in an open room, for whichever of its parts wants to know. */
interface RoomEvents {
  /** A message of the user is on its way. */
  sent: [];
  /** A message has to wait, because the reply before it has failed. */
  refused: [];
  /** The user asks for another version of the newest reply. */
  regenerate: [];
  /** The user holds a message down. */
  held: [messageId: string];
  /** The two have come closer: this card says so. */
  levelUp: [cardId: string];
}

const events = new Emitter<Record<string, unknown[]>>();

export function tellRoom<Name extends keyof RoomEvents>(
  conversationId: string,
  name: Name,
  ...payload: RoomEvents[Name]
): void {
  events.emit(`${name} ${conversationId}`, ...payload);
}

export function useRoomEvent<Name extends keyof RoomEvents>(
  conversationId: string,
  name: Name,
  listener: (...payload: RoomEvents[Name]) => void,
): void {
  const notify = useEffectEvent(listener);
  useEffect(
    () =>
      events.on(`${name} ${conversationId}`, (...payload) =>
        notify(...(payload as RoomEvents[Name])),
      ),
    [conversationId, name],
  );
}
