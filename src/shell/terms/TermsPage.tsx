import { useLocalSearchParams } from 'expo-router';

import { Terms } from '@/core/config/terms';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { TermsTemplate } from './TermsTemplate';

export function TermsPage() {
  const { terms } = useLocalSearchParams<{ terms?: string }>();
  return (
    <DefaultTemplate showBottomEdge={false}>
      <TermsTemplate terms={Object.values(Terms).find((each) => each === terms)} />
    </DefaultTemplate>
  );
}
