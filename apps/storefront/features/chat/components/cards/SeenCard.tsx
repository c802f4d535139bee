import { Analytics, type AnalyticsRecord } from '@storefront/shell/analytics/Analytics';
import { InView } from '@storefront/ui-kit/viewport/InView';
import type { ReactNode } from 'react';
import { CHAT_EVENTS } from '../../events';

type Props = { context: AnalyticsRecord<typeof CHAT_EVENTS.CARD>['context']; children: ReactNode };

/** Reports each time that a card comes into sight. */
export const SeenCard = ({ context, children }: Props) => (
  <InView
    onChange={isInView => isInView && Analytics.impressionEvent({ category: CHAT_EVENTS.CARD, context })}
  >
    {children}
  </InView>
);
