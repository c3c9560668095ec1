import type { ScrollView } from 'react-native';

export interface PageTurning {
  /**
   * Lets one notch of a mouse wheel, or a short flick, turn a pager by one page. Only a browser
   * needs it, which otherwise goes back to the page it came from. The answer ends it.
   */
  attach(pager: ScrollView, axis: 'x' | 'y'): () => void;
}
