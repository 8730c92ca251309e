import { RefreshControl as PlatformControl } from 'react-native';
import type { RefreshControlProps } from 'react-native';

import { Colors } from '@/core/theme';

export const RefreshControl = (props: RefreshControlProps) => (
  <PlatformControl
    tintColor={Colors.veryDark}
    colors={[Colors.primaryColor]}
    progressViewOffset={40}
    {...props}
  />
);
