import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { keyboard } from '@/platform/keyboard';

import { Pager } from './Pager';
import type { TabPage } from './tabRecords';

export interface SearchTabSwiperProps {
  /** Draws what stands above the pages, usually a tab bar. */
  header?: (header: {
    tabs: readonly TabPage[];
    handleTabPress: (value: string) => void;
  }) => ReactNode;
  /** The key of the page in front. */
  sortKey: string;
  sortKeys: readonly TabPage[];
  onSortKeyChange: (value: string) => void;
  /** "left" on the way to a page further along the list, by swipe or by tab. */
  onSwipe?: (direction: 'left' | 'right') => void;
  /** Shown until the pages are laid out. */
  placeholder?: ReactNode;
}

/** A pager with one page for each key; every page stays mounted. */
export function SearchTabSwiper({
  header,
  sortKey,
  sortKeys,
  onSortKeyChange,
  onSwipe,
  placeholder,
}: SearchTabSwiperProps) {
  const index = sortKeys.findIndex((page) => page.value === sortKey);

  function changePage(next: number, value: string) {
    if (next >= 0 && next !== index) onSwipe?.(next > index ? 'left' : 'right');
    keyboard.dismiss();
    onSortKeyChange(value);
  }

  function handleTabPress(value: string) {
    changePage(
      sortKeys.findIndex((page) => page.value === value),
      value,
    );
  }

  function selectPage(next: number) {
    const value = sortKeys[next]?.value;
    if (value && value !== sortKey) changePage(next, value);
  }

  return (
    <View style={styles.fill}>
      {header?.({ tabs: sortKeys, handleTabPress })}
      <Pager
        key={sortKeys.map((page) => page.value).join('-')}
        axis="x"
        keys={sortKeys.map((page) => page.value)}
        page={Math.max(0, index)}
        onPageSelected={selectPage}
        placeholder={placeholder}
        renderPage={(position) =>
          sortKeys[position]?.render({ isActive: position === index, onChangeTab: handleTabPress })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
