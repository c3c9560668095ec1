/*
 * Stacks an optional picture, a heading, an optional description and one or two buttons. It keeps
 * no state and closes nothing: both buttons only call back, so the owner closes the sheet.
 * Colours, text variant and radius of the main button pass through to `Radius20Button`, as
 * undefined where the owner sets none.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Typography } from '@/design/Typography';
import type { TypographyVariant } from '@/design/typographyStyles';

export interface DefaultBottomSheetProps {
  /** Shown first. */
  image?: ReactNode;
  title: string;
  /**
   * A string is set as a caption in `descriptionColor`. Any other node is drawn as it is, so it
   * brings its own text style and upper margin, and `descriptionColor` has no effect on it.
   */
  description?: ReactNode;
  descriptionColor?: string;
  buttonLabel: string;
  /**
   * Held back while `isBusy` disables the main button. The second button stays usable then, so
   * `onClose` can come while the work is still running.
   */
  onSubmit: () => void;
  /** The main button waits. */
  isBusy?: boolean;
  /**
   * Merged after the own style of the main button, so it can replace the upper margin of 16.
   */
  buttonStyle?: StyleProp<ViewStyle>;
  submitBackgroundColor?: string;
  submitTextColor?: string;
  submitTextVariant?: TypographyVariant;
  /** Of the main button. */
  borderRadius?: number;
  /** Brings the second button. */
  onClose?: () => void;
  /**
   * Has no default, so give it together with `onClose`; without `onClose` the second button is not
   * drawn and the label goes unused.
   */
  closeButtonLabel?: string;
  /**
   * Comes after the transparent background, and so can give the second button a fill.
   */
  closeButtonStyle?: StyleProp<ViewStyle>;
  /**
   * Comes last on the body, so an owner can bring back the lower padding, which is 0 here.
   */
  style?: StyleProp<ViewStyle>;
}

/** The usual body of a sheet: a picture, a message and one or two buttons. */
export function DefaultBottomSheet({
  image,
  title,
  description,
  descriptionColor = colors.white[40],
  buttonLabel,
  onSubmit,
  isBusy,
  buttonStyle,
  submitBackgroundColor,
  submitTextColor,
  submitTextVariant,
  borderRadius,
  onClose,
  closeButtonLabel,
  closeButtonStyle,
  style,
}: DefaultBottomSheetProps) {
  return (
    <View style={[styles.body, style]}>
      {image}
      <Typography variant="heading2" role="heading">
        {title}
      </Typography>
      {typeof description === 'string' ? (
        <Typography variant="caption" color={descriptionColor} style={styles.description}>
          {description}
        </Typography>
      ) : (
        description
      )}
      <Radius20Button
        testID="default-bottom-sheet-submit-button"
        onPress={onSubmit}
        disabled={isBusy}
        backgroundColor={submitBackgroundColor}
        textColor={submitTextColor}
        textVariant={submitTextVariant}
        borderRadius={borderRadius}
        style={[styles.submit, buttonStyle]}
      >
        {buttonLabel}
      </Radius20Button>
      {onClose && (
        <Radius20Button
          testID="default-bottom-sheet-close-button"
          onPress={onClose}
          textColor={colors.white[60]}
          textVariant="button2"
          style={[styles.close, closeButtonStyle]}
        >
          {closeButtonLabel}
        </Radius20Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { padding: 16, paddingBottom: 0 },
  description: { marginTop: 4 },
  submit: { marginTop: 16 },
  close: { marginTop: 8, backgroundColor: 'transparent' },
});
