/*
 * Puts the progress bar above the button that leads into a conversation, and pads the foot by the
 * safe area so the button clears the system's bar.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Radius100Button } from '@/design/controls/Radius100Button';

import { ShortformProgressBar } from './ShortformProgressBar';
import type { PlayTimes } from './ShortformStage';

interface ShortformViewerFooterProps extends PlayTimes {
  label: string;
  onPressSend: () => void;
}

/** How far the video is, over the way into a conversation. */
export function ShortformViewerFooter(props: ShortformViewerFooterProps) {
  // What remains in `times` is the current time and the duration, which is just what the bar
  // takes.
  const { label, onPressSend, ...times } = props;
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ paddingBottom: bottom }}>
      <View style={styles.progress}>
        <ShortformProgressBar {...times} />
      </View>
      <Radius100Button textVariant="button1" onPress={onPressSend} style={styles.send}>
        {label}
      </Radius100Button>
    </View>
  );
}

/**
 * The margin of -16 cancels the padding that ShortformStage puts around its footer, so the bar
 * reaches both edges. The bar is positioned absolutely and adds no height, hence the fixed 2.
 */
const styles = StyleSheet.create({
  progress: { height: 2, marginHorizontal: -16 },
  send: { height: 46, marginTop: 12 },
});
