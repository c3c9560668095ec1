/*
 * Matches the route's terms parameter against the known documents; an unknown or absent value
 * reaches the template as undefined.
 */
import { useLocalSearchParams, useSegments } from 'expo-router';

import { SCREENS } from '@/core/navigation/screens';
import { Terms } from '@/core/navigation/terms';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { TermsTemplate } from './TermsTemplate';

export function TermsPage() {
  const { terms } = useLocalSearchParams<{ terms?: string }>();
  // The first segment names the part of the app the page was opened in, and decides about the
  // bottom edge.
  const isSignedIn = useSegments()[0] === SCREENS.MAIN;
  return (
    <DefaultTemplate showBottomEdge={isSignedIn}>
      <TermsTemplate terms={Object.values(Terms).find((each) => each === terms)} />
    </DefaultTemplate>
  );
}
