import { Text } from '@storefront/design/text/Text';
import { type Color, colorOf } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

export const RECOMMENDED = 'Recommended';

type Props = {
  /** The names of the product's badges. */
  badges: readonly string[];
  badgeColor?: Color;
};

const isWeb = isPlatform('web');
/** How far the ribbon stands out from the card's corner. */
const FOLD = isWeb ? 0 : 5;

/** No wider than the smallest card's picture. */
const LARGEST_TEXT = 1.3;

/** A ribbon folded around the corner of a recommended product's card. */
export const RecommendedBadge = memo(function RecommendedBadge({
  badges,
  badgeColor = 'background_Button_Primary',
}: Props) {
  const { value } = useTheme();
  if (!badges.includes(RECOMMENDED)) return null;
  const color = colorOf(value, badgeColor);
  return (
    <View style={styles.place} pointerEvents="none">
      <View style={[styles.ribbon, { backgroundColor: color }]}>
        <Text category="b3" weight="bold" color="color-basic-0" maxFontSizeMultiplier={LARGEST_TEXT}>
          {RECOMMENDED}
        </Text>
      </View>
      {!isWeb && (
        <>
          <View style={[styles.foldBelow, { borderTopColor: color }]} />
          <View style={[styles.foldBeside, { borderBottomColor: color }]} />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  place: { position: 'absolute', top: -FOLD, left: -FOLD, zIndex: 1, flexDirection: 'row' },
  ribbon: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 2,
    borderTopLeftRadius: isWeb ? 12 : 24,
    borderBottomRightRadius: 24,
  },
  foldBelow: {
    position: 'absolute',
    top: '100%',
    left: 0,
    borderTopWidth: FOLD,
    borderLeftWidth: FOLD,
    borderLeftColor: 'transparent',
  },
  foldBeside: {
    position: 'absolute',
    top: 0,
    left: '100%',
    borderBottomWidth: FOLD,
    borderRightWidth: FOLD,
    borderRightColor: 'transparent',
  },
});
