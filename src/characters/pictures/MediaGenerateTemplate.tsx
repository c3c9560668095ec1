/*
 * Joins the two modes of the picture generator, writing a request and selecting from its results.
 * The request, the results and the ids of followed generations come from the store for the entry
 * point; the mode, the picks and the saved marks live here and end with the screen. A started
 * generation switches to select mode, its `FollowedGeneration` brings the pictures in, and
 * confirming the picks stores them and goes back.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import type { MediaProfile } from '@/core/records';
import { showToast } from '@/design/toasts/toast';

import { FollowedGeneration } from './FollowedGeneration';
import { ImageUsageType } from './generationRecords';
import { MEDIA_GENERATION_STYLE_LIST } from './generationStyles';
import { MediaGenerateBtn } from './MediaGenerateBtn';
import { MediaGenerateResultList } from './MediaGenerateResultList';
import { MediaGenerateSelectMode } from './MediaGenerateSelectMode';
import { MediaGenerateWriteMode } from './MediaGenerateWriteMode';
import { MediaHeader } from './MediaHeader';
import { SelectBar } from './SelectBar';
import { useGenerate } from './useGenerate';
import { useImageSaver } from './useImageSaver';
import { useMediaGenerateStore } from './useMediaGenerateStore';

/** How many pictures the screen that asked for them takes, and what is said about more. */
const LIMITS = {
  [ImageUsageType.CHARACTER]: { count: 1, text: 'media.selectOnlyOneCharacterImage' },
  [ImageUsageType.CHAT]: { count: 4, text: 'media.addUpTo4Images' },
} as const;

export function MediaGenerateTemplate({ entryPoint }: { entryPoint: ImageUsageType }) {
  const { t } = useTranslation();
  const store = useMediaGenerateStore(entryPoint);
  const { generationInput: input, generationStyle: style, generatedResults: images } = store;
  // Read on the first render only: with pictures already in the store the screen opens on them.
  // Later changes go through `setMode`.
  const [mode, setMode] = useState<'write' | 'select'>(images.length > 0 ? 'select' : 'write');
  const [picked, setPicked] = useState<MediaProfile[]>([]);
  const [saved, setSaved] = useState<string[]>([]);
  const { handleSaveImage, isLoading: isSaving } = useImageSaver();
  const { generate, isStarting, cost } = useGenerate({
    usage: entryPoint,
    input,
    style,
    onStarted: () => setMode('select'),
  });

  // Limits are checked on confirming, not while picking. For a character, two picks bring the
  // toast and the user stays here with the picks intact; for a chat, four pass and five don't. An
  // empty choice passes as well.
  async function select() {
    if (isStarting) return;
    const limit = LIMITS[entryPoint];
    if (picked.length > limit.count) {
      showToast({ type: 'customErrorToast', text1: t(limit.text) });
      return;
    }
    // Going back waits until the picks are stored, so the screen underneath doesn't return before
    // them. If storing fails, the user stays here.
    await store.setSelectedImages(picked);
    router.back();
  }

  // Saving leaves the picks alone. `setSaved` is handed over as the callback that receives the
  // saved pictures, which the result list then marks. A press during a running save is ignored.
  function save() {
    if (isSaving) return;
    void handleSaveImage(
      picked.map(({ url }) => url),
      setSaved,
    );
  }

  // The followers stand outside the switch of modes, so pictures keep arriving while the user
  // edits the next request. A new `key` on the scroll view also mounts everything inside it
  // afresh; what has to outlast a change of mode is therefore held in this component or in the
  // store. In write mode the order button stays fixed below the scrolled content; in select mode
  // it scrolls along, and the bar for saving and selecting takes its place.
  return (
    <>
      {store.followed.map((id) => (
        <FollowedGeneration key={id} id={id} usage={entryPoint} />
      ))}
      <MediaHeader />
      <ScrollView
        key={mode} // starts at its top
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        style={styles.scroll}
      >
        {mode === 'write' ? (
          <MediaGenerateWriteMode
            value={input}
            setValue={store.setGenerationInput}
            style={style}
            setStyle={store.setGenerationStyle}
          />
        ) : (
          <MediaGenerateSelectMode
            onPress={generate}
            setMode={setMode}
            value={input}
            selectedStyleImage={MEDIA_GENERATION_STYLE_LIST.find(({ id }) => id === style)}
            cost={cost}
            isBusy={isStarting}
          />
        )}
        {images.length > 0 && (
          <MediaGenerateResultList
            images={images}
            selectedCharacterImage={picked}
            setSelectedCharacterImage={setPicked}
            savedImage={saved}
          />
        )}
      </ScrollView>
      {mode === 'write' ? (
        <MediaGenerateBtn
          testID="media-generate-submit-button"
          onPress={generate}
          cost={cost}
          isBusy={isStarting}
          style={styles.submit}
        />
      ) : (
        <SelectBar
          count={picked.length}
          onPressSave={save}
          isSaving={isSaving}
          onPressSelect={() => void select()}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { gap: 32, paddingTop: 8, paddingBottom: 24, paddingHorizontal: 16 },
  submit: { paddingTop: 12 },
});
