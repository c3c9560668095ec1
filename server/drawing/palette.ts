/*
 * Holds the colours of skin and hair as two constant lookup tables, keyed by the names that a
 * person's look may carry. A row gives several tones of one colour instead of a single value, so
 * that light and shadow can be drawn without mixing colours. Nothing is computed here, and a name
 * added to either union needs a row of its own.
 */
import type { HairColour, Skin } from './pictureRecords';

interface SkinTones {
  base: string;
  shade: string;
  light: string;
  blush: string;
  lips: string;
}

/**
 * The Record over Skin makes the compiler refuse a missing or misspelt name. In each row shade is
 * darker than base and light is lighter: fair goes from #bb7466 through #f2c9ae to #ffe9d6.
 */
export const SKIN: Record<Skin, SkinTones> = {
  porcelain: {
    base: '#f6dccf',
    shade: '#c98f8c',
    light: '#fff3ea',
    blush: '#ec8f8c',
    lips: '#c9615f',
  },
  fair: { base: '#f2c9ae', shade: '#bb7466', light: '#ffe9d6', blush: '#e67a68', lips: '#c05a52' },
  golden: {
    base: '#e9b78c',
    shade: '#a9654b',
    light: '#ffdcb5',
    blush: '#d96f52',
    lips: '#b25044',
  },
  olive: { base: '#d9a678', shade: '#935841', light: '#f5cda2', blush: '#c9654a', lips: '#a34a3f' },
  tan: { base: '#c58757', shade: '#7c4232', light: '#e8b384', blush: '#b5523c', lips: '#94423a' },
  brown: { base: '#9a6040', shade: '#562c2a', light: '#c98c62', blush: '#a13f38', lips: '#80363a' },
  deep: { base: '#6f4231', shade: '#371b25', light: '#a56a4b', blush: '#8a3238', lips: '#6b2b37' },
  ghost: { base: '#bfe2ea', shade: '#5d8fae', light: '#f0ffff', blush: '#8fc3dc', lips: '#6f9fc0' },
  android: {
    base: '#e6e9f2',
    shade: '#8288ad',
    light: '#ffffff',
    blush: '#b9b6e6',
    lips: '#9791c4',
  },
  moss: { base: '#9db36a', shade: '#52663f', light: '#cbdc93', blush: '#b58a4e', lips: '#6c6a3b' },
};

interface HairTones {
  dark: string;
  base: string;
  light: string;
}

/**
 * Tones grow brighter from dark to light in each row, even for hair that is nearly white.
 */
export const HAIR: Record<HairColour, HairTones> = {
  black: { dark: '#0f0d18', base: '#221f31', light: '#565a80' },
  espresso: { dark: '#1d1014', base: '#3a2224', light: '#7d5245' },
  chestnut: { dark: '#33170f', base: '#653522', light: '#b0714a' },
  auburn: { dark: '#421313', base: '#862f22', light: '#d5683f' },
  copper: { dark: '#6b2612', base: '#bd5322', light: '#f5a057' },
  honey: { dark: '#7a4a1f', base: '#c58a42', light: '#f8d58f' },
  ash: { dark: '#4b433f', base: '#8f8074', light: '#d3c5b2' },
  silver: { dark: '#59607a', base: '#a3aabf', light: '#eef1fa' },
  white: { dark: '#8f8fa6', base: '#d8d6e2', light: '#ffffff' },
  ink: { dark: '#0d1230', base: '#1f2c5e', light: '#5a7fd0' },
  teal: { dark: '#06343d', base: '#11707a', light: '#5fd3c8' },
  rose: { dark: '#6e2347', base: '#cc5f87', light: '#ffb6c6' },
  violet: { dark: '#2a1650', base: '#5c3a9c', light: '#ad8cf0' },
  spirit: { dark: '#3d6c92', base: '#7fb6d2', light: '#dcf8ff' },
};
