import { type ViewProps } from 'react-native';

import type { Direction } from './types';

const KEY = 'local.isRtl';
const {
  localStorage: store,
  document,
  navigator,
} = globalThis as { localStorage?: Storage; document?: Document; navigator?: Navigator };

// A phone, too, starts in the direction of its own language.
const isRtl = (store?.getItem(KEY) ?? String(/^ar\b/.test(navigator?.language ?? ''))) === 'true';
const dir = isRtl ? 'rtl' : 'ltr';

// The browser mirrors rows and text by the page's direction, modal windows included.
if (document) document.documentElement.dir = dir;

export const direction: Direction = {
  isRtl,
  request: (wanted) => store?.setItem(KEY, String(wanted)),
  // react-native-web resolves start and end by this property of a view above.
  rootProps: { dir } as ViewProps,
  ltrProps: { dir: 'ltr' } as ViewProps,
  textAlign(align) {
    if (!isRtl) return align;
    if (align === 'left') return 'right';
    return align === 'right' ? 'left' : align;
  },
};
