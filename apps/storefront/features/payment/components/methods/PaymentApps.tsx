import { Picture } from '@platform/Picture';
import { RadioButton } from '@storefront/design/controls/RadioButton';
import { Stack } from '@storefront/design/layout/Stack';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { usePaymentDispatch, usePaymentSelector } from '../../data/PaymentContext';
import { usePaymentOrder } from '../../data/usePaymentOrder';
import { useSelectedPaymentMethod } from '../../data/useSelectedPaymentMethod';
import { PAYMENT_EVENTS, PAYNOW_METHOD_ANALYTICS } from '../../events';
import { getFormattedTitle } from '../../logic/findUpiApps';
import { CUSTOM_UPI_LABEL, UPI_APPS, type UpiAppEntry } from '../../logic/upiApps';
import { usePaymentEventContext } from '../../logic/usePaymentEventContext';
import { ItemDivider } from '../ItemDivider';
import { NewUPI } from './NewUPI';

const MOST_AT_ONCE = 4;
const SHOWN_FIRST = 3;

/** The UPI apps on this phone, and a field for another UPI id. */
export function PaymentApps({ apps }: { apps: readonly UpiAppEntry[] }) {
  const context = usePaymentEventContext();
  const dispatch = usePaymentDispatch();
  const paymentInProgress = usePaymentSelector(state => state.paymentInProgress);
  const isTyped = useSelectedPaymentMethod({ category: 'NEW', type: 'UPI', value: CUSTOM_UPI_LABEL });
  const [isWhole, setIsWhole] = useState(false);
  const isCut = !isWhole && apps.length > MOST_AT_ONCE;

  const select = ({ label, packageName }: UpiAppEntry) => {
    Analytics.clickEvent({
      category: PAYNOW_METHOD_ANALYTICS.SELECT_UPI_APP,
      context: { ...context, selectedUpiMethod: label },
    });
    dispatch({
      type: 'UPDATE_SELECTED_PAYMENT_METHOD',
      payload: { category: 'NEW', type: 'UPI', value: label, packageName },
    });
  };
  return (
    <Stack spacing="space-medium">
      {(isCut ? apps.slice(0, SHOWN_FIRST) : apps)
        .filter(({ label, packageName }) => label && packageName)
        .map(app => (
          <Stack key={`${app.label} ${app.packageName}`} spacing="space-medium">
            <ItemDivider />
            <PaymentApp app={app} onPress={() => select(app)} />
          </Stack>
        ))}
      {isCut && (
        <Stack spacing="space-medium">
          <ItemDivider />
          <Text
            category="b2"
            weight="bold"
            color="color-warning-800"
            role="button"
            onPress={() => setIsWhole(true)}
            style={styles.more}
          >
            View more UPI options
          </Text>
        </Stack>
      )}
      {isTyped && <NewUPI paymentInProgress={paymentInProgress} />}
    </Stack>
  );
}

function PaymentApp({ app, onPress }: { app: UpiAppEntry; onPress: () => void }) {
  const { value } = useTheme();
  const { label, icon } = app;
  const isSelected = useSelectedPaymentMethod({ category: 'NEW', type: 'UPI', value: label });
  const title = label === CUSTOM_UPI_LABEL ? UPI_APPS.CUSTOM_UPI.name : getFormattedTitle(label);
  const event = { category: PAYMENT_EVENTS.UPI_APP, label: usePaymentOrder()?.id, context: label };

  const press = () => {
    Analytics.clickEvent(event);
    // Selecting anew would forget the verified UPI id.
    if (!isSelected) onPress();
  };
  return (
    <InView onChange={isInView => isInView && Analytics.impressionEvent(event)}>
      <Pressable onPress={press} accessible={false} tabIndex={-1} style={styles.row}>
        <View style={[styles.logo, { borderColor: value['color-basic-15'] }]}>
          <AppLogo icon={icon || UPI_APPS.CUSTOM_UPI.intentLogoUrl} />
        </View>
        <Text weight="medium" style={styles.title}>
          {title}
        </Text>
        <RadioButton checked={isSelected} onChange={press} aria-label={title} />
      </Pressable>
    </InView>
  );
}

/** The host sends pictures with its apps; all others are on the media host. */
const AppLogo = ({ icon }: { icon: string }) =>
  icon.startsWith('doriv/') ? (
    <CdnImage id={icon} width={38} height={32} format="png" resizeMode="contain" />
  ) : (
    <Picture source={{ uri: `data:image/png;base64,${icon}` }} style={styles.picture} />
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-small'] },
  logo: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 24,
  },
  picture: { width: 32, height: 32 },
  title: { flex: 1 },
  more: { textAlign: 'center' },
});
