/*
 * Gives the done screen its frame, with a black bottom edge below the button bar.
 */
import { colors } from '@/design/colors';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { CreateCharacterDoneScreen } from './CreateCharacterDoneScreen';

export function CreateCharacterDonePage() {
  return (
    <DefaultTemplate bottomEdgeColor={colors.black[100]}>
      <CreateCharacterDoneScreen />
    </DefaultTemplate>
  );
}
