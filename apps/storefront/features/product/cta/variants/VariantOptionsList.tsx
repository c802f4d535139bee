import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ProductVariant } from '@storefront/features/store/data/CatalogView';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { isVariantAvailable, type OptionValueMap, type ProductOption } from '../../data/variants';

type Choice = {
  options: readonly ProductOption[];
  variantDetails: readonly ProductVariant[];
  selectedVariants?: OptionValueMap | null;
  onPress: (value: string, option: ProductOption) => void;
};

export const VARIANT_TEST_IDS = { ON_OPTION_SELECTION: 'variant-option-press' };

/** The options of a product, each with its values to choose from. */
export function VariantOptionsList({
  containerStyles,
  ...choice
}: Choice & { containerStyles?: StyleProp<ViewStyle> }) {
  const isWide = useIsDesktopWeb();
  const { height } = useWindowDimensions();
  if (!choice.options.length) return null;

  const blocks = choice.options.map(option => {
    const pills = option.values.map(value => (
      <OptionsItem key={value} {...choice} item={value} variant={option} />
    ));
    return (
      <View key={option.name} style={styles.option}>
        <Text category="b2" weight="medium" color="low" style={[styles.title, containerStyles]}>
          {`${option.displayName} :`}
        </Text>
        {isWide ? (
          <View style={[styles.pills, styles.wrapped]}>{pills}</View>
        ) : (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={[styles.pills, containerStyles]}
          >
            {pills}
          </ScrollView>
        )}
      </View>
    );
  });
  return isWide ? (
    <ScrollView style={{ maxHeight: height / 2 }} contentContainerStyle={styles.list}>
      {blocks}
    </ScrollView>
  ) : (
    <View style={styles.list}>{blocks}</View>
  );
}

function OptionsItem({
  item,
  variant,
  selectedVariants,
  onPress,
  ...choice
}: Choice & { item: string; variant: ProductOption }) {
  const { value } = useTheme();
  const isSelected = selectedVariants?.[variant.name] === item;
  const isAvailable = isVariantAvailable({
    ...choice,
    selectedVariants,
    variantName: item,
    optionName: variant.name,
  });
  const isClear = isSelected && isAvailable;
  return (
    <Pressable
      testID={`${VARIANT_TEST_IDS.ON_OPTION_SELECTION}-${item}`}
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => onPress(item, variant)}
      style={[
        styles.pill,
        {
          borderWidth: isSelected ? 2 : 1,
          borderColor: value[isSelected ? 'color-primary' : 'color-basic-15'],
          backgroundColor: isAvailable ? undefined : value['color-basic-15'],
        },
      ]}
    >
      <Text
        category={isClear ? 'btn4' : 'b2'}
        weight={isClear ? 'bold' : 'regular'}
        color={isClear ? 'color-primary' : isAvailable ? 'color-basic-75' : 'color-basic-45'}
      >
        {item}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  list: { gap: 24 },
  option: { gap: 12 },
  title: { textTransform: 'capitalize' },
  pills: { flexDirection: 'row', gap: 8 },
  wrapped: { flexWrap: 'wrap', rowGap: 12 },
  pill: {
    height: 42,
    minWidth: 72,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 21,
  },
});
