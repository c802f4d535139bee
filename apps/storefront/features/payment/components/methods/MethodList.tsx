import { Stack } from '@storefront/design/layout/Stack';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Accordion } from '@storefront/ui-kit/layout/Accordion';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { PAY_BY_ANY_UPI_LABEL } from '../../copies';
import type { PaymentMethodType } from '../../data/paymentMethods';
import { usePaymentOrder } from '../../data/usePaymentOrder';
import { analyticsAccordionMapping, PAYMENT_EVENTS } from '../../events';
import { findUpiApps } from '../../logic/findUpiApps';
import { CUSTOM_UPI_HANDLER, type UpiAppEntry } from '../../logic/upiApps';
import { NetBankingSection } from './NetBankingSection';
import { NewPaymentCard } from './NewPaymentCard';
import { PaymentApps } from './PaymentApps';

const ACCORDION_PAYMENT_GROUP: { key: PaymentMethodType; title: string; logo: string }[] = [
  { key: 'UPI', title: PAY_BY_ANY_UPI_LABEL, logo: 'doriv/payments/npci_green_logo' },
  { key: 'CARD', title: 'Credit/Debit Cards', logo: 'doriv/payments/card_green_logo' },
  { key: 'NETBANKING', title: 'Net Banking', logo: 'doriv/payments/bank_green_logo' },
];

/**
 * Payment methods that aren't saved, with one group open at a time. All groups stay mounted, to keep what was
 * typed.
 */
export function MethodList() {
  const label = usePaymentOrder()?.id;
  const [apps, setApps] = useState<UpiAppEntry[]>([]);
  // A browser on a desktop opens no UPI apps.
  const isDesktopWeb = useIsDesktopWeb();
  const [openGroup, setOpenGroup] = useState<PaymentMethodType | null>('UPI');

  const show = useEffectEvent(() => {
    Analytics.impressionEvent({ category: PAYMENT_EVENTS.NEW_METHODS, label });
  });
  useEffect(() => {
    show();
    findUpiApps().then(setApps);
  }, []);

  const toggle = (group: PaymentMethodType, isOpen: boolean) => {
    setOpenGroup(isOpen ? group : null);
    Analytics.clickEvent({ category: analyticsAccordionMapping[group], label });
  };
  const contents: Record<PaymentMethodType, ReactNode> = {
    UPI: <PaymentApps apps={isDesktopWeb ? [CUSTOM_UPI_HANDLER] : apps} />,
    CARD: <NewPaymentCard />,
    NETBANKING: <NetBankingSection />,
  };
  return (
    <Stack spacing="space-medium">
      {ACCORDION_PAYMENT_GROUP.map(({ key, title, logo }) => (
        <Accordion
          key={key}
          accordionTitle={title}
          accordionLogo={logo}
          isAccordionLogoTransparent={key === 'UPI'}
          isDefaultStateOpen={key === openGroup}
          triggerOpen={key === openGroup}
          onPress={isOpen => toggle(key, isOpen)}
        >
          {contents[key]}
        </Accordion>
      ))}
    </Stack>
  );
}
