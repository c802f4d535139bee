import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CouponCard } from '../coupon/CouponCard';
import { type Coupon, getCouponData } from '../coupon/couponTexts';
import type { ChatMessage } from './ChatMessage';
import { useMessageWidth } from './useMessageWidth';

type Props = {
  message: ChatMessage<{
    couponData: Coupon;
    brandColor: string;
    brandImageId: string;
    city: string;
    text: string;
  }>;
  /** Copies the code; without a handler there is no button. */
  onPress?: () => void;
  /** The colour in the notches of the card. */
  couponBgColor?: string;
};

export const CONSTANTS = { PRIMARY_BTN_TEXT: 'Copy coupon code' };

const textProps = {
  title: { category: 'h3', color: 'color-basic-75', weight: 'bold' },
  description: { category: 'b3', color: 'color-basic-60' },
  prefix: { category: 'b2', color: 'color-basic-75' },
  code: { category: 'b2', weight: 'bold' },
} as const;

/** A coupon from the store, with a short text. */
export const CouponWithTextMessage = memo(function CouponWithTextMessage({
  message,
  onPress,
  couponBgColor,
}: Props) {
  const { value } = useTheme();
  const width = useMessageWidth();
  const { couponData, brandColor, brandImageId, city, text } = message.payload ?? {};

  return (
    <View style={[styles.column, { width }]}>
      {couponData && (
        <CouponTicket
          {...{ coupon: couponData, city, brandImageId }}
          brandColor={couponData.active ? brandColor : value['color-basic-45']}
          groundColor={couponBgColor ?? value['color-primary-light']}
        />
      )}
      {couponData && onPress && (
        <Pressable
          accessibilityRole="button"
          onPress={onPress}
          style={[styles.button, { backgroundColor: value['color-positive-500'] }]}
        >
          <Text category="btn5" weight="bold" color="color-basic-0">
            {CONSTANTS.PRIMARY_BTN_TEXT}
          </Text>
        </Pressable>
      )}
      {text && (
        <Text category="b1" color="color-basic-75">
          {text}
        </Text>
      )}
    </View>
  );
});

type TicketProps = {
  coupon: Coupon;
  city?: string;
  brandColor?: string;
  brandImageId?: string;
  groundColor: string;
};

function CouponTicket({ coupon, city, brandColor, brandImageId, groundColor }: TicketProps) {
  const { value } = useTheme();
  const { title, description, code } = getCouponData(coupon, city);
  const isActive = Boolean(coupon.active);
  return (
    <CouponCard
      textContent={{
        title,
        titleTextProps: textProps.title,
        description,
        descriptionProps: textProps.description,
      }}
      code={{
        prefix: 'Coupon Code: ',
        prefixProps: textProps.prefix,
        text: code,
        props: textProps.code,
        style: styles.code,
      }}
      options={{
        isActive,
        brandColor,
        brandImageId,
        imgContainerStyle: { opacity: isActive ? 1 : 0.3 },
        cardStyle: { borderWidth: 1, borderColor: value['color-basic-15'] },
        patternStyle: { backgroundColor: groundColor },
      }}
    />
  );
}

const styles = StyleSheet.create({
  column: { gap: 8, borderRadius: 16 },
  code: { paddingVertical: 8 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
});
