/*
 * Runs the form hook against mocked persona and balance calls, to check what is bought, filled and
 * offered. The tests share one query client and one `offer` mock, which are emptied between tests.
 * `openForm` gets a form ready to save, and the function it returns saves once and tells the price
 * that holds afterwards.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/core/network/queryClient';
import { onOpenShopNavigator } from '@/wallet/upsell/shopNavigator';
import { PointApi } from '@/wallet/PointApi';

import { PersonaApi } from '../PersonaApi';
import type { Persona } from '../personaRecords';
import { usePersonaForm } from './usePersonaForm';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const robin = { id: 'robin', name: 'Robin', is_default: true, order: 0 } as Persona;
const nurse = { id: 'nurse', name: 'Nurse', description: 'Nights.', order: 1 } as Persona;
const buy = jest.spyOn(PersonaApi, 'purchaseSlot');
const fill = jest.spyOn(PersonaApi, 'updatePersonas');
const balance = jest.spyOn(PointApi, 'getPoints');
const offer = jest.fn();
onOpenShopNavigator(offer);

// Clearing the mocks forgets their calls but not the answers set for them, so the usual answers
// are set again here for tests that changed them.
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockReturnValue();
  jest.spyOn(PersonaApi, 'getPersonas').mockResolvedValue([robin, nurse]);
  buy.mockResolvedValue({ id: 'slot' } as Persona);
  fill.mockResolvedValue(nurse);
});
// The query client outlives a test; without this, a balance or list cached by one test could
// answer the next.
afterEach(() => queryClient.clear());

/**
 * The price stays undefined until the personas have loaded, so waiting for it ensures that `save`
 * starts from a form that is ready. The returned function reads `result.current` on each call and
 * so works with the state left by the save before.
 */
async function openForm(keps: number, persona?: Persona) {
  balance.mockResolvedValue({ item: { current_amount: keps } });
  const { result } = renderHook(() => usePersonaForm(persona), { wrapper });
  await waitFor(() => expect(result.current.price).toBeDefined());
  act(() => result.current.change({ name: 'Diver', description: 'Deep.' }));
  return async () => {
    act(() => result.current.save());
    await waitFor(() => expect(result.current.isSaving).toBe(false));
    return result.current.price;
  };
}

// The first save buys "slot" and then fails to fill it, after which the price is 0. The second
// runs with a balance of 0, gets past the payment check because of that price, and fills the same
// id. One purchase and two fills of "slot" are expected.
test('a slot that was paid for is filled by the next try, not bought again', async () => {
  const save = await openForm(2953);
  fill.mockRejectedValueOnce(new Error('Network Error'));
  expect(await save()).toBe(0);
  balance.mockResolvedValue({ item: { current_amount: 0 } });
  await save();
  expect(buy).toHaveBeenCalledTimes(1);
  expect(fill.mock.calls.map(([id]) => id)).toEqual(['slot', 'slot']);
  expect(offer).not.toHaveBeenCalled();
});

// 2952 is one less than the balance that suffices for a slot in the test above. In both rows the
// check fails before anything is bought or written, so both call lists stay empty.
test.each([
  ['a slot', 2952, undefined],
  ['a change', 0, nurse],
])('whoever cannot pay for %s is offered keps', async (_, keps, persona) => {
  const save = await openForm(keps, persona);
  await save();
  expect(offer).toHaveBeenCalledTimes(1);
  expect([buy.mock.calls, fill.mock.calls]).toEqual([[], []]);
});
