import {
  createContext,
  type PropsWithChildren,
  useCallback,
  useContext,
  useId,
  useMemo,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Portal as NativePortal,
  PortalHost as NativeHost,
  PortalProvider,
} from 'react-native-teleport';

interface Target {
  name: string;
  /** Hides what lies below from screen readers until the returned function is called. */
  addModal: () => () => void;
}

/** The nearest host above, into which a portal renders. */
export const PortalTarget = createContext<Target | undefined>(undefined);

/** The `addModal` of the host that the surrounding portal renders into; undefined outside of portals. */
export const AddModal = createContext<Target['addModal'] | undefined>(undefined);

/** Renders its children above the nearest `PortalHost`. They keep the contexts of the portal's place. */
export function Portal({ children }: PropsWithChildren) {
  const target = useContext(PortalTarget);
  if (!target) return <View style={StyleSheet.absoluteFill}>{children}</View>;
  return (
    <NativePortal hostName={target.name} style={StyleSheet.absoluteFill}>
      <AddModal.Provider value={target.addModal}>{children}</AddModal.Provider>
    </NativePortal>
  );
}

interface PortalHostProps extends PropsWithChildren {
  /** Centres the content. */
  center?: boolean;
}

/** Renders its children and, above them, the content of all portals inside them. */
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
