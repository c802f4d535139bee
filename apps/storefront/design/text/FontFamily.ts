/** Names of the font files in the host app. */
export const FontFamily = {
  PROXIMA_NOVA_CONDENSED_SEMIBOLD: 'ProximaNovaCond-Semibold',
  PROXIMA_NOVA_CONDENSED_BOLD: 'ProximaNovaCond-Bold',
  PROXIMA_NOVA_CONDENSED_BLACK: 'ProximaNovaCond-Black',
  PROXIMA_NOVA_BLACK: 'ProximaNova-Black',
} as const;

export const FONT_REGULAR = 'Gilroy-Medium-Rupee';
export const FONT_MEDIUM = 'Gilroy-SemiBold-Rupee';
export const FONT_BOLD = 'Gilroy-Bold-Rupee';
