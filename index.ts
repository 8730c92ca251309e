import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';

import { App } from '@/app/App';
import { prepare } from '@/app/prepare';
import { Scrap } from '@/app/scrap/Scrap';
import { USE_SCRAP } from '@/lib/config/platform';

prepare();
registerRootComponent(USE_SCRAP ? Scrap : App);
