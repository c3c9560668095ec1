import type { ReactNode } from 'react';

export interface TabItem {
  label: string;
  /** Unique within its bar. */
  value: string;
}

export interface TabPage extends TabItem {
  render: (page: { isActive: boolean; onChangeTab: (value: string) => void }) => ReactNode;
}
