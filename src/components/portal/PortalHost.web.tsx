import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PortalHostProps } from './portalProps';
import { PortalTarget } from './portalTarget.web';

export function PortalHost({ center, children }: PortalHostProps) {
  const view = useRef<View>(null);
  const [layer, setLayer] = useState<HTMLElement | null>(null);
  // After the first frame: what the host holds is seen first, and a dialog only opens from that.
  useEffect(() => setLayer(view.current as HTMLElement | null), []);
  return (
    <PortalTarget.Provider value={layer}>
      <View style={[styles.content, center && styles.centred]}>{children}</View>
      <View ref={view} style={StyleSheet.absoluteFill} pointerEvents="box-none" />
    </PortalTarget.Provider>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  centred: { justifyContent: 'center', alignItems: 'center' },
});
