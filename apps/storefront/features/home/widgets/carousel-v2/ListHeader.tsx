import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Text } from '@storefront/design/text/Text';
import type { RootRoutes } from '@storefront/navigation/routes';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { ViewEvents } from '../../logic/pre-search/transformCarouselWidgetV2';
import { useWidgetAnalytics } from '../../useWidgetAnalytics';
import type { CtaRecord } from '../widgetRecord';

type Props = { title: string; cta?: CtaRecord; analytics?: ViewEvents };

const ROOM = { top: 8, bottom: 6, left: 16, right: 16 };

/** A row's title, with a link to the whole list. */
export const ListHeader = memo(function ListHeader({ title, cta, analytics }: Props) {
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const { onMountAnalytics, onClickAnalytics } = useWidgetAnalytics();
  const press = () => {
    onClickAnalytics(analytics?.clickEventData);
    if (cta?.type === 'RECENT_DORIV') navigation.navigate('RecentDoriv');
  };

  return (
    <InView onChange={() => onMountAnalytics(analytics?.impressionEventData)} style={styles.row}>
      <Text category="b1" weight="bold" color="high" role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {cta && (
        <Pressable accessibilityRole="button" hitSlop={ROOM} onPress={press}>
          <Text category="btn4" color="color-primary-400">
            {cta.text}
          </Text>
        </Pressable>
      )}
    </InView>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { flexShrink: 1 },
});
