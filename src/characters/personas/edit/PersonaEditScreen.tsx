/*
 * Frames the persona form as a screen that makes room for the keyboard, and hands it the persona
 * id from the route.
 */
import { useLocalSearchParams } from 'expo-router';

import { colors } from '@/design/colors';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { KeyboardView } from '@/design/frames/KeyboardView';

import { PersonaEditTemplate } from './PersonaEditTemplate';

export function PersonaEditScreen() {
  // A route without `personaId` leads to an empty form for a new persona.
  const { personaId } = useLocalSearchParams<{ personaId?: string }>();
  return (
    <KeyboardView>
      <DefaultTemplate bottomEdgeColor={colors.black[100]}>
        <PersonaEditTemplate personaId={personaId} />
      </DefaultTemplate>
    </KeyboardView>
  );
}
