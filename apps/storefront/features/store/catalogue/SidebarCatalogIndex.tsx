import { Text } from '@storefront/design/text/Text';
import { NAVBAR_HEIGHT } from '@storefront/shell/constants/common';
import { use, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ScrollContext } from '../components/ScrollContext';

import type { CatalogMeasureRef } from './CatalogMeasures';

type Props = { index: readonly { id: string; name: string }[]; catalogMeasureRef: CatalogMeasureRef };

/** The list of sections beside the catalogue; a press scrolls to one. */
export function SidebarCatalogIndex({ index, catalogMeasureRef }: Props) {
  const page = use(ScrollContext);
  const [selected, setSelected] = useState(index[0]?.id);

  const show = (id: string) => {
    setSelected(id);
    const heading = catalogMeasureRef.current.headers.get(id);
    page?.current
      ?.getInnerViewRef()
      ?.measureInWindow((_x, top) =>
        heading?.measureInWindow((_left, y) =>
          page.current?.scrollTo({ y: y - top - NAVBAR_HEIGHT, animated: true }),
        ),
      );
  };
  return (
    <View accessibilityRole="menubar" style={styles.index}>
      {index.map(({ id, name }) => (
        <Pressable
          key={id}
          accessibilityRole="menuitem"
          accessibilityLabel={name}
          aria-selected={id === selected}
          onPress={() => show(id)}
        >
          <Text
            category={id === selected ? 'b2' : 'b3'}
            weight={id === selected ? 'bold' : 'regular'}
            color={id === selected ? 'primary' : 'highest'}
            numberOfLines={1}
            style={styles.name}
          >
            {name}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  index: { width: 140, gap: 16, marginHorizontal: 20 },
  name: { textAlign: 'right', textTransform: 'capitalize' },
});
