/*
 * Draws the row of tabs and marks the one equal to value. It keeps no state: a press reports the
 * wanted tab through onChange, and the mark moves once the parent passes the new value back.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';

import { TabType } from './worldTabs';

/**
 * The order here is the order on screen, and the last entry is the one allowed to shrink.
 */
const tabs = [
  { label: 'character.detail.details', value: TabType.DETAILS },
  { label: 'character.stories.stories', value: TabType.STORIES },
  { label: 'character.comments.comments', value: TabType.COMMENTS },
] as const;

interface WorldDetailTabBarProps {
  value: TabType;
  onChange: (value: TabType) => void;
}

export function WorldDetailTabBar({ value, onChange }: WorldDetailTabBarProps) {
  const { t } = useTranslation();
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map((tab, index) => {
        // Also guards the press: tapping the open tab does not call onChange.
        const isActive = tab.value === value;
        return (
          <Touchable
            key={tab.value}
            testID={`tab-${tab.value}`}
            role="tab"
            aria-selected={isActive}
            onPress={() => !isActive && onChange(tab.value)}
            style={[
              styles.tab,
              isActive && styles.active,
              index === tabs.length - 1 && styles.last,
            ]}
          >
            <Typography
              variant="heading3"
              color={isActive ? colors.white[100] : colors.white[40]}
              numberOfLines={1}
            >
              {t(tab.label)}
            </Typography>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Inactive tabs carry a transparent border of the same 2 units, so the labels do not jump when the
 * line appears. active must come after tab in the style list to override its colour.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  tab: { paddingVertical: 9, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  last: { flexShrink: 1 }, // three long words are wider than a small phone
  active: { borderBottomColor: colors.gray[3] },
});
