/*
 * Shows the lab as a dialog over the whole screen, with a header, a row of tabs and the content of
 * the current tab. Which tab is current and whether the dialog is there at all is decided by the
 * parent; this component only reports taps through onTab and onClose. The tab for bottom sheets
 * has no tools of its own but leads to another screen.
 */
import { router } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';
import { backButton } from '@/platform/backButton';

import { CrashTab } from './CrashTab';
import { EnvironmentTab } from './EnvironmentTab';
import { LabButton } from './LabButton';

/**
 * "as const" keeps the ids as literals, from which LabTab is derived. A new entry appears in the
 * row by itself, but its content needs a branch in LabModal.
 */
const TABS = [
  { id: 'environment', label: '환경' },
  { id: 'sentry', label: '센트리' },
  { id: 'bottomSheet', label: '바텀시트' },
] as const;
export type LabTab = (typeof TABS)[number]['id'];

/**
 * Only the start is given: the animation ends at the element's own style, which has no offset.
 */
const slideIn = {
  animationName: { from: { transform: [{ translateY: '100%' }] } },
  animationDuration: 250,
  animationTimingFunction: 'ease-out',
} as const;

interface LabModalProps {
  tab: LabTab;
  onTab: (tab: LabTab) => void;
  onClose: () => void;
}

/** The texts are for our own people, who read Korean. */
export function LabModal({ tab, onTab, onClose }: LabModalProps) {
  const { top, bottom } = useSafeAreaInsets();
  // The effect subscribes once, yet the back button calls the onClose of the latest render. What
  // onPress returns is handed to React as the cleanup.
  const close = useEffectEvent(onClose);
  useEffect(() => backButton.onPress(() => close()), []);

  function openSheets() {
    // The dialog lies above the screens and would cover the one that opens, so it is closed first
    // and the navigation follows a frame later.
    onClose();
    requestAnimationFrame(() => router.push('lab-bottomsheet'));
  }

  return (
    <Animated.View
      style={[styles.modal, { paddingTop: top, paddingBottom: bottom }, slideIn]}
      role="dialog"
      aria-label="실험실"
    >
      <View style={styles.header}>
        <Touchable onPress={onClose} style={styles.side}>
          <Typography variant="body1">닫기</Typography>
        </Touchable>
        <Typography variant="heading3" role="heading">
          실험실
        </Typography>
        <View style={styles.side} />
      </View>
      <ScrollView horizontal style={styles.tabs} contentContainerStyle={styles.tabRow}>
        {TABS.map(({ id, label }) => (
          <Touchable
            key={id}
            role="tab"
            aria-selected={id === tab}
            style={[styles.tab, id === tab && styles.current]}
            onPress={() => onTab(id)}
          >
            <Typography variant="body1" color={id === tab ? colors.white[100] : colors.white[40]}>
              {label}
            </Typography>
          </Touchable>
        ))}
      </ScrollView>
      <ScrollView contentContainerStyle={styles.content}>
        {tab === 'environment' && <EnvironmentTab />}
        {tab === 'sentry' && <CrashTab />}
        {tab === 'bottomSheet' && (
          <>
            <Typography variant="heading3">바텀시트 테스트</Typography>
            <LabButton label="23종 바텀시트 테스트 화면 열기" onPress={openSheets} />
          </>
        )}
      </ScrollView>
    </Animated.View>
  );
}

/**
 * Two sides of equal width keep the title in the middle, which is why the header ends with an
 * empty one. Each tab has a transparent border, so choosing one changes a colour and moves
 * nothing. Without flexGrow 0 the row of tabs would share the free height with the content.
 */
const styles = StyleSheet.create({
  modal: { ...StyleSheet.absoluteFill, backgroundColor: colors.black[100] },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  side: { width: 64, padding: 16 },
  tabs: { flexGrow: 0 },
  tabRow: { gap: 16, paddingHorizontal: 16 },
  tab: { paddingVertical: 12, borderBottomWidth: 2, borderColor: 'transparent' },
  current: { borderColor: colors.primary.pink },
  content: { gap: 12, padding: 16 },
});
