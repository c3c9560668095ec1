/*
 * Sets the generate template and its back header in the page frame, and the whole frame in
 * KeyboardView, so that the header, the text field and the bottom bar share one keyboard-aware
 * area.
 */
import { colors } from '@/design/colors';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { KeyboardView } from '@/design/frames/KeyboardView';

import { CharacterGenerateTemplate } from './CharacterGenerateTemplate';

export function CharacterGeneratePage() {
  return (
    <KeyboardView>
      <DefaultTemplate bottomEdgeColor={colors.black[100]}>
        <BackButtonHeader />
        <CharacterGenerateTemplate />
      </DefaultTemplate>
    </KeyboardView>
  );
}
