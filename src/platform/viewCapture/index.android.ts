import { captureRef } from 'react-native-view-shot';

import type { ViewCapture } from './types';

export const viewCapture: ViewCapture = {
  capture: (view, fileName) =>
    captureRef(view, {
      format: 'png',
      quality: 0.8,
      result: 'tmpfile',
      fileName,
      handleGLSurfaceViewOnAndroid: true, // or a video would be a hole
    }),
};
