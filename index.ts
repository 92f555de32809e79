import { registerRootComponent } from 'expo';

import { App } from '@/app/App';
import { prepareApp } from '@/app/entry';

prepareApp();
registerRootComponent(App);
