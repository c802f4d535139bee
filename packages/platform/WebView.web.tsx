import {
  type CSSProperties,
  type ReactElement,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { platformOS } from './platformOS';

type Failure = { nativeEvent: { description: string; statusCode?: number } };

type Props = Pick<ViewProps, 'style' | 'testID'> & {
  ref?: Ref<{ stopLoading: () => void; reload: () => void }>;
  source: { uri: string };
  /** Ignored, as a frame always runs scripts. */
  javaScriptEnabled?: boolean;
  /** Called when the page itself reports a new address, as a frame doesn't. */
  onNavigationStateChange?: (state: { url: string }) => void;
  /** Ignored, as a browser shows a crashed page by itself. */
  onRenderProcessGone?: () => void;
  startInLoadingState?: boolean;
  renderLoading?: () => ReactElement;
  /** Shown when the page can't be loaded. */
  renderError?: () => ReactElement;
  onError?: (event: Failure) => void;
  onHttpError?: (event: Failure) => void;
};

/** A frame with the features of the phone's web view that the apps use. */
export function WebView({
  ref,
  onNavigationStateChange,
  source: { uri },
  startInLoadingState,
  renderLoading,
  renderError,
  onError,
  onHttpError,
  style,
  testID,
}: Props) {
  const [isLoading, setIsLoading] = useState(startInLoadingState);
  const [hasFailed, setHasFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const fail = useEffectEvent((description: string, statusCode?: number) => {
    const report = statusCode ? onHttpError : onError;
    report?.({ nativeEvent: { description, statusCode } });
  });

  // A frame doesn't report that its page failed to load. Where the browser stands in for a phone, a second
  // request checks that; elsewhere the page's server may not allow such a request.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt is another request.
  useEffect(() => {
    if (platformOS === 'web') return;
    const request = new AbortController();
    const check = async () => {
      try {
        const answer = await fetch(uri, { signal: request.signal });
        await answer.text();
        if (!answer.ok) fail(`HTTP ${answer.status}`, answer.status);
      } catch (error) {
        if (request.signal.aborted) return;
        setHasFailed(true);
        fail(String(error));
      }
    };
    check();
    return () => request.abort();
  }, [uri, attempt]);

  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(
    ref,
    () => ({
      // Nothing to stop: a page that reports its address waits by itself.
      stopLoading: () => {},
      reload() {
        setHasFailed(false);
        setAttempt(last => last + 1);
      },
    }),
    [],
  );
  const follow = useEffectEvent(({ source, data }: MessageEvent) => {
    const isPages = source !== null && source === frame.current?.contentWindow;
    if (isPages && typeof data?.address === 'string') onNavigationStateChange?.({ url: data.address });
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => follow(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  return (
    <View style={[styles.view, style]} testID={testID}>
      <iframe
        key={attempt}
        ref={frame}
        title={uri}
        src={uri}
        onLoad={() => setIsLoading(false)}
        style={FRAME}
      />
      {hasFailed ? renderError?.() : isLoading && renderLoading?.()}
    </View>
  );
}

const FRAME: CSSProperties = { flex: 1, width: '100%', border: 0 };
const styles = StyleSheet.create({ view: { flex: 1 } });
