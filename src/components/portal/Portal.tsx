import { type PropsWithChildren, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Portal as NativePortal } from 'react-native-teleport';

import { PortalTarget } from './portalTarget';

/** Draws its children over the nearest `PortalHost`; they keep the contexts of the place that holds the portal. */
export function Portal({ children }: PropsWithChildren) {
  const target = useContext(PortalTarget);
  if (!target) return <View style={StyleSheet.absoluteFill}>{children}</View>;
  return (
    <NativePortal hostName={target.name} style={StyleSheet.absoluteFill}>
      {children}
    </NativePortal>
  );
}
