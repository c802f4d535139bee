import type { ButtonColor } from '@storefront/design/controls/Button';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { type CtaPlace, needsAction, type ProductCtaState } from './ctaState';
import { MultipleQuantityProductCta } from './MultipleQuantityProductCta';
import { SingleActionProductCta } from './SingleActionProductCta';
import { type Cta, useProductCta } from './useProductCta';

export type CtaButtonProps = Cta & {
  /** A card's button is filled while there is something to add. */
  isFilled?: boolean;
  style?: StyleProp<ViewStyle> | ((state: ProductCtaState) => StyleProp<ViewStyle>);
  textStyle?: StyleProp<TextStyle>;
};

const COLORS: Record<CtaPlace, ButtonColor> = {
  card: 'secondary',
  page: 'primary',
  variants: 'primary',
  customisations: 'tertiary',
  cart: 'tertiary',
  edit: 'tertiary',
};

function colorsOf({ place, isFilled, line }: CtaButtonProps, state: ProductCtaState) {
  if (state === 'UNAVAIALBLE') {
    const [ctaIconColor, ctaBackground] =
      place === 'page' ? ['color-basic-0', 'color-basic-30'] : ['color-basic-30', 'color-basic-0'];
    return { ctaColor: COLORS[place], ctaIconColor, ctaBackground };
  }
  if (state === 'EDIT' && needsAction(line?.status))
    return { ctaColor: COLORS[place], ctaIconColor: 'negative' };
  const isStepperInList = place === 'customisations' && state === 'COUNTER';
  const ctaColor = (isFilled && state !== 'REMOVE') || isStepperInList ? 'primary' : COLORS[place];
  return { ctaColor, ctaIconColor: ctaColor === 'primary' ? 'color-basic-0' : 'color-primary' };
}

function iconOf({ place, line }: Cta, state: ProductCtaState) {
  if (state === 'EDIT') return needsAction(line?.status) ? undefined : 'Edit';
  return place === 'page' && state === 'ADD' ? 'AddToCart' : undefined;
}

/**
 * The button of a product whose variant is selected, or that has none; otherwise `ProductCta` asks for the
 * variant.
 */
export function CtaButton({ askForVariant, ...props }: CtaButtonProps & { askForVariant?: () => void }) {
  const { style, textStyle } = props;
  const cta = useProductCta(props, askForVariant);
  const look = {
    ...colorsOf(props, cta.ctaState),
    ctaStyle: typeof style === 'function' ? style(cta.ctaState) : style,
    ctaTextStyle: textStyle,
  };
  return cta.ctaState === 'COUNTER' ? (
    <MultipleQuantityProductCta {...cta} {...look} />
  ) : (
    <SingleActionProductCta {...cta} {...look} ctaIcon={iconOf(props, cta.ctaState)} />
  );
}
