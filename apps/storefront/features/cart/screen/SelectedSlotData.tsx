import { Text } from '@storefront/design/text/Text';
import { convertToReadableDateAndTime } from '@storefront/features/orders/data/readableTimes';
import { getProductDurationText } from '@storefront/features/product/data/serviceTexts';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import type { ComponentProps } from 'react';
import type { AppointmentSlot } from '../data/LocalCart';

type Props = {
  slot?: AppointmentSlot;
  productDuration?: ProductRecord['productDuration'];
  textProps?: ComponentProps<typeof Text>;
};

/** An appointment's start and duration. */
export function SelectedSlotData({ slot, productDuration, textProps }: Props) {
  if (!slot || !productDuration) return null;
  const { value, unit = 'DAYS' } = productDuration;
  const start = convertToReadableDateAndTime(slot.start, 'dd MMM, hh:mm a');
  return (
    <Text category="b3" weight="medium" color="low" {...textProps}>
      {`${start} ( ${getProductDurationText({ value, unit })} )`}
    </Text>
  );
}
