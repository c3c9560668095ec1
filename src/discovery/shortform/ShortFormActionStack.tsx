/*
 * Stacks the subtitle switch, if the clip has subtitles, above the usual card actions at the
 * card's end edge. The subtitle state belongs to the caller: the switch only displays subtitleOn
 * and reports presses.
 */
import { StyleSheet, View } from 'react-native';

import { IcCaptionFill24, IcCaptionOutline24 } from '@/design/icons/caption';
import { CardAction } from '@/discovery/explore/CardAction';
import { CardActions, type CardActionsProps } from '@/discovery/explore/CardActions';

interface ShortFormActionStackProps extends CardActionsProps {
  hasSubtitle: boolean;
  subtitleOn: boolean;
  onPressCc: () => void;
  /** What lies below the card, such as the system's bar. */
  bottomOffset?: number;
}

export function ShortFormActionStack({
  hasSubtitle,
  subtitleOn,
  onPressCc,
  bottomOffset = 0,
  ...actions
}: ShortFormActionStackProps) {
  // The stack floats 66 above the card's foot plus the offset: an offset of 48 puts it at 114.
  // Gaps between the actions let touches through.
  return (
    <View style={[styles.stack, { bottom: 66 + bottomOffset }]} pointerEvents="box-none">
      {hasSubtitle && (
        <CardAction
          icon={subtitleOn ? <IcCaptionFill24 /> : <IcCaptionOutline24 />}
          name="CC"
          isOn={subtitleOn}
          onPress={onPressCc}
          label={subtitleOn ? 'ON' : 'OFF'}
          labelVariant="smallCaption"
        />
      )}
      <CardActions {...actions} />
    </View>
  );
}

/**
 * ChatInfoOverlay keeps the same 60 free for this column.
 */
const styles = StyleSheet.create({
  stack: { position: 'absolute', end: 0, width: 60, alignItems: 'center', gap: 12 },
});
