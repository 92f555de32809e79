/*
 * Renders the page with a mocked web view that draws nothing but keeps its latest props, so that
 * each test calls the handlers by hand as the library would.
 */
import { Linking } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { act, create } from 'react-test-renderer';

import { WebPage } from './WebPage';

let mockPage: WebViewProps;
let mockBuilt = 0;
jest.mock('react-native-webview', () => {
  const { useState } = jest.requireActual('react');
  const WebView = (page: WebViewProps) => {
    // The initializer runs once for each mounted instance: rendering again leaves the count alone,
    // and only a new web view raises it.
    useState(() => (mockBuilt += 1));
    mockPage = page;
    return null;
  };
  return { WebView };
});

const open = (isShop: boolean) =>
  act(async () => void create(<WebPage url="https://shop.test" isShop={isShop} />));

test('the shop may ask for a payment, other pages may not, and none starts an app of its choice', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  for (const isShop of [false, true]) {
    await open(isShop);
    for (const url of ['upi://pay?pa=shop', 'intent://pay#Intent;end', 'https://shop.test/cart']) {
      const stays = mockPage.onShouldStartLoadWithRequest?.({ url } as never);
      expect(stays).toBe(url.startsWith('https:'));
    }
  }
  // Of six requests one goes outside: the shop's `upi:` address. The `intent:` one is refused even
  // to the shop.
  expect(opened.mock.calls).toEqual([['upi://pay?pa=shop']]);
});

test('a page whose process Android has ended is built anew', async () => {
  await open(false);
  const before = mockBuilt;
  await act(async () => mockPage.onRenderProcessGone?.({} as never));
  expect(mockBuilt).toBe(before + 1);
});
