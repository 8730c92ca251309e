import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';

/** The element of the nearest host above, into which a portal renders; null until the host is mounted. */
export const PortalTarget = createContext<HTMLElement | null | undefined>(undefined);

export function Portal({ children }: PropsWithChildren) {
  const layer = useContext(PortalTarget);
  if (layer === undefined) return children;
  return layer && createPortal(children, layer);
}

export function PortalHost({ center, children }: PropsWithChildren<{ center?: boolean }>) {
  const view = useRef<View>(null);
  const [layer, setLayer] = useState<HTMLElement | null>(null);
  // After the first frame: the host's own content shows first, and dialogs only open from there.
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
