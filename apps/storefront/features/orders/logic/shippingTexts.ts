import type { ShippingDetails } from '../data/Order';
import { rowOf } from '../data/widgetOrderTexts';

/** The delivery service, and how to follow the order or contact the service. */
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
  /** Some lines differ for guests. */
  isGuest?: boolean;
};

export function getShippingInfo({ shipping = {}, storeName, isGuest = false }: Shipped): ShippingInfo {
  const { partner, courierPartner, trackInfo, deliveryAgent } = shipping;
  // Joins the known details, and leaves out lines without a value.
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
