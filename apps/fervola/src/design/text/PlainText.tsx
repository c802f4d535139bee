import { Text as FoundationText } from '@foundation/text/Text';
import type { ComponentProps } from 'react';
import { ErrorBoundary } from '../ErrorBoundary';
import { isTypographyVariant, type TextVariant, variantStyle } from './variants';

export type PlainTextProps = Omit<ComponentProps<typeof FoundationText>, 'variant'> & {
  variant?: TextVariant;
};

export const TEXT_AREA = { queryName: 'Text' };

/** A text that is never read as markup: what markup itself is drawn with. */
export function PlainText({ variant, style, ...rest }: PlainTextProps) {
  return (
    <ErrorBoundary error={TEXT_AREA}>
      <FoundationText
        {...rest}
        variant={variant && isTypographyVariant(variant) ? variant : 'body_B3_Reg'}
        allowFontScaling={false}
        style={[variant && variantStyle(variant), style]}
      />
    </ErrorBoundary>
  );
}
