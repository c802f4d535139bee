import { InView } from '@storefront/ui-kit/viewport/InView';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { Pressable, StyleSheet } from 'react-native';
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
      <Pressable testID="store-name" accessibilityRole="button" onPress={navigateToStore} style={styles.line}>
        <StoreName name={data?.storeName} isStarSeller={isStarSeller} />
      </Pressable>
    </InView>
  );
}

const styles = StyleSheet.create({ line: { marginTop: 8 } });
