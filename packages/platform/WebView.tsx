import { type Ref, useReducer } from 'react';
import { WebView as NativeWebView, type WebViewProps } from 'react-native-webview';

type Props = WebViewProps & { ref?: Ref<NativeWebView<object>> };

/** Shows a web page. */
export function WebView(props: Props) {
  const [attempt, beginAnew] = useReducer((count: number) => count + 1, 0);
  return (
    <NativeWebView<object>
      key={attempt}
      // Opens links for a new window in this view, as the new window would be invisible.
      setSupportMultipleWindows={false}
      // When memory is short, Android ends the page while another app is in front, and the view would stay
      // empty.
      onRenderProcessGone={beginAnew}
      {...props}
    />
  );
}
