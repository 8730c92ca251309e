import { useCallback, useId, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PortalHost as NativeHost, PortalProvider } from 'react-native-teleport';

import type { PortalHostProps } from './portalProps';
import { PortalTarget } from './portalTarget';

/** Draws its children and, above them, whatever the portals inside them hold. */
export function PortalHost({ center, children }: PortalHostProps) {
  const name = useId();
  const [modals, setModals] = useState(0);
  const addModal = useCallback(() => {
    setModals(count => count + 1);
    return () => setModals(count => count - 1);
  }, []);
  const target = useMemo(() => ({ name, addModal }), [name, addModal]);

  return (
    <PortalTarget.Provider value={target}>
      <PortalProvider>
        <View
          style={[styles.content, center && styles.centred]}
          pointerEvents="box-none"
          importantForAccessibility={modals > 0 ? 'no-hide-descendants' : 'auto'}
        >
          {children}
        </View>
        <View
          style={StyleSheet.absoluteFill}
          pointerEvents="box-none"
          accessibilityViewIsModal={modals > 0}
        >
          <NativeHost name={name} style={StyleSheet.absoluteFill} />
        </View>
      </PortalProvider>
    </PortalTarget.Provider>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  centred: { justifyContent: 'center', alignItems: 'center' },
});
