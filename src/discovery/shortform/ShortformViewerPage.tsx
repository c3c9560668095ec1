/*
 * Opens the viewer for the route's chatId, keyed by it so that another chat starts with fresh
 * state.
 */
import { useLocalSearchParams } from 'expo-router';

import { ShortformViewerTemplate } from './ShortformViewerTemplate';

export function ShortformViewerPage() {
  const { chatId = '', from } = useLocalSearchParams<{ chatId?: string; from?: string }>();
  return <ShortformViewerTemplate key={chatId} chatId={chatId} from={from} />;
}
