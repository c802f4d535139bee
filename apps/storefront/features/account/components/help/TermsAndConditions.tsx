import { WebView } from '@platform/WebView';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { TERMS_AND_CONDITIONS_URL } from '@storefront/shell/constants/addresses';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { PageSpinner } from '@storefront/ui-kit/loaders/PageSpinner';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ACCOUNT_EVENTS } from '../../events';

const siteOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

/** The platform's published terms of use. */
export function TermsAndConditions() {
  const openLink = useLinking();
  const { bottom } = useSafeAreaInsets();
  const [failure, setFailure] = useState<string | null>(null);
  useEffect(() => Analytics.impressionEvent({ category: ACCOUNT_EVENTS.TERMS_PAGE }), []);
  if (failure !== null) throw new Error(failure);

  const fail = (event: { nativeEvent: { description: string } }) => setFailure(event.nativeEvent.description);
  // The web view shows no address, so other sites open in the browser.
  const staysHere = ({ url }: { url: string }) => {
    const isOwn = siteOf(url) === siteOf(TERMS_AND_CONDITIONS_URL);
    if (!isOwn) openLink(url);
    return isOwn;
  };
  return (
    <WebView
      source={{ uri: TERMS_AND_CONDITIONS_URL }}
      onShouldStartLoadWithRequest={staysHere}
      startInLoadingState
      renderLoading={() => (
        // Laid over the web view, which would otherwise share the page with the spinner.
        <View style={StyleSheet.absoluteFill}>
          <PageSpinner />
        </View>
      )}
      onError={fail}
      onHttpError={fail}
      style={{ marginBottom: bottom }}
    />
  );
}
