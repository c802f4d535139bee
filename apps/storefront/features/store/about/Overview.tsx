import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Text } from '@storefront/design/text/Text';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStoreInfo } from '../data/StoreContext';
import type { StoreSettings } from '../data/StoreDetail';
import { ShopDeliveryDetails } from '../delivery/ShopDeliveryDetails';
import { getReturnSettingInfoText } from '../logic/getReturnSettingInfoText';
import { StoreClosedContent } from '../StoreClosedContent';
import { AboutHeader } from './AboutHeader';
import { CancellationPolicyList } from './CancellationPolicyList';
import { OVERVIEW_COPIES } from './copies';
import { ReturnPolicyText } from './ReturnPolicyText';
import { StoreContactDetails } from './StoreContactDetails';

/** The store's details and terms. */
export function Overview() {
  const { enabled, settings } = useStoreInfo();
  if (enabled === false) return <ClosedOverview />;
  return (
    <View style={styles.page}>
      <AboutHeader />
      <Divider />
      <ShopDeliveryDetails fontCategory="b1" />
      {settings.returnPolicy ? (
        <ReturnPolicyBlock policy={settings.returnPolicy} returnSettings={settings.returnSettings} />
      ) : null}
      <Block title={OVERVIEW_COPIES.CANCELLATION}>
        <CancellationPolicyList />
      </Block>
      <Divider />
      <Block title={OVERVIEW_COPIES.STORE_INFO}>
        <StoreContactDetails />
      </Block>
    </View>
  );
}

function ClosedOverview() {
  const size = useScreenSize();
  const isWide = size === ScreenSize.Medium || size === ScreenSize.Large;
  return (
    <View style={styles.page}>
      <AboutHeader />
      {isWide ? (
        <StoreClosedContent flex={1} />
      ) : (
        <>
          <Divider />
          <Text category="b1" color="medium">
            {OVERVIEW_COPIES.CLOSED}
          </Text>
          <Divider />
        </>
      )}
    </View>
  );
}

type ReturnPolicyProps = { policy: string } & Pick<StoreSettings, 'returnSettings'>;

function ReturnPolicyBlock({ policy, returnSettings }: ReturnPolicyProps) {
  const { enabled, duration, unit } = returnSettings ?? {};
  const period = returnSettings && getReturnSettingInfoText(enabled, duration, unit);
  return (
    <View style={styles.returns}>
      <Block title={OVERVIEW_COPIES.RETURNS}>
        {!!period && (
          <View style={styles.row}>
            <SvgIcon icon="Timer" width={16} height={16} color="color-basic-60" />
            <Text category="b2" color="color-basic-60" style={styles.period}>
              {period}
            </Text>
          </View>
        )}
        <ReturnPolicyText policy={policy} />
      </Block>
    </View>
  );
}

const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text category="h4" weight="bold" accessibilityRole="header">
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 24, padding: 16 },
  block: { gap: 8 },
  returns: { width: '90%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  period: { flexShrink: 1 },
});
