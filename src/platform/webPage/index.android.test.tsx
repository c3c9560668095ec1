/*
 * Renders the Android page with the web view mocked as a bare element name, so that the props it
 * receives can be read.
 */
import { render, screen } from '@testing-library/react-native';

import { WebPage } from '.';

jest.mock('@expo/dom-webview', () => ({ WebView: 'WebView' }));

test('nothing loads before there is an address', () => {
  const { rerender } = render(<WebPage address="" title="Terms" />);
  expect(screen.toJSON()).toBeNull();
  rerender(<WebPage address="https://example.com" title="Terms" />);
  expect(screen.getByLabelText('Terms').props.source).toEqual({ uri: 'https://example.com' });
});
