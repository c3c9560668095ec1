import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcEditOutline24 } from '@/design/icons/edit';
import { Typography } from '@/design/Typography';
import type { TypographyVariant } from '@/design/typographyStyles';

interface WorldEditTypographyProps {
  value: string;
  /** What the field is called, for screen readers. */
  label: string;
  placeholder: string;
  variant: TypographyVariant;
  color?: string;
  onPress: () => void;
  /** The author has tried to publish, and this field may not be empty. */
  isMissed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A text that a tap opens for editing. */
export function WorldEditTypography({
  value,
  label,
  placeholder,
  variant,
  color,
  onPress,
  isMissed = false,
  style,
}: WorldEditTypographyProps) {
  return (
    <View style={style}>
      <Touchable
        onPress={onPress}
        aria-label={[label, value].filter(Boolean).join(': ')}
        style={styles.row}
      >
        <Typography variant={variant} color={value ? color : colors.white[20]} style={styles.text}>
          {value || placeholder}
        </Typography>
        <IcEditOutline24 size={16} color={colors.white[60]} />
      </Touchable>
      {isMissed && value === '' && <RequiredMessage />}
    </View>
  );
}

export function RequiredMessage() {
  const { t } = useTranslation();
  return (
    <Typography
      variant="smallCaption"
      role="alert"
      color={`${colors.additional.negativeNoti}E5`}
      style={styles.message}
    >
      {t('world.thisFieldIsRequired')}
    </Typography>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, minWidth: 0 }, // a word may be longer than the row
  message: { marginTop: 8 },
});
