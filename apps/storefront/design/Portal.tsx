import { DoublePressLayer, useCovers } from '@platform/covers';
import { createListeners } from '@platform/createListeners';
import { OUT_OF_REACH } from '@platform/outOfReach';
import { OuterScreenContext, useIsInFront } from '@platform/useIsInFront';
import {
  LinkingContext,
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
  PreventRemoveContext,
  ThemeContext,
} from '@react-navigation/native';
import { contexts as ownContexts } from '@storefront/shell/createContext';
import {
  Component,
  type Context,
  // biome-ignore lint/style/noRestrictedImports: these tell of a place on the screen, which no overlay shares
  createContext,
  type ReactNode,
  Suspense,
  use,
  useEffect,
  useId,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, TextInput, View, type ViewInstance } from 'react-native';

/** Contexts of libraries, which an overlay's content needs, too. */
const LIBRARY_CONTEXTS = [
  OuterScreenContext,
  LinkingContext,
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
  PreventRemoveContext,
  ThemeContext,
] as Context<unknown>[];

type Layer = {
  id: string;
  content: ReactNode;
  isModal: boolean;
  /** The screen that opened the overlay is in front. */
  isShown: boolean;
  onError: (error: unknown) => void;
};

function createLayers() {
  let layers: Layer[] = [];
  const { subscribe, tell } = createListeners();
  const change = (next: Layer[]) => {
    layers = next;
    tell();
  };

  return {
    read: () => layers,
    subscribe,
    /** Replaces a known layer in its place; adds a new one on top. */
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

/** Whether a modal overlay covers the component that reads this. */
export const IsCoveredContext = createContext(false);

type Props = {
  children: ReactNode;
  /** Keeps screen readers and the keyboard out of everything below while the overlay shows. */
  isModal?: boolean;
  /** Only waits: the steppers below can be pressed on as soon as it goes. */
  isLoader?: boolean;
};

/**
 * Draws its children above every screen of the nearest host; without a host, above its own parent. They still
 * belong to the screen that opened them: they read its contexts, fail into its error boundary, and are hidden
 * while it is.
 */
export function Portal({ children, isModal = false, isLoader = false }: Props) {
  const host = use(PortalContext);
  const id = useId();
  const isShown = useIsInFront();
  useCovers(isModal && isShown, !isLoader);
  const [failure, setFailure] = useState<{ error: unknown }>();
  const [contexts] = useState(() => [...LIBRARY_CONTEXTS, ...ownContexts]);
  let content = children;
  for (const Context of contexts) content = <Context value={use(Context)}>{content}</Context>;

  useLayoutEffect(() =>
    host?.put({ id, content, isModal, isShown, onError: error => setFailure({ error }) }),
  );
  // Not a layout effect: React also cleans those up while the owner waits for data, and text typed into a
  // sheet must survive that.
  useEffect(() => () => host?.remove(id), [host, id]);

  if (failure) throw failure.error;
  return host ? null : <LayerView>{children}</LayerView>;
}

export function PortalHost({ children }: { children: ReactNode }) {
  const [host] = useState(createLayers);
  return (
    <PortalContext value={host}>
      <Screens host={host}>{children}</Screens>
      <Layers host={host} />
      <DoublePressLayer />
    </PortalContext>
  );
}

type HostProps = { host: ReturnType<typeof createLayers> };

const covers = ({ isModal, isShown }: Layer) => isModal && isShown;

/**
 * A view of its own even where no style asks for one: otherwise Android would add it when an overlay covers
 * the screens, and take its content out of the window to do so. Maps would start anew, and fields lose their
 * focus.
 */
function Screens({ host, children }: HostProps & { children: ReactNode }) {
  const isCovered = useSyncExternalStore(
    host.subscribe,
    () => host.read().some(covers),
    () => false,
  );
  return (
    <View collapsable={false} style={styles.screens} {...(isCovered && OUT_OF_REACH)}>
      <IsCoveredContext value={isCovered}>{children}</IsCoveredContext>
    </View>
  );
}

function Layers({ host }: HostProps) {
  const layers = useSyncExternalStore(host.subscribe, host.read, host.read);
  const topModal = layers.findLastIndex(covers);
  return layers.map(({ id, content, isShown, onError }, index) => (
    <LayerView key={id} isCovered={index < topModal} isShown={isShown}>
      <LayerBoundary onError={onError}>{content}</LayerBoundary>
    </LayerView>
  ));
}

type LayerViewProps = {
  isCovered?: boolean;
  isShown?: boolean;
  children: ReactNode;
};

function LayerView({ isCovered = false, isShown = true, children }: LayerViewProps) {
  const layer = useRef<ViewInstance>(null);

  // Otherwise the phone's keyboard would stay, and type into a covered field.
  useEffect(() => {
    if (isShown) return;
    const field = TextInput.State.currentlyFocusedInput?.();
    if (field && layer.current?.contains(field)) field.blur();
  }, [isShown]);

  return (
    <View
      ref={layer}
      collapsable={false}
      style={[styles.layer, !isShown && styles.away]}
      pointerEvents="box-none"
      {...((isCovered || !isShown) && OUT_OF_REACH)}
    >
      <IsCoveredContext value={isCovered}>
        {/* An overlay that waits for data must not take the screens below with it. */}
        <Suspense>{children}</Suspense>
      </IsCoveredContext>
    </View>
  );
}

/** Passes a failure to the overlay's owner, which throws it into the screen's own error boundary. */
class LayerBoundary extends Component<Pick<Layer, 'onError'> & { children: ReactNode }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    this.props.onError(error);
  }

  override render() {
    return !this.state.hasFailed && this.props.children;
  }
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  layer: StyleSheet.absoluteFill,
  // Moved away instead of `display: none`, for which the phone drops the views, and with them their scroll
  // position.
  away: { transform: [{ translateY: -10_000 }] },
});
