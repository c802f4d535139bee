import { OUT_OF_REACH } from '@platform/outOfReach';
import {
  createContext,
  type ReactNode,
  Suspense,
  use,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { portalContexts } from './portalContexts';

type Layer = { id: string; content: ReactNode; isModal: boolean };

function createLayers() {
  let layers: Layer[] = [];
  const listeners = new Set<() => void>();
  const change = (next: Layer[]) => {
    layers = next;
    for (const listener of listeners) listener();
  };

  return {
    read: () => layers,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** A known layer keeps its place, a new one comes on top. */
    put(layer: Layer) {
      const isKnown = layers.some(({ id }) => id === layer.id);
      change(isKnown ? layers.map(old => (old.id === layer.id ? layer : old)) : [...layers, layer]);
    },
    remove(id: string) {
      change(layers.filter(layer => layer.id !== id));
    },
  };
}

const PortalContext = createContext<ReturnType<typeof createLayers> | undefined>(undefined);

/** Whether a modal overlay lies over whoever reads it. */
export const IsCoveredContext = createContext(false);

type Props = {
  children: ReactNode;
  /** Keeps screen reader and keyboard out of everything below while this is shown. */
  isModal?: boolean;
};

/** Draws its children above every screen of the nearest host; without a host, above its own parent. */
export function Portal({ children, isModal = false }: Props) {
  const host = use(PortalContext);
  const id = useId();
  const [contexts] = useState(() => [...portalContexts]);
  let content = children;
  for (const Context of contexts) content = <Context value={use(Context)}>{content}</Context>;

  useLayoutEffect(() => host?.put({ id, content, isModal }));
  useLayoutEffect(() => () => host?.remove(id), [host, id]);

  return host ? null : <LayerView>{children}</LayerView>;
}

export function PortalHost({ children }: { children: ReactNode }) {
  const [host] = useState(createLayers);
  return (
    <PortalContext value={host}>
      <Screens host={host}>{children}</Screens>
      <Layers host={host} />
    </PortalContext>
  );
}

type HostProps = { host: ReturnType<typeof createLayers> };

function Screens({ host, children }: HostProps & { children: ReactNode }) {
  const isCovered = useSyncExternalStore(
    host.subscribe,
    () => host.read().some(({ isModal }) => isModal),
    () => false,
  );
  return (
    <View style={styles.screens} {...(isCovered && OUT_OF_REACH)}>
      <IsCoveredContext value={isCovered}>{children}</IsCoveredContext>
    </View>
  );
}

function Layers({ host }: HostProps) {
  const layers = useSyncExternalStore(host.subscribe, host.read, host.read);
  const topModal = layers.findLastIndex(({ isModal }) => isModal);
  return layers.map(({ id, content }, index) => (
    <LayerView key={id} isCovered={index < topModal}>
      {content}
    </LayerView>
  ));
}

/** An overlay that waits for data must not take the screens below with it. */
function LayerView({ isCovered = false, children }: { isCovered?: boolean; children: ReactNode }) {
  return (
    <View style={styles.layer} pointerEvents="box-none" {...(isCovered && OUT_OF_REACH)}>
      <IsCoveredContext value={isCovered}>
        <Suspense>{children}</Suspense>
      </IsCoveredContext>
    </View>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  layer: StyleSheet.absoluteFill,
});
