/*
 * Shows an address in a native web view that fills its parent, and renders nothing for an empty
 * address.
 */
import { WebView } from '@expo/dom-webview';
import { StyleSheet } from 'react-native';

import type { WebPageProps } from './types';

export function WebPage({ address, title }: WebPageProps) {
  if (address === '') return null;
  return <WebView source={{ uri: address }} aria-label={title} style={styles.page} />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
