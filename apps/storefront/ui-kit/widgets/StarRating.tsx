import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Stack } from '@storefront/design/layout/Stack';
import type { Color } from '@storefront/design/theme/colorOf';
import { type ComponentProps, memo, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = {
  /** The stars selected at first; later the row keeps its own state. */
  ratingCount?: number;
  totalStars?: number;
  iconSize?: number;
  /** Draws the selected stars in another style. */
  showFilled?: boolean;
  isDisabled?: boolean;
  /** Called with the number of the pressed star, from 1. */
  onPress?: (rating: number) => void;
  style?: StyleProp<ViewStyle>;
  starIconStyle?: StyleProp<ViewStyle>;
  iconProps?: Partial<ComponentProps<typeof SvgIcon>>;
  starColor?: Color;
  starFillColor?: Color;
  selectedStarIcon?: IconName;
  unselectedStarIcon?: IconName;
};

export const DEFAULT_VALUES = {
  RATING_COUNT: 0,
  TOTAL_STARS: 5,
  ICON_SIZE: 24,
  STAR_ICON_COLOR: 'color-secondary-50',
  STAR_ICON_FILL_COLOR: 'color-primary',
  UNSELECTED_STAR_ICON: 'Star',
  SELECTED_STAR_ICON: 'StarFilled',
} as const;

export const TEST_IDS = { CONTAINER: 'rating' };

/** Shows a rating, and lets the shopper give one. */
export const StarRating = memo(function StarRating({
  ratingCount = DEFAULT_VALUES.RATING_COUNT,
  totalStars = DEFAULT_VALUES.TOTAL_STARS,
  iconSize = DEFAULT_VALUES.ICON_SIZE,
  showFilled = false,
  isDisabled = false,
  onPress,
  style,
  starIconStyle,
  iconProps,
  starColor = DEFAULT_VALUES.STAR_ICON_COLOR,
  starFillColor = DEFAULT_VALUES.STAR_ICON_FILL_COLOR,
  selectedStarIcon = DEFAULT_VALUES.SELECTED_STAR_ICON,
  unselectedStarIcon = DEFAULT_VALUES.UNSELECTED_STAR_ICON,
}: Props) {
  const [rating, setRating] = useState(ratingCount);

  return (
    <Stack
      direction="row"
      alignItems="center"
      justifyContent="center"
      testID={TEST_IDS.CONTAINER}
      accessibilityLabel={`${rating} of ${totalStars} stars`}
      style={style}
    >
      {Array.from(Array(totalStars).keys(), star => {
        const isSelected = showFilled && star < rating;
        return (
          <Pressable
            key={star}
            testID={`star-${star}`}
            accessibilityRole="button"
            accessibilityLabel={star ? `${star + 1} stars` : '1 star'}
            disabled={isDisabled}
            onPress={() => {
              setRating(star + 1);
              onPress?.(star + 1);
            }}
          >
            <SvgIcon
              icon={isSelected ? selectedStarIcon : unselectedStarIcon}
              color={isSelected ? starFillColor : starColor}
              width={iconSize}
              height={iconSize}
              style={[styles.star, starIconStyle]}
              {...iconProps}
            />
          </Pressable>
        );
      })}
    </Stack>
  );
});

const styles = StyleSheet.create({ star: { margin: 6 } });
