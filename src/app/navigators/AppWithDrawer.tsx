import { useFeatures } from '@/core/toggles';
import { dev } from '@/lib/config';

import { lazyScreen } from '../screens/lazyScreen';
import { AppStack } from './AppStack';

const AppInDrawer = lazyScreen(() => import('./AppInDrawer').then(module => module.AppInDrawer));

/** Users have no debug tools, and nothing of them loads. */
export function AppWithDrawer() {
  const { hasDebugDrawer } = useFeatures();
  return dev() || hasDebugDrawer ? <AppInDrawer /> : <AppStack />;
}
