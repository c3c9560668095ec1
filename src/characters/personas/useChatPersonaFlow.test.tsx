/*
 * Runs the persona step of a new chat with the real query client, while the loading of personas
 * and the navigation are replaced by spies. Each case presses once and then looks at two outcomes
 * that exclude each other: the sheet is asked for, or the router is called with the default
 * persona.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import type { ReactNode } from 'react';

import { queryClient } from '@/core/network/queryClient';

import { PersonaApi } from './PersonaApi';
import type { Persona } from './personaRecords';
import { useChatPersonaFlow } from './useChatPersonaFlow';

/**
 * The hook's default method, "push", goes through `router.navigate`, so this is the call to watch;
 * the empty implementation keeps it from navigating.
 */
const enter = jest.spyOn(router, 'navigate').mockImplementation();
const load = jest.spyOn(PersonaApi, 'getPersonas');
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const robin = { id: 'robin', is_default: true, is_empty: false } as Persona;
const slot = { id: 'slot', is_default: false, is_empty: true } as Persona;
const nurse = { id: 'nurse', is_default: false, is_empty: false } as Persona;

afterEach(() => {
  // Forgets the calls but keeps the stub. The query client is shared, so without clearing it the
  // personas of one case would still be cached in the next.
  enter.mockClear();
  queryClient.clear();
});

test.each([
  ['only the default persona', [robin], undefined, false],
  ['an empty slot beside it', [robin, slot], undefined, false],
  ['a persona of their own', [robin, nurse], undefined, true],
  ['a persona that the chat brings', [robin], nurse, true],
  ['no default persona', [nurse], undefined, true],
])('someone with %s is asked only if there is a choice', async (_, personas, chatPersona, asks) => {
  load.mockResolvedValue(personas);
  const flow = renderHook(() => useChatPersonaFlow({ chatId: 'maren', chatPersona }), { wrapper });
  // Until the list has arrived there is no default persona, and the sheet would open in every
  // case.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  act(() => flow.result.current.handlePersonaSelection());
  expect(flow.result.current.showPersonaSelect).toBe(asks);
  expect(enter.mock.calls).toMatchObject(
    asks ? [] : [[{ params: { chatId: 'maren', personaId: 'robin', sync_character: 'false' } }]],
  );
});

test('a tap before the personas are there opens the sheet, which waits for them', () => {
  // A promise that never settles holds the hook in its loading state.
  load.mockReturnValue(new Promise(() => undefined));
  const flow = renderHook(() => useChatPersonaFlow({ chatId: 'maren' }), { wrapper });
  act(() => flow.result.current.handlePersonaSelection());
  expect(flow.result.current.showPersonaSelect).toBe(true);
});
