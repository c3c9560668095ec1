/*
 * Shows the explore template as a page, without adding anything.
 */
import { ExploreTemplate } from './ExploreTemplate';

export function ExplorePage() {
  return <ExploreTemplate />;
}
