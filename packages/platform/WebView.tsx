import { type Ref, useReducer } from 'react';
import { WebView as NativeWebView, type WebViewProps } from 'react-native-webview';

type Props = WebViewProps & { ref?: Ref<NativeWebView<object>> };

/** A page of the web. */
export function WebView(props: Props) {
  const [attempt, beginAnew] = useReducer((count: number) => count + 1, 0);
  return (
    <NativeWebView<object>
      key={attempt}
      // A link that asks for a window of its own would open one that nobody sees.
      setSupportMultipleWindows={false}
      // Short of memory, Android ends the page while another app is in front, and leaves an empty view.
      onRenderProcessGone={beginAnew}
      {...props}
    />
  );
}
