/*
 * Serves the story edit screen through `later` instead of importing it directly.
 */
import { later } from '@/shell/later';

export default later((pages) => pages.StoryEditPage);
