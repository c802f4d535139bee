import { CONFIG_ASSETS } from '@fervola/shell/constants';
import { ASSET_TYPE } from '@fervola/shell/enumerations';

type ConfigAsset = { url: string; type: string };

/** The server's configuration of the app; it may leave any member out. */
export type AppConfiguration = {
  assets?: Record<string, ConfigAsset> | null;
  /** Route name → whether it is switched off. */
  disabledScreens?: Record<string, unknown> | null;
  /** Locale → text tree. */
  localization?: Record<string, unknown> | null;
  isFilterSticky?: boolean | null;
  dlsColorMapping?: Record<string, string> | null;
  isFavouriteEnabled?: boolean | null;
  rxAutoScrollEnabled?: boolean | null;
  disabledNrEvents?: string[] | null;
  offersAutoScroll?: boolean | null;
  /** Milliseconds. */
  durationForShortcut?: number | null;
  showPaymentShortcut?: boolean | null;
  /** Milliseconds. */
  searchDebounceValue?: number | null;
  searchNativeDeeplink?: string | null;
  minRxCustomerDistance?: number | null;
};

const image = (url: string): ConfigAsset => ({ url, type: ASSET_TYPE.IMAGE });

export const appConfigFallback: AppConfiguration = {
  assets: {
    specEyeEmoji: image(CONFIG_ASSETS.SPECS_EYE_EMOJI),
    heartEyeEmoji: image(CONFIG_ASSETS.HEART_EYE_EMOJI),
    errorSearchImage: image(CONFIG_ASSETS.ERROR_SEARCH_IMAGE),
    more: image(CONFIG_ASSETS.MORE),
    yelvoBenefitArrow: image(CONFIG_ASSETS.YELVO_BENEFIT_ARROW),
    yelvoBlackGradient: image(CONFIG_ASSETS.YELVO_BLACK_GRADIENT),
    tolqBlackGradient: image(CONFIG_ASSETS.TOLQ_BLACK_GRADIENT),
    tolqPaymentSuccessBGGradient: image(CONFIG_ASSETS.TOLQ_PAYMENT_SUCCESS_BG_GRADIENT),
    tipHeaderImage: image(CONFIG_ASSETS.TIP_HEADER_IMAGE),
  },
  isFilterSticky: true,
};
