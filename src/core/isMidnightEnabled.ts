import { voiceCalls } from '@/platform/voiceCalls';

/** Whether there are calls with characters. Without them, whatever would lead to one stays hidden. */
export const isMidnightEnabled = (): boolean => voiceCalls.isOn();
