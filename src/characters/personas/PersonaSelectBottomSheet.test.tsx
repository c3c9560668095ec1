/*
 * Walks through the persona sheet as a user would: the default is preselected, a press changes the
 * choice, a newly added persona takes it over, and Continue enters the chat with it. The list
 * comes from a stubbed API and later straight from the query cache.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { router } from 'expo-router';

import { queryClient } from '@/core/network/queryClient';

import { PersonaApi } from './PersonaApi';
import { personaKeys } from './personaQueries';
import type { Persona } from './personaRecords';
import { PersonaSelectBottomSheet } from './PersonaSelectBottomSheet';

const enter = jest.spyOn(router, 'navigate').mockImplementation();
/**
 * The id equals the name, so a name can be expected where the sheet hands on an id.
 */
const persona = (name: string, fields: Partial<Persona> = {}) =>
  ({ id: name, name, description: '', gender: 'none', order: 1, ...fields }) as Persona;
const robin = persona('Robin', { is_default: true, order: 0 });
const selected = () => screen.getByRole('radio', { checked: true });

beforeEach(() =>
  jest.spyOn(PersonaApi, 'getPersonas').mockResolvedValue([persona('Nurse'), robin]),
);
afterEach(() => queryClient.clear());

test('the default persona is chosen until the user picks or adds another', async () => {
  const close = jest.fn();
  render(
    <QueryClientProvider client={queryClient}>
      <PersonaSelectBottomSheet
        chatId="maren"
        chatDefaultPerson={persona('Stowaway')}
        onClose={close}
      />
    </QueryClientProvider>,
  );
  // The chat's own persona leads the list without being selected; the default, Robin, is.
  const [first] = await screen.findAllByRole('radio');
  expect(first).toHaveTextContent(/^Stowaway/);
  expect(selected()).toHaveTextContent(/^Robin/);

  fireEvent.press(screen.getByText('Nurse'));
  expect(selected()).toHaveTextContent(/^Nurse/);

  // Writing a longer list to the cache stands for a persona added on another screen. The choice
  // moves from Nurse to Diver without a press.
  const longer = [persona('Nurse'), robin, persona('Diver')];
  queryClient.setQueryData(personaKeys.all, longer);
  await screen.findByText('Diver');
  expect(selected()).toHaveTextContent(/^Diver/);

  fireEvent.press(screen.getByText('Continue'));
  expect(enter).toHaveBeenCalledWith(
    expect.objectContaining({ params: expect.objectContaining({ personaId: 'Diver' }) }),
  );
  expect(close).toHaveBeenCalled();
});
