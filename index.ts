import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

import { App } from '@/app/App';
import { prepareApp } from '@/app/entry';
import { lazyScreen } from '@/app/navigation/lazyScreen';
import { navigate } from '@/core/navigation/navigationRef';

prepareApp();

let Root: ComponentType<object> = App;
// Only a build for development and tests opens routes by name and holds the page that shows every widget.
if (process.env.EXPO_PUBLIC_GALLERY) {
  Object.assign(globalThis, { openRoute: navigate });
  if (globalThis.location?.pathname === '/dev/widgets') Root = lazyScreen(() => import('@/app/Gallery'));
}
registerRootComponent(Root);
