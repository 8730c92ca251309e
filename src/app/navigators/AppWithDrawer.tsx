import { useFeatures } from '@/core/toggles';
import { dev } from '@/lib/config';

import { lazyScreen } from '../screens/lazyScreen';
import { AppStack } from './AppStack';

const AppInDrawer = lazyScreen(() => import('./AppInDrawer').then(module => module.AppInDrawer));

/** Users without the debug tools never load their code. */
export function AppWithDrawer() {
  const { hasDebugDrawer } = useFeatures();
  return dev() || hasDebugDrawer ? <AppInDrawer /> : <AppStack />;
}
