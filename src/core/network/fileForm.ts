import { Platform } from 'react-native';

/** A picked file as the image picker describes it. */
export interface PickedFile {
  name: string;
  uri: string;
  type: string;
}

/** The one-field form of every upload. */
export async function fileForm({ name, uri, type }: PickedFile): Promise<FormData> {
  const form = new FormData();
  if (Platform.OS === 'web') {
    const content = await (await fetch(uri)).blob();
    form.append('file', new File([content], name, { type }));
  } else {
    // React Native reads the file itself when it sends the form.
    form.append('file', { name, uri, type } as unknown as Blob);
  }
  return form;
}

export const multipart = { headers: { 'Content-Type': 'multipart/form-data' } };
