import { useOnMount } from '@platform/useOnMount';
import { Text } from '@storefront/design/text/Text';
import { ANALYTIC_CONSTANTS } from '@storefront/features/account/events';
import { CredentialContext } from '@storefront/features/account/login-sheet/CredentialContext';
import {
  LOADER_IMAGE_DIMENSIONS,
  LOADER_TIME,
  MAX_BOTTOM_SHEET_HEIGHT,
} from '@storefront/features/account/login-sheet/constants';
import { COPIES } from '@storefront/features/account/login-sheet/copies';
import type { StepProps } from '@storefront/features/account/login-sheet/stepProps';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { use, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

/** "Loader": shows for a moment who runs the checkout. */
export function LoadingScreen({ analyticsContext }: Pick<StepProps, 'analyticsContext'>) {
  const { setScreen } = use(CredentialContext);

  useOnMount(() =>
    Analytics.impressionEvent({ category: ANALYTIC_CONSTANTS.LOADER_HALF_CARD, context: analyticsContext }),
  );

  useEffect(() => {
    const timer = setTimeout(setScreen, LOADER_TIME, 'PhoneNo');
    return () => clearTimeout(timer);
  }, [setScreen]);

  return (
    <View style={styles.page}>
      <Text category="b1" color="medium">
        {COPIES.SECURED_WITH}
      </Text>
      <CdnImage
        id="doriv/brenzo_doriv_logo_new"
        isImageKitEnabled
        {...LOADER_IMAGE_DIMENSIONS}
        style={styles.logo}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { minHeight: MAX_BOTTOM_SHEET_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  logo: { height: 100 },
});
