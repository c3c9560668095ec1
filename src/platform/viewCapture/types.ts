import type { View } from 'react-native';

/** Makes a picture of what stands on the screen. */
export interface ViewCapture {
  /** Answers the address of a PNG. The view needs `collapsable={false}` and a background. */
  capture(view: View, fileName: string): Promise<string>;
}
