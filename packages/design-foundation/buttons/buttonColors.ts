import type { ColorKey } from '../theme/colors';

type Colors = { fill?: ColorKey; border?: ColorKey; label: ColorKey };

const TERTIARY: Colors = { label: 'text_Button_Tertiary' };

const VARIANTS = {
  positive: { fill: 'background_Button_Positive', label: 'text_Button_Primary' },
  primary: { fill: 'background_Button_Primary', label: 'text_Button_Primary' },
  secondary: {
    fill: 'background_Button_Secondary',
    border: 'border_Secondary',
    label: 'text_Button_Secondary',
  },
  tertiary: TERTIARY,
  primaryWithDelayedLoading: { fill: 'primary_Sub', label: 'text_Button_Tertiary' },
} satisfies Record<string, Colors>;

/** An unknown variant from a server is drawn like a tertiary one. */
export type ButtonVariant = keyof typeof VARIANTS | (string & {});

export function buttonColors(variant: ButtonVariant, isDisabled?: boolean): Colors {
  if (isDisabled) return { fill: 'background_Button_Disabled', label: 'text_Button_Disabled' };
  return Object.hasOwn(VARIANTS, variant) ? VARIANTS[variant as keyof typeof VARIANTS] : TERTIARY;
}
