import { COPIES } from '@storefront/features/account/login-sheet/copies';
import { NameAndEmailStep } from '@storefront/features/account/login-sheet/NameAndEmailStep';
import type { ComponentProps } from 'react';

type Props = Omit<ComponentProps<typeof NameAndEmailStep>, 'title' | 'text' | 'ctaText'>;

export const MWebUserDetails = (props: Props) => (
  <NameAndEmailStep
    {...props}
    title={COPIES.VERIFY_YOUR_DETAILS}
    text={COPIES.FEEL_FREE_EDIT}
    ctaText={COPIES.PROCEED}
  />
);
