/*
 * Shared shapes for tab bars and pages; they describe data and callbacks only and leave nothing at
 * run time.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface TabItem {
  label: string;
  /** Unique within its bar. */
  value: string;
}

/** What every tab bar takes. */
export interface TabBarProps {
  tabs: readonly TabItem[];
  /**
   * The `value` of the chosen tab, owned by the caller.
   */
  value: string;
  onChangeTab: (value: string) => void;
  animationDisabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

export interface TabPage extends TabItem {
  render: (page: { isActive: boolean; onChangeTab: (value: string) => void }) => ReactNode;
}
