import { WebView } from '@platform/WebView';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { TERMS_AND_CONDITIONS_URL } from '@storefront/shell/constants/addresses';
import { withResetErrorBoundary } from '@storefront/shell/ResetErrorBoundary';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageSpinner } from '../PageSpinner';

/** The platform's published terms of use. */
export function TermsAndConditionsScreen() {
  const [failure, setFailure] = useState<string | null>(null);
  useEffect(() => Analytics.impressionEvent({ category: 'account-terms-and-conditions' }), []);
  if (failure !== null) throw new Error(failure);

  const fail = (event: { nativeEvent: { description: string } }) => setFailure(event.nativeEvent.description);
  return (
    <WebView
      source={{ uri: TERMS_AND_CONDITIONS_URL }}
      startInLoadingState
      renderLoading={() => (
        // Beside the web view it would take half the page.
        <View style={StyleSheet.absoluteFill}>
          <PageSpinner />
        </View>
      )}
      onError={fail}
      onHttpError={fail}
    />
  );
}

export const TermsAndConditions = withResetErrorBoundary(TermsAndConditionsScreen);
