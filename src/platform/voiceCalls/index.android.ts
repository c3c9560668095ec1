/*
 * Answers false on each call, with no state behind it.
 */
import type { VoiceCalls } from './types';

export const voiceCalls: VoiceCalls = { isOn: () => false };
