/** Logos by the gateway's bank codes. */
export const BANK_LOGO_MAP = new Map([
  ['3003', 'doriv/axis'],
  ['3021', 'doriv/hdfc'],
  ['3022', 'doriv/icici'],
  ['3032', 'doriv/kotak'],
  ['3044', 'doriv/sbi'],
]);

export const CARD_LOGO_MAP = new Map([
  ['visa', 'doriv/visa'],
  ['mastercard', 'doriv/mastercard'],
  ['rupay', 'doriv/rupay'],
  ['amex', 'doriv/amex'],
  ['diner', 'doriv/diners'],
  ['discover', ''],
]);

/** The card-information service sends its brands in capitals, and one of them in the plural. */
export const getCardLogoFromJuspayCardBrand = (brand: string) =>
  CARD_LOGO_MAP.get(brand === 'DINERS' ? 'diner' : brand.toLowerCase()) ?? '';
