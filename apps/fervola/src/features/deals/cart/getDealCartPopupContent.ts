import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { isSoldOut } from '@fervola/features/payment/data/Cart';
import type { ValidationResult } from '@fervola/features/payment/data/useCartPayment';

type Texts = Record<
  | 'on_deal_status_loading'
  | 'on_booking_status_loading'
  | 'on_error_title'
  | 'on_error_text'
  | 'on_error_cta',
  string
>;
type PopupContent = { title: string; errorText?: string; iconUrl?: string; cta?: string };

const ERROR_ICON = 'v1676862796/fervola/loading_error.png';

/** The popup over the cart while a step towards payment runs, or when the deal has sold out. */
export function getDealCartPopupContent(
  result: ValidationResult | undefined,
  texts: Texts,
): PopupContent | undefined {
  if (result?.isRunning) {
    return {
      title: result.step === 'order' ? texts.on_booking_status_loading : texts.on_deal_status_loading,
    };
  }
  if (!isSoldOut(result)) return undefined;
  return {
    title: result?.statusMessage ?? texts.on_error_title,
    errorText: result?.statusHeading || texts.on_error_text,
    iconUrl: formatCloudinaryUrl(ERROR_ICON, 100),
    cta: texts.on_error_cta,
  };
}
