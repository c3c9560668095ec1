/*
 * Frames the character form with keyboard handling and leaves the bottom edge to the form's own
 * button bar.
 */
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { KeyboardView } from '@/design/frames/KeyboardView';

import { CreateCharacterScreen } from './CreateCharacterScreen';

export function CreateCharacter() {
  return (
    <KeyboardView>
      <DefaultTemplate showBottomEdge={false}>
        <CreateCharacterScreen />
      </DefaultTemplate>
    </KeyboardView>
  );
}
