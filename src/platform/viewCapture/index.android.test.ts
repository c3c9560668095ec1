/*
 * Runs the Android capture against a mocked native module: the promised file address must come
 * back unchanged, and the options must ask for a named temporary PNG that includes surface views.
 */
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

import { viewCapture } from '.';

jest.mock('react-native-view-shot', () => ({
  captureRef: jest.fn().mockResolvedValue('file:///cache/room.png'),
}));

test('the picture is a file that other apps can open, video included', async () => {
  const view = {} as View;
  await expect(viewCapture.capture(view, 'room')).resolves.toBe('file:///cache/room.png');
  expect(captureRef).toHaveBeenCalledWith(
    view,
    expect.objectContaining({
      format: 'png',
      result: 'tmpfile',
      fileName: 'room',
      handleGLSurfaceViewOnAndroid: true,
    }),
  );
});
