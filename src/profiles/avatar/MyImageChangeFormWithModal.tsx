/*
 * Puts a menu between the tap on the picture and the picker. A tap measures the picture in the
 * window, places a card 12 below it and opens it; the chosen option then gets the upload operation
 * and decides when to run it. That operation belongs to the useImageChange held here, so its wait
 * is passed down as isLoading. The form's own upload stays idle, because onPress replaces it.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { ModalLayer } from '@/design/modals/ModalLayer';
import { ModalWindow } from '@/design/modals/ModalWindow';
import { Typography } from '@/design/Typography';
import { direction } from '@/platform/direction';

import { MyImageChangeForm, type MyImageChangeFormProps } from './MyImageChangeForm';
import { useImageChange } from './useImageChange';

export interface ImageChangeOption {
  /**
   * Also the key of the row, so the labels of one menu must differ.
   */
  label: string;
  icon: ReactNode;
  testID?: string;
  /** Gets the operation that picks and stores a picture; the menu closes when it is done. */
  onPress: (upload: () => Promise<void>) => void | Promise<void>;
}

/**
 * Both omitted props are set by this component itself.
 */
interface MyImageChangeFormWithModalProps extends Omit<
  MyImageChangeFormProps,
  'isLoading' | 'onPress'
> {
  labels: readonly ImageChangeOption[];
}

/**
 * The least width of the card, and the width used to centre it under the picture.
 */
const CARD_WIDTH = 160;
/** Kept free beside the menu. */
const MARGIN = 8;

/** The round picture with a menu under it. */
export function MyImageChangeFormWithModal({
  labels,
  imageSize = 88,
  onChangeProfileImage,
  mutate,
  ...form
}: MyImageChangeFormWithModalProps) {
  const window = useWindowDimensions();
  const picture = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [place, setPlace] = useState({ top: 0, start: 0 });
  const hide = () => setOpen(false);
  // Hiding here as well as in choose closes the menu once a picture is stored, even if the option
  // did not return the promise of the upload.
  const change = useImageChange((image) => {
    onChangeProfileImage(image);
    hide();
  }, mutate);

  // Measures at each opening, since the picture may have moved. The menu opens inside the
  // callback, so it appears with its new place already set.
  function open() {
    picture.current?.measureInWindow((x, y, width, height) => {
      const middle = x + width / 2;
      // x counts from the left, but start counts from the right in a right-to-left layout, hence
      // the mirrored middle. In a window 400 wide, a picture at 156 with width 88 has its middle
      // at 200, so the card starts at 120. A picture at 16 would give 60 - 80 = -20, which is held
      // at the margin of 8.
      const start = (direction.isRtl ? window.width - middle : middle) - CARD_WIDTH / 2;
      setPlace({ top: y + height + 12, start: Math.max(MARGIN, start) });
      setOpen(true);
    });
  }

  // The menu stays open until the option is done. A failed upload closes it too, because
  // handleChangeProfileImage logs the failure and resolves.
  async function choose(option: ImageChangeOption) {
    await option.onPress(change.handleChangeProfileImage);
    hide();
  }

  return (
    <View ref={picture} style={{ width: imageSize }}>
      <MyImageChangeForm
        {...form}
        imageSize={imageSize}
        onChangeProfileImage={onChangeProfileImage}
        mutate={mutate}
        isLoading={change.isLoading}
        onPress={open}
      />
      <ModalWindow isVisible={isOpen} onBack={hide}>
        <ModalLayer
          onDismiss={hide}
          style={styles.layer}
          childrenStyle={[styles.card, place, { maxWidth: window.width - place.start - MARGIN }]}
        >
          {labels.map((option) => (
            <Touchable
              key={option.label}
              testID={option.testID}
              onPress={() => void choose(option)}
              style={styles.option}
            >
              {option.icon}
              <Typography variant="button2" style={styles.label}>
                {option.label}
              </Typography>
            </Touchable>
          ))}
        </ModalLayer>
      </ModalWindow>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { backgroundColor: 'transparent' },
  card: {
    position: 'absolute',
    minWidth: CARD_WIDTH,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: colors.gray[6],
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  label: { flexShrink: 1, minWidth: 0 },
});
