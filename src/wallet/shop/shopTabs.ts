import type { ComponentType } from 'react';

import type { TranslationKey } from '@/core/i18n/catalogues';
import { FreeCurrencyTab } from '@/wallet/free/FreeCurrencyTab';
import { CurrencyHistoryTab } from '@/wallet/history/CurrencyHistoryTab';
import type { Product } from '@/wallet/products/productRecords';

import { PurchaseTab } from './PurchaseTab';

interface ShopTab {
  value: string;
  label: TranslationKey;
  /** Fills the area below the bar; the other tabs are not mounted. */
  Content: ComponentType<{ onBuy: (product: Product) => void }>;
}

/** In the order of the bar. A link opens one by its value: `shop?tab=history`. */
export const shopTabs: readonly ShopTab[] = [
  { value: 'purchase', label: 'shop.addKeps', Content: PurchaseTab },
  { value: 'free', label: 'shop.freeBubbles', Content: FreeCurrencyTab },
  { value: 'history', label: 'shop.kepHistory', Content: CurrencyHistoryTab },
];
