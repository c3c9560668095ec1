/*
 * A rounded button for the lab's tools, red where a press ends the app and grey otherwise; the
 * colour is the only difference, so asking for confirmation is up to the caller.
 */
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';

interface LabButtonProps {
  label: string;
  onPress: () => void;
  /** Ends the app. */
  isHarmful?: boolean;
}

export function LabButton({ label, onPress, isHarmful = false }: LabButtonProps) {
  return (
    <Radius20Button
      backgroundColor={isHarmful ? colors.primary.red : colors.gray[10]}
      borderRadius={12}
      onPress={onPress}
    >
      {label}
    </Radius20Button>
  );
}
