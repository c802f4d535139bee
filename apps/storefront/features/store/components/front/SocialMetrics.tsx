import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { hasHttpUrlScheme } from '@storefront/ui-kit/media/mediaIds';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { SocialMetricsWidget } from '@storefront/ui-kit/widgets/SocialMetricsWidget';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import type { StoreRecord } from '../../data/StoreDetail';
import { SF_ANALYTICS_EVENT_NAMES } from '../../events';
import { transformMetricsData } from '../../logic/transformMetricsData';
import { TEST_IDS_SF } from '../../testIds';

type Props = Pick<StoreRecord, 'socialMetrics'>;

/** The store's ratings on other platforms, as cards that link there. */
export function SocialMetrics({ socialMetrics }: Props) {
  const openLink = useLinking();
  const cards = useMemo(() => transformMetricsData(socialMetrics), [socialMetrics]);

  return (
    <IOScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {cards.map(({ header, subtext = '', url, type, logo, icon }) => {
        const event = {
          category: SF_ANALYTICS_EVENT_NAMES.SOCIAL_METRICS,
          context: { headerValue: header, subtext, redirectionLink: url, type },
        };
        const open = (link: string) => {
          Analytics.clickEvent(event);
          openLink(hasHttpUrlScheme(link) ? link.trim() : `http://${link.trim()}`);
        };
        return (
          <InView
            key={`${type} ${url} ${header}`}
            onChange={isInView => isInView && Analytics.impressionEvent(event)}
          >
            <SocialMetricsWidget
              {...{ header, subtext, logo, icon }}
              onPress={url ? () => open(url) : undefined}
              cardStyle={styles.card}
              textContainerStyle={styles.texts}
              testID={TEST_IDS_SF.SOCIAL_METRIC}
            />
          </InView>
        );
      })}
    </IOScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 12, paddingHorizontal: 2, paddingBottom: 12 },
  card: { borderWidth: 1, elevation: 0, boxShadow: 'none' },
  texts: { marginRight: 8 },
});
