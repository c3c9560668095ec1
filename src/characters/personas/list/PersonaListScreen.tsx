/*
 * Reads the route parameters and passes them to the persona list under a header with a back
 * button.
 */
import { useLocalSearchParams } from 'expo-router';

import type { Screen } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { PersonaListTemplate } from './PersonaListTemplate';

export function PersonaListScreen() {
  // The type argument informs the compiler and checks nothing at run time, so whoever opens this
  // route must pass a real `Screen`.
  const { personaId, chatId, entryPoint } = useLocalSearchParams<{
    personaId?: string;
    chatId?: string;
    entryPoint?: Screen;
  }>();
  return (
    <DefaultTemplate bottomEdgeColor={colors.black[100]}>
      <BackButtonHeader />
      <PersonaListTemplate initialPersonaId={personaId} chatId={chatId} entryPoint={entryPoint} />
    </DefaultTemplate>
  );
}
