import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DELIVERY_COPY } from '../copies';
import { useStoreInfo } from '../data/StoreContext';
import { useHasPhysicalProducts } from '../data/useGetProducts';
import { ShopDeliveryDetails } from '../delivery/ShopDeliveryDetails';
import { SF_ANALYTICS_EVENT_NAMES } from '../events';
import { ExpansionTile } from '../sections/ExpansionTile';
import { SectionHeading } from '../sections/SectionHeading';
import { TEST_IDS_SF } from '../testIds';
import { CancellationPolicyList } from './CancellationPolicyList';
import { OVERVIEW_COPIES } from './copies';
import { ReturnPolicyText } from './ReturnPolicyText';
import { StoreContactDetails } from './StoreContactDetails';

type Tile = { title: string; body: ReactNode; testID: string; iconTestID: string; analyticsEvent: string };

/** The essentials of the About tab, at the end of the store's front. */
export function AboutSection() {
  const { returnPolicy } = useStoreInfo().settings;
  const hasPhysicalProducts = useHasPhysicalProducts();
  const delivery: Tile = {
    title: DELIVERY_COPY.ORDERS_AND_DELIVERY,
    body: <ShopDeliveryDetails showTitle={false} />,
    testID: TEST_IDS_SF.ORDER_AND_DELIVERY,
    iconTestID: TEST_IDS_SF.ORDER_AND_DELIVERY_ICON,
    analyticsEvent: SF_ANALYTICS_EVENT_NAMES.OND_ACCORDION,
  };
  const cancellation: Tile = {
    title: OVERVIEW_COPIES.CANCELLATION,
    body: <CancellationPolicyList />,
    testID: TEST_IDS_SF.CANCELLATION_POLICY,
    iconTestID: TEST_IDS_SF.CANCELLATION_POLICY_ICON,
    analyticsEvent: SF_ANALYTICS_EVENT_NAMES.CP_ACCORDION,
  };
  const returns: Tile = {
    title: 'Return policy',
    body: <ReturnPolicyText policy={returnPolicy ?? ''} />,
    testID: TEST_IDS_SF.RETURN_POLICY,
    iconTestID: TEST_IDS_SF.RETURN_POLICY_ICON,
    analyticsEvent: SF_ANALYTICS_EVENT_NAMES.RP_ACCORDION,
  };
  const contact: Tile = {
    title: 'How to reach us',
    body: <StoreContactDetails />,
    testID: TEST_IDS_SF.STORE_INFO,
    iconTestID: TEST_IDS_SF.STORE_INFO_ICON,
    analyticsEvent: SF_ANALYTICS_EVENT_NAMES.SI_ACCORDION,
  };
  const tiles = [
    ...(hasPhysicalProducts ? [delivery] : []),
    cancellation,
    ...(returnPolicy ? [returns] : []),
    contact,
  ];

  return (
    <View style={styles.section}>
      <SectionHeading title="ABOUT US" />
      {tiles.map(({ body, ...tile }, index) => (
        <ExpansionTile
          key={tile.testID}
          {...tile}
          index={index}
          titleTextColor="color-basic-100"
          isDividerPresent={index < tiles.length - 1}
        >
          {body}
        </ExpansionTile>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 8, padding: 16, paddingBottom: 32 } });
