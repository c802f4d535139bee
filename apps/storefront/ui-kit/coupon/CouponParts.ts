import type { Text } from '@storefront/design/text/Text';
import type { ComponentProps, ComponentType } from 'react';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

type TextProps = Partial<ComponentProps<typeof Text>>;

/** What a coupon card draws; a part that is missing takes no room. */
export type CouponParts = {
  options?: {
    /** Shows the placeholder. */
    loading?: boolean;
    cardStyle?: StyleProp<ViewStyle>;
    /** Called when the card itself, not its placeholder, is first shown. */
    onMount?: () => void;
    isActive?: boolean;
    brandColor?: string;
    brandImageId?: string;
    brandImageFallbackIcon?: string;
    imgContainerStyle?: StyleProp<ViewStyle>;
    /** For the notches in the card's edge, which should have the page's colour. */
    patternStyle?: StyleProp<ViewStyle>;
    /** A small picture beside the title. */
    couponTag?: {
      canShowTag?: boolean;
      imgId: string;
      height: number;
      width: number;
      tagStyle?: StyleProp<ImageStyle>;
    };
  };
  textContent?: {
    title?: string;
    titleTextProps?: TextProps;
    titleStyle?: StyleProp<TextStyle>;
    description?: string;
    descriptionProps?: TextProps;
  };
  code?: {
    prefix?: string;
    text?: string;
    style?: StyleProp<ViewStyle>;
    prefixProps?: TextProps;
    props?: TextProps;
  };
  activateCoupon?: {
    onActivate?: () => void;
    text?: string;
    textProps?: TextProps;
    style?: StyleProp<ViewStyle>;
  };
  /** For those who manage the coupon. */
  footer?: {
    text?: string;
    onToggle?: (isOn: boolean) => void;
    onShare?: () => void;
    toggleBtnText?: string;
    style?: StyleProp<ViewStyle>;
    /** Only its code leads to the coupon. */
    isHidden?: boolean;
    segmentInfo?: string;
    isDisabled?: boolean;
  };
  /** Stands in place of the footer. */
  footerComponent?: ComponentType;
};
