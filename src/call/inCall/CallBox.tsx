/*
 * Draws a titled box with a row of buttons for use during a call; the row can also be used alone.
 * Neither part keeps state: what a press does is left to the button's own onPress, and closing the
 * box is up to its owner.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Typography } from '@/design/Typography';

interface CallBoxProps {
  title: string;
  text: string;
  /**
   * Labels serve as React keys, so two buttons in one list must not share one.
   */
  buttons: { label: string; isPlain?: boolean; onPress: () => void }[];
}

/** A question or a notice in the middle of a call. */
export function CallBox({ title, text, buttons }: CallBoxProps) {
  // Read through the hook so that the box follows a rotation. A window 390 wide gives a box of
  // 358, which leaves 16 on either side when centred.
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.box, { width: width - 32 }]}>
      <Typography variant="heading3" role="heading" align="center">
        {title}
      </Typography>
      <Typography variant="caption" align="center" color={colors.white[60]}>
        {text}
      </Typography>
      <CallButtons buttons={buttons} />
    </View>
  );
}

/** Side by side; a plain one is white. */
export function CallButtons({ buttons }: Pick<CallBoxProps, 'buttons'>) {
  return (
    <View style={styles.buttons}>
      {buttons.map(({ label, isPlain = false, onPress }) => (
        <Radius20Button
          key={label}
          backgroundColor={isPlain ? colors.white[100] : colors.primary.pink}
          textColor={isPlain ? colors.black[100] : undefined}
          textVariant="button2"
          onPress={onPress}
          style={styles.button}
        >
          {label}
        </Radius20Button>
      ))}
    </View>
  );
}

/**
 * With flex: 1 the buttons are equally wide whatever their labels: two in a box of 358 get (358 -
 * 2 * 24 - 8) / 2 = 151 each.
 */
const styles = StyleSheet.create({
  box: { gap: 12, padding: 24, borderRadius: 20, backgroundColor: colors.gray[6] },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 8, marginTop: 8 },
  button: { flex: 1, minHeight: 44, paddingHorizontal: 8 },
});
