import type { ImageSourcePropType } from 'react-native';

/** Pictures that come with the app, so that they show without a network. */
export const images = {
  yelvo_exclusive: require('../../assets/yelvo_exclusive.png'),
  play_icon: require('../../assets/play_icon.png'),
  pause_icon: require('../../assets/pause_icon.png'),
  placeholder: require('../../assets/placeholder.png'),
  placeholder_v2: require('../../assets/placeholder_v2.png'),
  placeholder_corner: require('../../assets/placeholder_corner.png'),
  menu_image_placeholder: require('../../assets/menu_image_placeholder.png'),
  bottom_vignette: require('../../assets/bottom_vignette.png'),
  loader_icon: require('../../assets/loader_icon.png'),
  error_icon: require('../../assets/error_icon.png'),
  black_gradient: require('../../assets/bg_black_gradient_two_offers.webp'),
  offer_suggestion: require('../../assets/offer_suggestions.png'),
  share_android: require('../../assets/share_android.png'),
  Share_iOS: require('../../assets/Share_iOS.png'),
} satisfies Record<string, ImageSourcePropType>;
