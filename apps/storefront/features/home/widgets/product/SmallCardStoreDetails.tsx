import { InView } from '@storefront/ui-kit/viewport/InView';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { StyleSheet } from 'react-native';
import { CardPart } from './CardPart';
import { fireARDEvent } from './fireARDEvent';
import type { CardProps } from './ProductWidgetContent';
import { StoreName } from './StoreName';

export function SmallCardStoreDetails({
  widgetDetails: { data },
  analyticsData,
  navigateToStore,
}: Pick<CardProps, 'widgetDetails' | 'analyticsData' | 'navigateToStore'>) {
  const isStarSeller = useStarSeller(data?.storeBadges);
  return (
    <InView onChange={isInView => isInView && fireARDEvent('WIDGET_STORE_NAME', 'IMPRESSION', analyticsData)}>
      <CardPart testID="store-name" accessibilityRole="button" onPress={navigateToStore} style={styles.line}>
        <StoreName name={data?.storeName} isStarSeller={isStarSeller} />
      </CardPart>
    </InView>
  );
}

const styles = StyleSheet.create({ line: { marginTop: 8 } });
