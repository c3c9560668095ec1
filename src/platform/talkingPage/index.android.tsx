import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

import type { TalkingPageProps } from './types';

/** Fits the page to the phone, and lets the app hear what it would show in a dialog. */
const PREPARE = `
  var meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no';
  document.head.appendChild(meta);
  window.alert = function (text) { window.ReactNativeWebView.postMessage(String(text)); };
  true;`;

function originOf(address: string): string {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
}

/** The page itself compares its origin: by the time this runs it may have moved on. */
const deliver = (text: string, origin: string) => `
  if (location.origin === ${JSON.stringify(origin)}) {
    document.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }));
  }
  true;`;

export function TalkingPage({
  ref,
  address,
  title,
  onLoad,
  onMessage,
  onAddress,
}: TalkingPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    post: (text, origin) => view.current?.injectJavaScript(deliver(text, origin)),
  }));

  return (
    <WebView
      ref={view}
      source={{ uri: address }}
      accessibilityLabel={title}
      incognito
      cacheEnabled={false}
      originWhitelist={['*']} // the payment providers' own pages open in it
      injectedJavaScript={PREPARE}
      onLoadEnd={onLoad}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onMessage={({ nativeEvent: { data, url } }) =>
        onMessage({ text: data, origin: originOf(url) })
      }
    />
  );
}
