import { registerRootComponent } from 'expo';
import { createElement, type ComponentType } from 'react';

import { App } from '@/app/App';
import { prepareApp } from '@/app/entry';
import { lazyScreen } from '@/app/navigation/lazyScreen';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';

prepareApp();

let Root: ComponentType<object> = App;
// Only a build for development and tests opens routes by name and holds the pages under /dev.
if (__DEV__ || process.env.EXPO_PUBLIC_GALLERY) {
  Object.assign(globalThis, { openRoute: navigate, navigationRef });
  const path = globalThis.location?.pathname;
  if (path === '/dev/widgets') Root = lazyScreen(() => import('@/app/Gallery'));
  if (path === '/dev/unconnected') {
    const devPage = lazyScreen(() => import('@/app/Unconnected'));
    Root = function DevApp() {
      return createElement(App, { devPage });
    };
  }
}
registerRootComponent(Root);
