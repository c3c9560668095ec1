import { keyboard } from '@/platform/keyboard';
import type { KeyboardAvoidingProps } from '@/platform/keyboard/types';

/** Gives up the part of its height that the keyboard covers. */
export function KeyboardAvoidingView({ behavior = 'height', ...rest }: KeyboardAvoidingProps) {
  return <keyboard.AvoidingView behavior={behavior} {...rest} />;
}
