import { StyleSheet } from 'react-native';

import { keyboard } from '@/platform/keyboard';
import type { KeyboardAvoidingProps } from '@/platform/keyboard/types';

/** Fills its parent and moves with the keyboard, frame by frame. */
export function KeyboardView({
  behavior = 'translate-with-padding',
  style,
  ...rest
}: KeyboardAvoidingProps) {
  return <keyboard.AvoidingView behavior={behavior} style={[styles.fill, style]} {...rest} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
