import { Text } from '@storefront/design/text/Text';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import type { ComponentProps } from 'react';
import type { ShippingInfo } from '../logic/shippingTexts';

type Props = Pick<ShippingInfo, 'trackUrl' | 'awb' | 'mobile' | 'agentName'> & {
  category?: ComponentProps<typeof Text>['category'];
  onPressLink?: () => void;
};

/** The ways to follow an order: a link, a tracking number or a phone number. */
export function TrackingLinks({ trackUrl, awb, mobile, agentName, category = 'b2', onPressLink }: Props) {
  const openLink = useLinking();
  const linkTo = (url: string) => ({
    category,
    color: 'color-highlight-400',
    accessibilityRole: 'link' as const,
    onPress() {
      onPressLink?.();
      openLink(url);
    },
  });

  return (
    <>
      {!!trackUrl && <Text {...linkTo(trackUrl)}>{trackUrl}</Text>}
      {!!awb && (
        <Text category={category} weight="medium" color="color-basic-60" selectable>
          {awb}
        </Text>
      )}
      {!!mobile && (
        <Text category={category} color="color-basic-60" selectable>
          <Text {...linkTo(`tel:${mobile}`)}>{mobile}</Text>
          {agentName && ` (${agentName})`}
        </Text>
      )}
    </>
  );
}
