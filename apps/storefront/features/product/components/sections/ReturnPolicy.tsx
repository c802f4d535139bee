import { Text } from '@storefront/design/text/Text';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { ReadMoreText } from '@storefront/ui-kit/widgets/ReadMoreText';
import { StyleSheet } from 'react-native';
import { ARD_EVENTS } from '../../events';
import { Section } from './Section';

const NO_POLICY = 'Refund / return policy not available. Chat now with the store for more details.';
const TEXT = { category: 'b2', color: 'color-basic-60' } as const;
const LINK = { category: 'b2', weight: 'bold', color: 'color-primary' } as const;

/** The seller's return policy. */
export function ReturnPolicy({ productId }: { productId: string }) {
  const { storeId, settings } = useStoreInfo();
  const isLarge = useIsDesktop();
  const event = { category: ARD_EVENTS.RETURNS, context: { store_id: storeId, product_id: productId } };
  return (
    <Section title="Refund and Returns" isFoldable={!isLarge}>
      <InView onChange={isInView => isInView && Analytics.impressionEvent(event)} style={styles.box}>
        {settings.returnPolicy ? (
          <ReadMoreText
            text={settings.returnPolicy}
            maxLengthCount={140}
            textProps={TEXT}
            expandedTextProps={LINK}
            collapsedTextProps={LINK}
          />
        ) : (
          <Text {...TEXT}>{NO_POLICY}</Text>
        )}
      </InView>
    </Section>
  );
}

const styles = StyleSheet.create({ box: { marginTop: 16, marginRight: 32 } });
