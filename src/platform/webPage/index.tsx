/*
 * Shows the address in a borderless iframe, or nothing while it is empty.
 */
import type { WebPageProps } from './types';

export function WebPage({ address, title }: WebPageProps) {
  if (address === '') return null;
  return <iframe src={address} title={title} style={{ flex: 1, border: 0 }} />;
}
