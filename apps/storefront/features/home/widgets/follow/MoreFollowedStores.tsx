import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { RootRoutes } from '@storefront/navigation/routes';
import { StyleSheet, View } from 'react-native';
import { PressableCard } from '../PressableCard';
import { StorePicture } from '../StorePicture';
import { FollowedStoreCardHeight, FollowedStoreCardWidth, type FollowedStoreRecord } from './FollowedStore';

const COPIES = { SHOW_ALL: 'Show all' };

type Props = {
  /** The stores for which the row has no room. */
  widgets: readonly FollowedStoreRecord[];
};

const PICTURES = 3;

export function MoreFollowedStores({ widgets }: Props) {
  const { value } = useTheme();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const cell = [styles.cell, { backgroundColor: value['color-basic-60'] }];
  return (
    <PressableCard onPress={() => navigation.navigate('BulkFollowedStores')}>
      <View
        style={[
          styles.card,
          { backgroundColor: value['color-basic-0'], borderColor: value['color-basic-5'] },
        ]}
      >
        {widgets.slice(0, PICTURES).map(store => (
          <StorePicture key={store.id} store={store} {...CELL} style={cell} />
        ))}
        {widgets.length > PICTURES && (
          <View style={cell}>
            <Text weight="bold" color="color-basic-0" numberOfLines={1} adjustsFontSizeToFit>
              {`+${widgets.length - PICTURES}`}
            </Text>
          </View>
        )}
      </View>
      <Text category="b3" weight="medium" numberOfLines={2} style={styles.label}>
        {COPIES.SHOW_ALL}
      </Text>
    </PressableCard>
  );
}

const GAP = 8;
const CELL = {
  width: (FollowedStoreCardWidth - 3 * GAP) / 2,
  height: (FollowedStoreCardHeight - 3 * GAP) / 2,
};

const styles = StyleSheet.create({
  card: {
    width: FollowedStoreCardWidth,
    height: FollowedStoreCardHeight,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    gap: GAP,
    padding: GAP - 1,
    borderWidth: 1,
    borderRadius: 12,
  },
  cell: { ...CELL, borderRadius: 6, alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: 8, textAlign: 'center' },
});
