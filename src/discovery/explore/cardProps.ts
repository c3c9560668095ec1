import type { Size } from '@/design/frames/useMeasuredSize';

import type { CardActionsProps } from './CardActions';
import type { FeedEntry } from './feed';

/** What both kinds of cards are given. */
export interface CardProps extends CardActionsProps {
  item: FeedEntry;
  size: Size;
  /** This is the card that the user looks at. */
  isRender: boolean;
  onPressSend: () => void;
}
