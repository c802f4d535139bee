import { Stack } from '@storefront/design/layout/Stack';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { PerfMetricsWidget } from '@storefront/ui-kit/widgets/PerfMetricsWidget';
import type { StoreRecord } from '../../data/StoreDetail';
import { SF_ANALYTICS_EVENT_NAMES } from '../../events';
import { generatePerfWidgetsData } from '../../logic/generatePerfWidgetsData';

type Props = Pick<StoreRecord, 'performanceMetrics'>;

const TEXT = { color: 'text_Med_Emphasis', weight: 'bold' } as const;

/** A store's figures: its rating, orders and followers. */
export function PerfMetrics({ performanceMetrics }: Props) {
  if (!performanceMetrics) return null;
  const { rating, orders, followers } = performanceMetrics;
  const reportSeen = (isInView: boolean) => {
    if (!isInView) return;
    Analytics.impressionEvent({
      category: SF_ANALYTICS_EVENT_NAMES.PERF_METRICS,
      context: { rating, orders, followers },
    });
  };

  return (
    <InView onChange={reportSeen}>
      <Stack
        direction="row"
        justifyContent="space-between"
        spacing="space-x-small"
        dividerSpacing="space-x-small"
        divider={<Divider horizontal={false} color="color-basic-30" style={LINE} />}
      >
        {generatePerfWidgetsData(performanceMetrics).map(({ testID, ...metric }, index) => (
          <PerfMetricsWidget
            key={testID}
            testID={testID}
            {...metric}
            textProps={TEXT}
            containerStyle={index === 2 ? LAST : FIRST}
          />
        ))}
      </Stack>
    </InView>
  );
}

// Where the line is too short, the last text wraps first; the others only wrap with large fonts.
const FIRST = { flexShrink: 1 };
const LAST = { flexShrink: 1000, minWidth: '28%' } as const;
const LINE = { width: 1, height: 'auto' } as const;
