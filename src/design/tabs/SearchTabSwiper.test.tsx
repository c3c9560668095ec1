/*
 * Drives the swiper through its pager and its tab buttons, and checks which callbacks fire. Both
 * callbacks write into one shared list, so the order of a swipe and its key change is tested too.
 * The steps build on each other: each one starts from the page where the last one ended.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ScrollView, Text } from 'react-native';

import { SearchTabSwiper } from './SearchTabSwiper';
import { SortKeyBtns } from './SortKeyBtns';

const KEYS = ['new', 'best', 'mine', 'all'];
const calls: string[] = [];

/**
 * Holds the chosen key as a real caller would, so a change comes back to the swiper as a new
 * `sortKey`.
 */
function Feed() {
  const [key, setKey] = useState('new');
  return (
    <>
      <Text onPress={() => setKey('mine')}>from outside</Text>
      <SearchTabSwiper
        sortKey={key}
        sortKeys={KEYS.map((value) => ({
          label: value,
          value,
          render: ({ isActive }) => <Text>{`${value} ${isActive ? 'in front' : 'behind'}`}</Text>,
        }))}
        onSortKeyChange={(value) => {
          calls.push(value);
          setKey(value);
        }}
        onSwipe={(direction) => calls.push(direction)}
        header={({ tabs, handleTabPress }) => (
          <SortKeyBtns keys={tabs} selectedKey={key} onPress={handleTabPress} />
        )}
      />
    </>
  );
}

function swipeTo(page: number) {
  const pager = screen.UNSAFE_getByType(ScrollView);
  // For page 1 these are 390, 400 and 400: drawing nearer to the page, reaching it, then standing
  // still on it.
  for (const x of [page * 400 - 10, page * 400, page * 400]) {
    fireEvent.scroll(pager, { nativeEvent: { contentOffset: { x, y: 0 } } });
  }
}

it('reports each move once, with its direction', () => {
  render(<Feed />);
  // The pager mounts its scroll view only after a layout; the width of 400 is what `swipeTo`
  // counts with.
  fireEvent(screen.getByTestId('pager'), 'layout', {
    nativeEvent: { layout: { width: 400, height: 600 } },
  });
  // `splice(0)` empties the list, so each check sees only the calls since the one before.
  const expectCalls = (...expected: string[]) => expect(calls.splice(0)).toEqual(expected);

  swipeTo(1);
  expectCalls('left', 'best');
  expect(screen.getByText('best in front')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('tab', { name: 'all' }));
  swipeTo(3); // the pager follows
  expectCalls('left', 'all');

  fireEvent.press(screen.getByText('from outside'));
  swipeTo(2);
  expectCalls();

  swipeTo(1);
  expectCalls('right', 'best');

  // The tab in front still reports its key when pressed, but no direction, since the index stays
  // the same.
  fireEvent.press(screen.getByRole('tab', { name: 'best' }));
  expectCalls('best');
});
