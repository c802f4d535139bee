import { FONT_CONSTANTS } from '@fervola/shell/constants';

const { BASIS_GROTESQUE_PRO_BLACK, BASIS_GROTESQUE_PRO_REGULAR } = FONT_CONSTANTS;

/** Variants beside those of the typography, which takes precedence where both know a name. */
export const FontMap = {
  'V2.heading2.neutral.black': {
    fontFamily: BASIS_GROTESQUE_PRO_BLACK,
    fontSize: '20px',
    fontWeight: 800,
    lineHeight: 26,
    letterSpacing: -0.5,
  },
  'V2.body3.neutral.regular': {
    fontFamily: BASIS_GROTESQUE_PRO_REGULAR,
    fontSize: '12px',
    fontWeight: 400,
    lineHeight: 16,
    letterSpacing: -0.3,
  },
  'V2.body3.condensed.medium': {
    fontFamily: 'ProximaNovaCond',
    fontSize: '12px',
    fontWeight: 400,
    lineHeight: 16,
    letterSpacing: -0.4,
  },
  'V2.body2.condensed.medium': {
    fontFamily: 'Proxima Nova Condensed',
    fontSize: '14px',
    fontWeight: 400,
    lineHeight: 18,
    letterSpacing: -0.53,
  },
  'V2.body3.condensed.bold': {
    fontFamily: 'Proxima Nova Condensed',
    fontSize: '12px',
    fontWeight: 700,
    lineHeight: 16,
    letterSpacing: -0.4,
  },
  'V2.body2.condensed.bold': {
    fontFamily: 'Proxima Nova Condensed',
    fontSize: '14px',
    fontWeight: 700,
    lineHeight: 18,
    letterSpacing: -0.47,
  },
  'V2.body1.condensed.bold': {
    fontFamily: 'Proxima Nova Condensed',
    fontSize: '16px',
    fontWeight: 700,
    lineHeight: 21,
    letterSpacing: -0.53,
  },
  'V2.body1.condensed.medium': {
    fontFamily: 'Proxima Nova Condensed',
    fontSize: '16px',
    fontWeight: 400,
    lineHeight: 21,
    letterSpacing: -0.53,
  },
  'V1.body.B3.Reg': {
    fontFamily: BASIS_GROTESQUE_PRO_REGULAR,
    fontSize: '13px',
    fontWeight: 400,
    lineHeight: 16,
    letterSpacing: -0.3,
  },
  'V1.body.B3.Bold': {
    fontFamily: BASIS_GROTESQUE_PRO_BLACK,
    fontSize: '13px',
    fontWeight: 700,
    lineHeight: 18,
    letterSpacing: -0.3,
  },
} as const;
