/*
 * The upper part of the generator once pictures have been ordered: a summary of the request, and
 * the button that orders again with the same input. Nothing is edited here. The pencil in the
 * summary switches the parent back to write mode, where the fields are.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcEditOutline24 } from '@/design/icons/edit';
import { ImageLoading } from '@/design/images/ImageLoading';
import { Typography } from '@/design/Typography';
import { font } from '@/design/typographyStyles';

import type { GenerationInput } from './generationRecords';
import type { OfferedStyle } from './generationStyles';
import { MediaGenerateBtn } from './MediaGenerateBtn';

interface InfoProps {
  onPress: () => void;
  value: GenerationInput;
  /** None when the pictures outlived what was chosen. */
  selectedStyleImage: OfferedStyle | undefined;
}

/**
 * `onPress` is left out and declared anew because it means two things: in the summary it leads
 * back to editing, here it orders pictures.
 */
interface SelectModeProps extends Omit<InfoProps, 'onPress'> {
  onPress: () => void;
  /**
   * Called here with "write" only; the parent switches to "select" itself when a generation has
   * started.
   */
  setMode: (mode: 'write' | 'select') => void;
  cost: number | undefined;
  isBusy: boolean;
}

/**
 * `info` collects the remaining props for the summary. As `onPress` is taken out by name, the
 * spread can't replace the summary's own handler with the one that spends keps.
 */
export function MediaGenerateSelectMode({
  onPress,
  setMode,
  cost,
  isBusy,
  ...info
}: SelectModeProps) {
  // The button brings margins meant for the edge of the screen. Here it sits inside the parent's
  // padded scroll content, so `styles.button` sets them to 0; otherwise it would be indented
  // twice.
  return (
    <View style={styles.block}>
      <MediaGenerateInfo onPress={() => setMode('write')} {...info} />
      <MediaGenerateBtn
        testID="media-generate-regenerate-button"
        mode="select"
        onPress={onPress}
        cost={cost}
        isBusy={isBusy}
        style={styles.button}
      />
    </View>
  );
}

/** What was asked for, and the way back to change it. */
export function MediaGenerateInfo({ onPress, value, selectedStyleImage }: InfoProps) {
  const { t } = useTranslation();
  // The thumbnail and the background line appear only if there is something to show. A long
  // background is cut to one line, while the prompt is shown in full.
  return (
    <View style={styles.info}>
      {selectedStyleImage && (
        <ImageLoading size={56} url={selectedStyleImage.url} borderRadius={4} />
      )}
      <View style={styles.texts}>
        <Typography variant="caption" style={font('PlusJakartaSans-SemiBold')}>
          {value.prompt}
        </Typography>
        {value.background !== '' && (
          <Typography variant="caption" color={colors.white[60]} numberOfLines={1}>
            {value.background}
          </Typography>
        )}
      </View>
      <Touchable aria-label={t('more.edit')} onPress={onPress}>
        <IcEditOutline24 size={20} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16 },
  button: { marginHorizontal: 0, marginBottom: 0 },
  info: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.gray[6],
  },
  texts: { flex: 1, gap: 4 },
});
