import type { ScrollView } from 'react-native';

export interface PageTurning {
  /**
   * Lets finger, mouse, wheel and arrow keys turn a pager by one page. Only a browser needs it: the
   * phone's own scroll view does so by itself. The answer ends it.
   */
  attach(pager: ScrollView, axis: 'x' | 'y', hand: PagerHand): () => void;
}

/** What the pager is told, and asked, by whoever turns it. */
interface PagerHand {
  /** Somebody takes hold of it, perhaps on its way; answers the page from which to go on. */
  grab(): number;
  /** They let go, and it is on its way to this page. */
  letGo(page: number): void;
  /** Where it is, or is on its way to. */
  aim(): number;
}
