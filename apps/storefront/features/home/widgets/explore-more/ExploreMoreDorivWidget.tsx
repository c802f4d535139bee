import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Surface } from '@storefront/design/layout/Surface';
import { Text } from '@storefront/design/text/Text';
import type { RootRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { readRecords } from '@storefront/shell/api/readRecords';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { memo, useMemo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { HOME_EVENTS } from '../../events';
import type { WidgetProps } from '../widgetRecord';
import { type ExploredStore, ExploreMoreDorivListItem } from './ExploreMoreDorivListItem';

const MINIMUM_RECENT_STORES_TO_VIEW_ALL = 4;

type Props = Pick<WidgetProps<{ cards?: ExploredStore[] }>, 'widgetDetails' | 'style'>;

/** A link back to the stores that were opened lately. */
export const ExploreMoreDorivWidget = memo(function ExploreMoreDorivWidget({
  widgetDetails: { id, title, subtitle, theme, data },
  style,
}: Props) {
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const stack = useMemo(
    () => readRecords(data?.cards).slice(0, MINIMUM_RECENT_STORES_TO_VIEW_ALL).reverse(),
    [data?.cards],
  );
  if (!stack.length) return null;

  const press = () => {
    Analytics.clickEvent({ category: HOME_EVENTS.EXPLORED_SEE_ALL });
    navigation.navigate('RecentDoriv');
  };
  return (
    <InView
      onChange={isSeen =>
        isSeen && Analytics.impressionEvent({ category: HOME_EVENTS.EXPLORED, context: id })
      }
      style={styles.place}
    >
      <Surface elevation={1}>
        <Pressable accessibilityRole="button" onPress={press}>
          {({ pressed }) => (
            <>
              <Divider />
              <View
                style={[
                  styles.row,
                  { backgroundColor: theme?.backgroundColor },
                  style,
                  pressed && styles.pressed,
                ]}
              >
                <ExploreMoreDorivHeader title={title} subTitle={subtitle} />
                <View style={styles.stack}>
                  {stack.map((store, index) => (
                    <ExploreMoreDorivListItem
                      key={store.id}
                      exploreMoreItem={store}
                      index={index}
                      widgetId={id}
                      totalItems={stack.length}
                    />
                  ))}
                </View>
                <SvgIcon icon="ChevronRight" color="color-primary-400" />
              </View>
              <Divider />
            </>
          )}
        </Pressable>
      </Surface>
    </InView>
  );
});

const ExploreMoreDorivHeader = ({ title, subTitle }: { title?: string; subTitle?: string }) => (
  <View style={styles.texts}>
    {title ? (
      <Text category="b1" weight="bold" color="color-basic-alpha-75" numberOfLines={1}>
        {title}
      </Text>
    ) : null}
    {subTitle ? (
      <Text category="b2" color="color-basic-60" numberOfLines={1}>
        {subTitle}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  place: { marginTop: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  pressed: { opacity: 0.7 },
  texts: { flex: 1, gap: 2 },
  stack: { flexDirection: 'row' },
});
