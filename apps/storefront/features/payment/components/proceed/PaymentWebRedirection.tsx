import { WebView } from '@platform/WebView';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useHoldsScreens } from '@storefront/navigation/ScreenFrame';
import { getUrlSearchParams } from '@storefront/shell/getUrlSearchParams';
import { GenericErrorView } from '@storefront/ui-kit/errors/GenericErrorView';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { PageSpinner } from '@storefront/ui-kit/loaders/PageSpinner';
import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isReturnAddress } from '../../logic/paymentRedirect';

type Props = {
  url: string;
  /**
   * Called when the gateway has led back, with its address's query, or when the shopper has closed the page.
   */
  callback: (kind: 'redirect' | 'back', query?: Record<string, string | null>) => void;
};

const BAR_HEIGHT = 64;

/** The gateway's page for payments by card or bank. */
export function PaymentWebRedirection({ url, callback }: Props) {
  const { value } = useTheme();
  const { top, left, right, bottom } = useSafeAreaInsets();
  const page = useRef<ComponentRef<typeof WebView>>(null);
  const hasReturned = useRef(false);
  // Keeps the screen when the session ends, as the payment goes on at the bank.
  useHoldsScreens();

  // The page still reports addresses while it is being stopped.
  const follow = ({ url: address }: { url: string }) => {
    if (hasReturned.current || !isReturnAddress(address)) return;
    hasReturned.current = true;
    page.current?.stopLoading();
    callback('redirect', getUrlSearchParams(address));
  };

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar
        translucent
        backgroundColor={value['color-background-primary']}
        barStyle="dark-content"
      />
      <View
        style={[
          styles.bar,
          {
            paddingTop: top,
            paddingHorizontal: Math.max(left, right) + SpacingValue['space-medium'],
            backgroundColor: value['color-background-primary'],
            borderBottomColor: value['color-basic-15'],
          },
        ]}
      >
        <SvgIcon
          icon="Close"
          width={16}
          height={16}
          hitSlop={16}
          accessibilityLabel="Close"
          onPress={() => callback('back')}
        />
        <Text weight="bold" role="heading">
          Make Payment
        </Text>
      </View>
      <WebView
        ref={page}
        source={{ uri: url }}
        javaScriptEnabled
        onNavigationStateChange={follow}
        // A reloaded page might take the money twice.
        onRenderProcessGone={() => callback('back')}
        startInLoadingState
        renderLoading={() => (
          <View style={StyleSheet.absoluteFill}>
            <PageSpinner />
          </View>
        )}
        renderError={() => (
          <View style={StyleSheet.absoluteFill}>
            <GenericErrorView onRetry={() => page.current?.reload()} />
          </View>
        )}
        // Leaves the page's lower end, with its buttons, above the phone's bar.
        style={[styles.screen, { marginBottom: bottom }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingValue['space-large'],
    minHeight: BAR_HEIGHT,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
