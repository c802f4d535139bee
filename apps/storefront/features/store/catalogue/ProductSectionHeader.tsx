import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo, useRef } from 'react';
import { type HostInstance, Pressable, StyleSheet, View } from 'react-native';
import { SF_ANALYTICS_EVENT_NAMES } from '../events';
import type { CatalogSection } from '../logic/catalogSections';
import type { CatalogMeasureRef } from './CatalogMeasures';

type Props = {
  section: CatalogSection;
  /** Called with the section's id. */
  onToggle: (id: string) => void;
  catalogMeasureRef: CatalogMeasureRef;
  expanded: boolean;
};

/** A section's title, which opens and closes it. */
export const ProductSectionHeader = memo(function ProductSectionHeader({
  section: { id, name, products },
  onToggle,
  catalogMeasureRef,
  expanded,
}: Props) {
  const wasSeen = useRef(false);
  const event = {
    category: SF_ANALYTICS_EVENT_NAMES.CATALOG_WIDGET_ACCORDION,
    context: `categoryTitle: ${name}, isExpanded: ${expanded}`,
  };
  const tellOfSight = () => {
    if (!wasSeen.current) Analytics.impressionEvent(event);
    wasSeen.current = true;
  };
  const toggle = () => {
    Analytics.clickEvent(event);
    onToggle(id);
  };
  const register = (view: HostInstance | null) => {
    if (view) catalogMeasureRef.current.headers.set(id, view);
  };

  return (
    <InView onChange={tellOfSight}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={expanded}
        nativeID={`product_category_${id}`}
        onPress={toggle}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <View ref={register} collapsable={false} style={styles.header}>
          <View style={styles.texts}>
            <Text category="btn1" weight="bold" color="highest" style={styles.name}>
              {name}
            </Text>
            {products.length > 0 && (
              <Text category="s1" color="medium">
                {`${products.length} ${products.length === 1 ? 'item' : 'items'}`}
              </Text>
            )}
          </View>
          <SvgIcon
            icon={expanded ? 'ChevronUp' : 'ChevronDown'}
            width={24}
            height={24}
            color="color-primary"
          />
        </View>
      </Pressable>
    </InView>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  texts: { flex: 1 },
  name: { textTransform: 'capitalize' },
  pressed: { opacity: 0.6 },
});
