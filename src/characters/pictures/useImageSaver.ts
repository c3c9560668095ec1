/*
 * Stores pictures in the phone's photo library and tells the user how it went. A save first asks
 * for permission, then adds the paths side by side, and finally reports those that succeeded to
 * the caller and in a toast. The permission is held in a query that stays disabled, so the
 * system's question comes up when a save needs it and not when a screen opens.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Alert, Linking } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { logFailure } from '@/core/network/logFailure';
import { mediaUrl } from '@/core/network/mediaUrl';
import { showToast } from '@/design/toasts/toast';
import { photoLibrary } from '@/platform/photoLibrary';

/** Runs when it is fetched: the question may show a window of the system. */
export function useMediaLibrarySavePermissions(enabled = false) {
  return useQuery({
    queryKey: ['media', 'permission', 'mediaLibrarySave'],
    queryFn: async () => ({ granted: await photoLibrary.mayAdd() }),
    enabled,
  });
}

/** The last part of a path, as a PNG. */
export function fileNameOf(path: string): string {
  // A path that ends in a slash has an empty last part and gives just '.png'.
  const name = path.split('/').at(-1) ?? '';
  return /\.png$/i.test(name) ? name : `${name}.png`;
}

/** Puts pictures of the media CDN among the photos of the phone. */
export function useImageSaver() {
  const { t } = useTranslation();
  const permission = useMediaLibrarySavePermissions();
  const [isLoading, setLoading] = useState(false);

  async function isPermitted(): Promise<boolean> {
    // Read before the new request, as the answer to fall back on when that one brings no data.
    const before = permission.data?.granted ?? false;
    // refetch runs even though the query is disabled, and hands an error back instead of throwing
    // it. With an error the answer is no, even if permission was granted earlier.
    const { data, error } = await permission.refetch();
    if (error) console.warn('Permission request error', error);
    return !error && (data?.granted ?? before);
  }

  function askForPermission(): void {
    Alert.alert(t('common.permissionRequired'), t('media.galleryPermissionMessage'), [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('common.settings'), onPress: () => void Linking.openSettings() },
    ]);
  }

  // Each failure is logged and swallowed on its own, so one lost picture neither rejects
  // Promise.all nor hides the others: of three paths with one failing, two come back. They are in
  // the order in which they finished, not that of the input.
  async function saveAll(paths: string[]): Promise<string[]> {
    const saved: string[] = [];
    await Promise.all(
      paths.map((path) =>
        photoLibrary.add(mediaUrl(path), fileNameOf(path)).then(
          () => saved.push(path),
          (error: unknown) => logFailure(`Failed to save image ${path}`, error),
        ),
      ),
    );
    return saved;
  }

  async function handleSaveImage(
    paths: string[],
    onSaved: (saved: string[]) => void,
  ): Promise<void> {
    if (paths.length === 0) {
      showToast({ type: 'customErrorToast', text1: t('media.selectedAtLeastOne') });
      return;
    }
    // Marked before the permission question, which can stay open while the user or the screen
    // changes.
    const here = markHere();
    if (!(await isPermitted())) return here.ifStill(askForPermission);
    // Set only once permission is there, so the button doesn't spin behind the system's question.
    setLoading(true);
    const saved = await saveAll(paths);
    setLoading(false);
    // With nothing saved, onSaved isn't called, and the caller keeps the marks that it had.
    if (saved.length === 0) return;
    onSaved(saved);
    here.ifSameUser(() =>
      showToast({
        type: 'customSuccessToast',
        text1: `${saved.length} ${t('media.imagesSaved')}`,
      }),
    );
  }

  return { handleSaveImage, isLoading };
}
