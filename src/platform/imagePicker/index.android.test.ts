import { launchImageLibraryAsync } from 'expo-image-picker';

import { imagePicker } from '.';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));

const launch = jest.mocked(launchImageLibraryAsync);
const options = { width: 3, height: 4, isCropped: true, isMultiple: false };

test('one picture is cropped to its shape, several are not cropped', async () => {
  const asset = { uri: 'file:///a', width: 1, height: 1 };
  launch.mockResolvedValue({ canceled: false, assets: [asset] });
  const picked = [{ name: '', uri: 'file:///a', type: 'image/jpeg' }];
  await expect(imagePicker.pick(options)).resolves.toEqual(picked);
  expect(launch.mock.lastCall?.[0]).toMatchObject({ allowsEditing: true, aspect: [3, 4] });

  await imagePicker.pick({ ...options, isMultiple: true, maxCount: 5 });
  expect(launch.mock.lastCall?.[0]).toMatchObject({ allowsEditing: false, selectionLimit: 5 });
});

test('nothing comes when the person changed their mind', async () => {
  launch.mockResolvedValue({ canceled: true, assets: null });
  await expect(imagePicker.pick(options)).resolves.toBeUndefined();
});
