import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { useRtl } from '@/core/i18n/direction';

export interface KepTextInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** The system's text field, aligned with the direction of the layout. */
export function KepTextInput({ style, ...rest }: KepTextInputProps) {
  const { isRtl } = useRtl();
  return (
    <TextInput
      {...rest}
      style={[
        { textAlign: isRtl ? 'right' : 'left' },
        // A browser takes the direction from the text, and sets the hint of an empty field from left to right.
        isRtl && rest.value === '' && { writingDirection: 'rtl' },
        style,
      ]}
    />
  );
}
