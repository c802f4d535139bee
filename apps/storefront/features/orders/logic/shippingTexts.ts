import type { ShippingDetails } from '../data/Order';
import { rowOf } from '../data/widgetOrderTexts';

/** Who brings an order, and how to follow it or to reach them. */
export type ShippingInfo = {
  description: string;
  trackUrl?: string;
  /** An air-waybill number. */
  awb?: string;
  mobile?: string;
  agentName?: string;
};

const SHIPPING_PARTNER_NAME: Partial<Record<string, string>> = {
  TORVA: 'Brenzo Courier',
  SHADOWFAX: 'Shadowfax',
};

const isLink = (text: string) => /^https?:\/\//i.test(text);

type Shipped = {
  shipping?: ShippingDetails;
  storeName: string;
  /** A guest reads some lines in other words. */
  isGuest?: boolean;
};

export function getShippingInfo({ shipping = {}, storeName, isGuest = false }: Shipped): ShippingInfo {
  const { partner, courierPartner, trackInfo, deliveryAgent } = shipping;
  // What isn't known yet gets no line that would announce it.
  const lines = (...texts: (string | false | undefined)[]) => texts.filter(Boolean).join('\n\n');

  if (partner === 'MERCHANT_FLEET') {
    const mobile = deliveryAgent?.contactInfo;
    return {
      description: lines(`${storeName} will deliver your order directly`, mobile && 'Contact Number:'),
      mobile,
      agentName: deliveryAgent?.name,
    };
  }
  if (partner === 'MERCHANT_THIRD_PARTY') {
    const hasLink = isLink(trackInfo ?? '');
    return {
      description: lines(
        courierPartner && `Delivery via ${courierPartner}`,
        trackInfo && (hasLink ? 'Track your order:' : 'Tracking info:'),
      ),
      ...(hasLink ? { trackUrl: trackInfo } : { awb: trackInfo }),
    };
  }
  const courier = courierPartner ?? rowOf(SHIPPING_PARTNER_NAME, partner) ?? partner;
  const way = courierPartner ? 'Delivery via' : 'Track your order on';
  return {
    description: lines(
      courier && `${isGuest ? 'We have dispatched your order via' : way} ${courier}`,
      trackInfo && (isGuest ? 'Track your order :' : 'Track your order here:'),
    ),
    trackUrl: trackInfo && (isLink(trackInfo) ? trackInfo : `https://${trackInfo}`),
  };
}
