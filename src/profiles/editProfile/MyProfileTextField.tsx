/*
 * Puts a caption above the design system's text field and, when there is a message, an alert line
 * below it. Props that the wrapper doesn't name go straight on to the field.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { TextField } from '@/design/controls/TextField';
import { Typography } from '@/design/Typography';

interface MyProfileTextFieldProps extends ComponentProps<typeof TextField> {
  label: string;
  /** What is wrong with the text. */
  errMessage?: string;
}

/**
 * The rest props are spread last, so a caller's own isReset or aria-label wins over the defaults
 * set here. An empty errMessage shows no alert.
 */
export function MyProfileTextField({ label, errMessage, ...field }: MyProfileTextFieldProps) {
  return (
    <View style={styles.field}>
      <Typography variant="caption">{label}</Typography>
      <TextField isReset aria-label={label} {...field} />
      {!!errMessage && (
        <Typography variant="smallCaption" role="alert" color={colors.additional.negativeNoti}>
          {errMessage}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 8 } });
