import { Text } from '@storefront/design/text/Text';
import type { ComponentType, ReactNode } from 'react';

type Props = {
  /** Lays out the form's fields and the button under them. */
  Wrapper: ComponentType<{ content: ReactNode; footer: ReactNode }>;
};

/** Stands where the form for a guest's name and address isn't built yet. */
export const GuestCheckoutDeliveryForm = ({ Wrapper }: Props) => (
  <Wrapper content={<Text color="medium">The address form isn’t here yet.</Text>} footer={null} />
);
