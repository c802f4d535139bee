import { Input } from '@storefront/design/controls/Input';
import { TextInputAccessoryRightError } from '@storefront/ui-kit/forms/TextInputAccessoryRightError';
import type { ComponentProps } from 'react';

type Props = Omit<ComponentProps<typeof Input>, 'error' | 'accessoryRight'> & {
  /** The hint while nothing is wrong. */
  restingHint?: string;
};

/** A field that shows an error whenever its hint differs from `restingHint`. */
export function HintedInput({ restingHint = '', hint = restingHint, ...rest }: Props) {
  const isWrong = hint !== restingHint;
  return (
    <Input
      {...rest}
      hint={hint}
      error={isWrong}
      accessoryRight={isWrong && <TextInputAccessoryRightError />}
    />
  );
}

export const EmailInput = (props: Props) => (
  <HintedInput
    keyboardType="email-address"
    returnKeyType="next"
    autoComplete="email"
    autoCorrect={false}
    autoCapitalize="none"
    spellCheck={false}
    {...props}
  />
);
