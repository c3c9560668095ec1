/*
 * Runs the Android picker, with `launch` and `compress` behind it, against a faked system dialog
 * and image library. It looks at both ends: the options that the dialog is given, and the pictures
 * that come back.
 */
import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';

import { imagePicker } from '.';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: { JPEG: 'jpeg' },
}));

const launch = jest.mocked(launchImageLibraryAsync);
/**
 * There is no `quality` here, so the pictures come back without passing through `compress`.
 */
const options = { width: 3, height: 4, isCropped: true, isMultiple: false };

test('one picture is cropped to its shape, several are not cropped', async () => {
  // Tells neither a file name nor a type, which shows the fallbacks: an empty name and
  // 'image/jpeg'.
  const asset = { uri: 'file:///a', width: 1, height: 1 };
  launch.mockResolvedValue({ canceled: false, assets: [asset] });
  const picked = [{ name: '', uri: 'file:///a', type: 'image/jpeg' }];
  await expect(imagePicker.pick(options)).resolves.toEqual(picked);
  expect(launch.mock.lastCall?.[0]).toMatchObject({ allowsEditing: true, aspect: [3, 4] });

  // `isCropped` is still true, but choosing several wins over it and turns the editing off.
  await imagePicker.pick({ ...options, isMultiple: true, maxCount: 5 });
  expect(launch.mock.lastCall?.[0]).toMatchObject({ allowsEditing: false, selectionLimit: 5 });
});

test('nothing comes when the person changed their mind', async () => {
  // A cancelled dialog has null for its assets, which becomes `undefined`.
  launch.mockResolvedValue({ canceled: true, assets: null });
  await expect(imagePicker.pick(options)).resolves.toBeUndefined();
});

test('a picture that is to be small fits into its frame, as a JPEG', async () => {
  const asset = { uri: 'file:///a', fileName: 'a.png', width: 3000, height: 2000 };
  launch.mockResolvedValue({ canceled: false, assets: [asset] });
  const saveAsync = jest.fn().mockResolvedValue({ uri: 'file:///small' });
  // Follows the chain in `compress`: resize, render, save.
  const resize = jest.fn(() => ({ renderAsync: async () => ({ saveAsync }) }));
  const renderAsync = async () => ({ width: 3000, height: 2000 });
  // One object serves both calls of `manipulate`: the first uses `renderAsync` for the size, the
  // second `resize`.
  jest.mocked(ImageManipulator.manipulate).mockReturnValue({ renderAsync, resize } as never);

  const small = { width: 1024, height: 1024, quality: 0.8, isCropped: false, isMultiple: false };
  await expect(imagePicker.pick(small)).resolves.toEqual([
    { name: 'a.jpg', uri: 'file:///small', type: 'image/jpeg' },
  ]);
  // The scale is the smaller of 1024 / 3000 and 1024 / 2000, and 3000 times the first is 1024.
  expect(resize).toHaveBeenCalledWith({ width: 1024 });
  expect(saveAsync).toHaveBeenCalledWith({ compress: 0.8, format: 'jpeg' });
});
