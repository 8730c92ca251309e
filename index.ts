import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';

import { App } from '@/app/App';
import { prepare } from '@/app/prepare';
import { Scrap } from '@/app/scrap/Scrap';
import { preloadFirstScreen } from '@/app/screens/preloadFirstScreen';
import { begin } from '@/app/start/begin';
import { USE_SCRAP } from '@/lib/config/platform';

begin(() => {
  prepare();
  registerRootComponent(USE_SCRAP ? Scrap : App);
  preloadFirstScreen();
});
