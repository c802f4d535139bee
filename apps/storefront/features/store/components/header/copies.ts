export const COPIES = {
  TOOLTIP_TITLE: 'Need help choosing a product?',
  TOOLTIP_DESCRIPTION: 'Send us a message!',
};

export const DEFAULT_VALUE = { TOOLTIP_IMAGE_SIZE: 40 };
