import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import type { OfferType } from '@fervola/shell/enumerations';
import { OfferHalfCard, type OfferHalfCardProps, type OfferHeader, type OfferTerms } from './OfferHalfCard';

export type Offer = {
  /** The kind's label, shown before the title. */
  type?: string | null;
  title?: string | null;
  subtitle?: string | null;
  description?: string | null;
  /** The text after the subtitle, such as "ABOVE ₹122". */
  adjoiningSubtext?: string | null;
  tnc?: OfferTerms | null;
  coupon?: {
    code?: string | null;
    logo?: string | null;
    description?: string | null;
    backgroundColor?: string | null;
  } | null;
  header?: OfferHeader | null;
  cardType?: OfferType;
};

/** What the card says: by default the coupon's own texts, in the adjoining form those of the offer. */
export function offerCardProps(offer: Offer, isAdjoining = false): OfferHalfCardProps {
  const { type, title, subtitle, description, adjoiningSubtext, tnc, coupon, header, cardType } = offer;
  return {
    headerData: header,
    couponCode: isAdjoining
      ? `${subtitle ?? ''} ${adjoiningSubtext ? `| ${adjoiningSubtext}` : ''}`
      : coupon?.code,
    logo: coupon?.logo,
    title: isAdjoining ? description : `${type ?? ''} ${title ?? ''}`,
    description: coupon?.description,
    tnc,
    offerTagColor: coupon?.backgroundColor,
    type: cardType,
  };
}

/** Opens an offer's details in the bottom sheet; `onClose` follows in any case, also when there is nothing to open. */
export function showOfferDetails(offer: Offer, onClose?: () => void, isAdjoining = false) {
  const props = offerCardProps(offer, isAdjoining);
  if (!props.title) {
    onClose?.();
    return;
  }
  BottomSheetUtils.openModal(<OfferHalfCard {...props} />, {
    draggable: false,
    isCrossVisible: true,
    closeOnPressMask: true,
    testId: 'OFFER_HALF_CARD',
    customStyles: { childContainer: { paddingBottom: 0 } },
    onCloseEnds: onClose,
  });
}
