import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';

import { App } from '@/app/App';
import { Scrap } from '@/app/scrap/Scrap';
import { begin } from '@/app/start/begin';
import { USE_SCRAP } from '@/lib/config/platform';

begin(() => registerRootComponent(USE_SCRAP ? Scrap : App));
