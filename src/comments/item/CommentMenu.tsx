/*
 * Opens a list of actions in a modal window, placed by where its button is on the screen. Pressing
 * the button measures it, and the result sets the top of the panel and opens it. Choosing an item,
 * pressing outside or going back closes it again.
 */
import { type ReactNode, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { ModalLayer } from '@/design/modals/ModalLayer';
import { ModalWindow } from '@/design/modals/ModalWindow';
import { Typography } from '@/design/Typography';

export interface CommentMenuItem {
  /** 20 by 20. */
  icon: ReactNode;
  /**
   * Also the key of its row, so no two items of a menu may share a label.
   */
  label: string;
  onPress: () => void;
  destructive?: boolean;
}

interface CommentMenuProps {
  items: readonly CommentMenuItem[];
  /** What the menu opens from. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * The row height and the padding are used in the styles and in the height calculated by open, so
 * both have to come from here.
 */
const ROW = 44;
const PADDING = 8;

/** A menu that opens below its button. A list has one for each row, so a closed one costs nothing. */
export function CommentMenu({ items, children, style }: CommentMenuProps) {
  const { t } = useTranslation();
  const { height: windowHeight } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // The view it points to is marked as not collapsable, because Android may otherwise drop a plain
  // wrapper from the native tree and leave nothing to measure.
  const trigger = useRef<View>(null);
  // Undefined until the first opening, and until then no modal is rendered. It stays set after
  // closing, so the window remains mounted and is merely told to hide.
  const [top, setTop] = useState<number>();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  function open() {
    // Measured at each press, since the row may have scrolled. The answer comes in a callback, so
    // the menu opens from there.
    trigger.current?.measureInWindow((_x, y, _width, height) => {
      // The lowest top at which the whole panel fits. With a window of 800, an inset of 34 and
      // three items it is 800 - 34 - 16 - 132 - 16 = 602. A button at 700 that is 24 high would
      // put the panel at 732, so it moves up to 602.
      const lowest = windowHeight - bottom - 16 - items.length * ROW - 2 * PADDING;
      setTop(Math.min(y + height + 8, lowest));
      setOpen(true);
    });
  }

  return (
    <>
      <View ref={trigger} collapsable={false} style={style}>
        <Touchable aria-label={t('more.title')} onPress={open} hitSlop={14}>
          {children}
        </Touchable>
      </View>
      {top !== undefined && (
        <ModalWindow isVisible={isOpen} onBack={close}>
          <ModalLayer
            onDismiss={close}
            style={styles.layer}
            childrenStyle={[styles.panel, { marginTop: top }]}
          >
            {items.map(({ icon, label, onPress, destructive = false }) => (
              <Touchable
                key={label}
                role="menuitem"
                onPress={() => {
                  // The action is started but not awaited, so the menu closes at once.
                  onPress();
                  close();
                }}
                style={styles.row}
              >
                {icon}
                <Typography
                  variant="body2"
                  color={destructive ? colors.additional.negativeNoti : undefined}
                >
                  {label}
                </Typography>
              </Touchable>
            ))}
          </ModalLayer>
        </ModalWindow>
      )}
    </>
  );
}

/**
 * Only the top is measured. Sideways the panel always sits at the end edge, 16 away from it.
 */
const styles = StyleSheet.create({
  layer: {
    alignItems: 'flex-end',
    justifyContent: 'flex-start',
    backgroundColor: colors.black[40],
  },
  panel: {
    minWidth: 200,
    marginEnd: 16,
    paddingVertical: PADDING,
    borderRadius: 12,
    backgroundColor: colors.gray[8],
    boxShadow: `0 4px 16px ${colors.black[60]}`,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: ROW,
    paddingHorizontal: 16,
  },
});
