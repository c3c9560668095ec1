/*
 * Keeps two stored values, the choice of subtitles and whether the hint was seen, and turns them
 * into flags. Switching the subtitles also dismisses the hint.
 */
import { CONSTANTS } from '@/core/constants';
import { usePlainStorageState } from '@/design/storedState/usePlainStorageState';

/** Whether the user reads along, and the hint that one can. */
export function useSubtitles() {
  const [choice, setChoice] = usePlainStorageState({
    storageKeyName: 'midnight_call_subtitle',
    initialValue: undefined,
  });
  const [hint, setHint, isLoading] = usePlainStorageState({
    storageKeyName: 'midnight_call_subtitle_tooltip',
    initialValue: undefined,
  });
  const isOn = choice ? choice === 'on' : CONSTANTS.MIDNIGHT_CALL_SUBTITLE_ONOFF_DEFAULT;
  // Hidden while the storage is still being read, so that the hint doesn't flash up for someone
  // who has seen it.
  const isHintVisible = !isLoading && hint === undefined;

  function dismissHint() {
    if (isHintVisible) setHint('viewed');
  }

  return {
    isOn,
    isHintVisible,
    dismissHint,
    toggle: () => {
      setChoice(isOn ? 'off' : 'on');
      dismissHint();
    },
  };
}
