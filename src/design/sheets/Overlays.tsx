import {
  createContext,
  type ReactNode,
  use,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { ReachableView } from '@/design/frames/ReachableView';
import { Emitter } from '@/emitter';

interface Layer {
  id: string;
  content: ReactNode;
}

function createLayers() {
  let layers: readonly Layer[] = [];
  const changes = new Emitter<{ layers: [] }>();

  function change(next: readonly Layer[]) {
    layers = next;
    changes.emit('layers');
  }

  return {
    get: () => layers,
    subscribe: (listener: () => void) => changes.on('layers', listener),
    put(id: string, content: ReactNode) {
      const isKnown = layers.some((layer) => layer.id === id);
      change(
        isKnown
          ? layers.map((layer) => (layer.id === id ? { id, content } : layer))
          : [...layers, { id, content }],
      );
    },
    remove: (id: string) => change(layers.filter((layer) => layer.id !== id)),
  };
}

const LayersContext = createContext<ReturnType<typeof createLayers> | null>(null);

/** Holds the routed screen, and above it, tab bar included, whatever stands in an `Overlay`. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const [store] = useState(createLayers);
  const layers = useSyncExternalStore(store.subscribe, store.get, store.get);

  return (
    <LayersContext value={store}>
      <View style={styles.fill}>
        <ReachableView style={styles.fill} isReachable={layers.length === 0}>
          {children}
        </ReachableView>
        {layers.map(({ id, content }, index) => (
          <ReachableView
            key={id}
            isReachable={index === layers.length - 1}
            style={StyleSheet.absoluteFill}
            pointerEvents="box-none"
          >
            {content}
          </ReachableView>
        ))}
      </View>
    </LayersContext>
  );
}

/**
 * Draws its content over the whole app for as long as it is mounted, and redraws it with its
 * owner. The content stands outside the routes: it gets route parameters from its owner, as props.
 */
export function Overlay({ children }: { children: ReactNode }) {
  const store = use(LayersContext);
  const id = useId();

  useLayoutEffect(() => store?.put(id, children), [store, id, children]);
  useLayoutEffect(() => () => store?.remove(id), [store, id]);

  // Without a host, as in the test of a single page, it is drawn in place.
  return store ? null : children;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
