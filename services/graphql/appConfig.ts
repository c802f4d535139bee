import { clip } from './media.ts';
import { link, widget } from './widgets.ts';

const image = (path: string) => ({ url: path, type: 'IMAGE' });

/** The colours by the names that restaurants' records use. */
const COLOURS = {
  text_color_highest_emphasis_inverse: '#FFFFFF',
  text_color_med_emphasis: 'rgba(2, 6, 12, 0.6)',
  text_High_Emphasis: 'rgba(2, 6, 12, 0.75)',
  text_Button_Primary: '#FFFFFF',
  text_Button_Secondary: '#FF5200',
  background_Secondary: '#F0F0F5',
  background_Button_Positive: '#1BA672',
  primary_Sub: '#FFF0E8',
  offer_coupon: '#0D7D4F',
};

export const appConfig = () => ({
  assets: {
    heartEyeEmoji: image('v1673351248/fervola/Emoji1.png'),
    specEyeEmoji: image('v1673351248/fervola/Emoji2.png'),
    errorSearchImage: image('v1673351248/fervola/Frame.png'),
    more: image('v1673351248/fervola/More.png'),
    yelvoBenefitArrow: image('v1673351248/fervola/Logo.png'),
    yelvoBlackGradient: image('v1668402354/fervola/yelvo_black.png'),
    tolqBlackGradient: image('v1674776590/fervola/tolq_logo_grey.png'),
    tolqPaymentSuccessBGGradient: image('v1674550886/fervola/payment_success_header_background.png'),
    tipHeaderImage: image('v1667544505/fervola/bottom_sheet_header.png'),
  },
  disabledScreens: {},
  localization: { en: {} },
  isFilterSticky: true,
  dlsColorMapping: COLOURS,
  isFavouriteEnabled: true,
  rxAutoScrollEnabled: true,
  disabledNrEvents: [],
  offersAutoScroll: true,
  durationForShortcut: 30 * 60 * 1000,
  showPaymentShortcut: true,
  searchDebounceValue: 300,
  searchNativeDeeplink: 'brenzo://explore?screenSource=fervola',
  minRxCustomerDistance: 0.5,
});

export const onboardingInfo = () => ({
  data: [
    widget('Media', { type: 'VIDEO', id: clip('evening') }),
    widget('ActionWidget', { text: 'Explore restaurants', cta: link('home') }),
  ],
});
