/*
 * Reads a session through a cached query and creates or ends one through two mutations, all bound
 * to one conversation.
 */
import { useMutation, useQuery } from '@tanstack/react-query';

import { queryClient } from '@/core/network/queryClient';

import { MidnightCallApi } from './MidnightCallApi';

const sessionKey = (conversationId: string, sessionId: string) => [
  'midnight-call-session',
  conversationId,
  sessionId,
];

interface SessionOptions {
  conversationId: string;
  /** None until one has been made. */
  sessionId?: string;
}

/** What the server knows of a call; all who hold it share one record. */
export function useMidnightCallSession({ conversationId, sessionId = '' }: SessionOptions) {
  // Without an id the query is disabled and nothing is fetched. A manual refetch ignores enabled,
  // so refetchSession needs an id to be there first.
  const { data: session, refetch: refetchSession } = useQuery({
    queryKey: sessionKey(conversationId, sessionId),
    queryFn: () => MidnightCallApi.getSession(conversationId, sessionId),
    enabled: sessionId !== '',
  });
  const { mutateAsync: createSession } = useMutation({
    mutationKey: ['midnight-call-create', conversationId],
    mutationFn: (body: { time_zone: string }) =>
      MidnightCallApi.createSession(conversationId, body),
    // Stores the answer under its new id, so the query already has the session when the caller
    // passes that id in.
    onSuccess: (made) => queryClient.setQueryData(sessionKey(conversationId, made.id), made),
  });
  // Ending leaves the cached record as it was; whoever needs the new status has to refetch.
  const { mutateAsync: endSession } = useMutation({
    mutationKey: ['midnight-call-end', conversationId],
    mutationFn: (id: string) => MidnightCallApi.endSession(conversationId, id),
  });
  return { session, refetchSession, createSession, endSession };
}
