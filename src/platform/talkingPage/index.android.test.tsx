/*
 * Checks both directions of the Android page's messages, with a mocked WebView that catches
 * injected scripts and exposes its props. One test runs the script from post in a bare context and
 * looks for a dispatched event; the other calls the message handler and reads the origin that the
 * app is given.
 */
import { runInNewContext } from 'node:vm';

import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { TalkingPage } from '.';
import type { TalkingPageHandle } from './types';

/**
 * Jest lifts jest.mock above this line, and lets its factory use an outer variable like this
 * because the name begins with "mock".
 */
const mockInject = jest.fn<void, [script: string]>();
jest.mock('react-native-webview', () => {
  const { useImperativeHandle, createElement } = jest.requireActual('react');
  return {
    WebView({ ref, ...props }: { ref: never }) {
      useImperativeHandle(ref, () => ({ injectJavaScript: mockInject }));
      return createElement('WebView', props);
    },
  };
});

const SITE = 'https://site.example';

test('a message reaches the page only while it is of the right origin', () => {
  const ref = createRef<TalkingPageHandle>();
  const nothing = () => undefined;
  render(
    <TalkingPage
      ref={ref}
      address={SITE}
      title="Pay"
      onLoad={nothing}
      onMessage={nothing}
      onAddress={nothing}
    />,
  );
  ref.current?.post('"a token"', SITE);
  const script = mockInject.mock.calls[0]?.[0] ?? '';
  // Plays the page on which the script lands: it sees these three globals and no browser, and the
  // result lists the data of the events it dispatched.
  const heard = (origin: string) => {
    const dispatchEvent = jest.fn();
    const MessageEvent = jest.fn((_, { data }) => ({ data }));
    runInNewContext(script, { location: { origin }, document: { dispatchEvent }, MessageEvent });
    return dispatchEvent.mock.calls.map(([event]) => event.data);
  };
  expect(heard(SITE)).toEqual(['"a token"']);
  // This origin begins with the right one, so comparing only the start would let the message
  // through.
  expect(heard(`${SITE}.evil.example`)).toEqual([]);
});

test('a message names the origin of its sender', () => {
  const onMessage = jest.fn();
  const nothing = () => undefined;
  render(
    <TalkingPage
      address={SITE}
      title="Pay"
      onLoad={nothing}
      onMessage={onMessage}
      onAddress={nothing}
    />,
  );
  const page = screen.getByLabelText('Pay');
  // The first address loses its path and query; about:blank has an opaque origin, which URL writes
  // as the text 'null'.
  for (const url of [`${SITE}/purchase?a=1`, 'about:blank']) {
    page.props.onMessage({ nativeEvent: { data: 'hello', url } });
  }
  expect(onMessage.mock.calls.map(([{ origin }]) => origin)).toEqual([SITE, 'null']);
});
