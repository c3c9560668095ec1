/*
 * Sets the genre step in the common page frame; its state and logging live in the template.
 */
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { OnboardingGenresTemplate } from './OnboardingGenresTemplate';

export function OnboardingGenresPage() {
  return (
    <DefaultTemplate>
      <OnboardingGenresTemplate />
    </DefaultTemplate>
  );
}
