import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PortalTarget } from './portalTarget.web';

export function PortalHost({ children }: PropsWithChildren) {
  const [layer, setLayer] = useState<HTMLElement | null>(null);
  return (
    <PortalTarget.Provider value={layer}>
      <View style={styles.content}>{children}</View>
      <View
        ref={view => setLayer(view as unknown as HTMLElement | null)}
        style={StyleSheet.absoluteFill}
        pointerEvents="box-none"
      />
    </PortalTarget.Provider>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
