import type { StyleProp, ViewStyle } from 'react-native';

import type { Chat } from '@/chat/chatRecords';
import type { Screen } from '@/core/navigation/screens';

export interface SearchItemProps {
  data: Chat;
  /** Its place in the list, for analytics. */
  index: number;
  /** Where the card is. The user's own page leaves out the creator. */
  screen: Screen;
  /** The card is on screen: only then do its videos play and its pictures turn. */
  isViewable?: boolean;
  /** Marks the chat as private whatever its record says. */
  showPrivate?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Hears the laid-out width of the first card. */
  setWidth?: (width: number) => void;
  /** With it the card has a button for more. */
  setIsModal?: (chat: Chat) => void;
  /** Takes a press on the card instead of the chat's page. */
  propsHandlePress?: (chat: Chat) => void;
}
