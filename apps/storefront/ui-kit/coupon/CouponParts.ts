import type { Text } from '@storefront/design/text/Text';
import type { ComponentProps, ComponentType } from 'react';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

type TextProps = Partial<ComponentProps<typeof Text>>;

/** The parts of a coupon card; missing ones take no space. */
export type CouponParts = {
  options?: {
    /** Shows the outline instead of the coupon. */
    loading?: boolean;
    cardStyle?: StyleProp<ViewStyle>;
    /** Called when the card itself, not its outline, first shows. */
    onMount?: () => void;
    isActive?: boolean;
    brandColor?: string;
    brandImageId?: string;
    brandImageFallbackIcon?: string;
    imgContainerStyle?: StyleProp<ViewStyle>;
    /** The style of the notches in the card's edge, which should have the page's colour. */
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
  /** For users who manage the coupon. */
  footer?: {
    text?: string;
    onToggle?: (isOn: boolean) => void;
    onShare?: () => void;
    toggleBtnText?: string;
    style?: StyleProp<ViewStyle>;
    /** The coupon isn't listed, and works only with its code. */
    isHidden?: boolean;
    segmentInfo?: string;
    isDisabled?: boolean;
  };
  /** Replaces the footer. */
  footerComponent?: ComponentType;
};
