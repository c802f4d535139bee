import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import type { ProductRecord } from '../data/CatalogView';

type Props = Omit<PressableProps, 'style'> & { product: ProductRecord; style?: StyleProp<ViewStyle> };

/** A card that opens its product. */
export const ProductPressable = ({ product, style, ...rest }: Props) => (
  <Pressable
    // Not a "button", as it contains one.
    accessibilityRole="link"
    accessibilityLabel="Open product"
    accessibilityHint={product.name}
    {...rest}
    style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
  />
);
