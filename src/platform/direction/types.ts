import { type TextStyle, type ViewProps } from 'react-native';

/** The layout direction, fixed for the life of the process. */
export interface Direction {
  isRtl: boolean;
  /** Takes effect at the next start. */
  request(isRtl: boolean): void;
  /**
   * For the view around all others: hands the direction down to them. What comes as a style has to
   * be merged with the view's own, here and below.
   */
  rootProps: ViewProps;
  /** For a view whose content runs left to right in every language. */
  ltrProps: ViewProps;
  /** "left" stands for where a line starts, also right to left. */
  textAlign(align: TextStyle['textAlign']): TextStyle['textAlign'];
}
