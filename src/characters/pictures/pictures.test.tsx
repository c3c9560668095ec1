/*
 * Checks three separate things: how often a failed picture is made again and asked for, how new
 * results are merged into known ones, and what file name a path gets. The first runs the hook
 * under fake timers with the mutation mocked, the other two call plain functions.
 */
import { renderHook } from '@testing-library/react-native';

import { type ImageGenerationStatus } from './generationRecords';
import { fileNameOf } from './useImageSaver';
import { mergeResults } from './useMediaGenerateStore';
import { useMediaRegenerate } from './useMediaRegenerate';

/**
 * Jest lifts the mock below above the imports and lets its factory refer to outer variables only
 * if their names start with mock.
 */
const mockRegenerate = jest.fn();
jest.mock('./generationQueries', () => ({
  usePostRegenerateImage: () => ({ mutateAsync: mockRegenerate }),
}));

afterEach(() => jest.useRealTimers());

test('a failed picture is made again once a visit, and asked for until none has failed', () => {
  jest.useFakeTimers();
  // Never settles, so the hook's refetch after a successful remake can't add to the calls counted
  // below.
  mockRegenerate.mockReturnValue(new Promise(() => undefined));
  const refetchTransaction = jest.fn();
  // The first picture has an empty id, which the hook must skip; the others are called '1' and
  // '2'.
  const of = (...statuses: ImageGenerationStatus[]) => ({
    transactionData: [
      {
        media_generation_id: 'g',
        items: statuses.map((status, index) => ({ imageId: index ? `${index}` : '', status })),
      },
    ],
    refetchTransaction,
    intervalMs: 5000,
  });
  const { rerender } = renderHook(useMediaRegenerate, {
    initialProps: of('failed', 'failed', 'pending'),
  });
  // Now '2' fails for the first time and is remade. In the next step '1' fails again, but it has
  // had its turn, so the calls stay at two.
  rerender(of('failed', 'generating', 'failed'));
  rerender(of('completed', 'failed', 'failed'));
  expect(mockRegenerate.mock.calls).toEqual([
    [{ mediaGenerationId: 'g', imageId: '1' }],
    [{ mediaGenerationId: 'g', imageId: '2' }],
  ]);
  // Two intervals of 5000 fit into 10 seconds. Once none has failed, though one is still pending,
  // the same wait must add no calls.
  jest.advanceTimersByTime(10_000);
  expect(refetchTransaction).toHaveBeenCalledTimes(2);
  rerender(of('completed', 'completed', 'pending'));
  jest.advanceTimersByTime(10_000);
  expect(refetchTransaction).toHaveBeenCalledTimes(2);
});

test('pictures keep their places when their paths arrive; new ones come last', () => {
  const before = [
    { id: 'a', url: '' },
    { id: 'b', url: '/b' },
  ];
  // 'a' gets its path in place, 'b' is untouched because the answer doesn't mention it, and 'c' is
  // appended with its null path turned into an empty string.
  const merged = mergeResults(before, [
    { id: 'a', url: '/a', status: 'completed' },
    { id: 'c', url: null, status: 'pending' },
  ]);
  expect(merged.map(({ id, url }) => `${id}:${url}`)).toEqual(['a:/a', 'b:/b', 'c:']);
});

// The ending is compared without regard to case, and a different one is kept with .png added after
// it.
test.each([
  ['/uploads/1.PNG', '1.PNG'],
  ['/uploads/1.jpg', '1.jpg.png'],
])('%s is saved as %s', (path, name) => expect(fileNameOf(path)).toBe(name));
