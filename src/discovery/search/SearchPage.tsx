/*
 * Puts the search into the common page frame, without its bottom edge.
 */
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { SearchTemplate } from './SearchTemplate';

export function SearchPage() {
  return (
    <DefaultTemplate showBottomEdge={false}>
      <SearchTemplate />
    </DefaultTemplate>
  );
}
