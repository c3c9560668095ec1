/*
 * Sets the tag step in the common page frame; the template does the rest.
 */
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { OnboardingTagsTemplate } from './OnboardingTagsTemplate';

export function OnboardingTagsPage() {
  return (
    <DefaultTemplate>
      <OnboardingTagsTemplate />
    </DefaultTemplate>
  );
}
