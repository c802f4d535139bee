import { LinearGradient } from '@platform/LinearGradient';
import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { WidgetAnimator } from '@storefront/ui-kit/widgets/WidgetAnimator';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { HOME_EVENTS } from '../../events';
import type { WidgetProps } from '../widgetRecord';

type Strip = { logo?: string; images?: unknown; footerText?: string };

const EVENT = { category: HOME_EVENTS.SELL };

/** Invites the shopper to sell here, over pictures that scroll by. */
export const HorizontalImageStripWidget = memo(function HorizontalImageStripWidget({
  widgetDetails: { id, title, subtitle, cta, data },
}: Pick<WidgetProps<Strip>, 'widgetDetails'>) {
  const { value } = useTheme();
  const openLink = useLinking();
  if (!data) return null;

  const press = () => {
    Analytics.clickEvent(EVENT);
    openLink(cta?.link ?? '');
  };
  return (
    <LinearGradient colors={['#FFFAE8', value['color-basic-0']]} style={styles.widget}>
      <CdnImage id={data.logo} width={56} height={56} />
      {title ? (
        <Text category="h3" weight="bold" color="color-basic-75" role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {subtitle ? (
        <Text category="s1" color="color-basic-60" style={styles.subtitle}>
          {subtitle}
        </Text>
      ) : null}
      <Pictures ids={data.images} widgetId={id} />
      {cta?.text ? (
        <InView onChange={isInView => isInView && Analytics.impressionEvent(EVENT)}>
          <Button color="warning" onPress={press}>
            {cta.text}
          </Button>
        </InView>
      ) : null}
      {data.footerText ? (
        <Text category="b1" color="color-basic-60" style={styles.footer}>
          {data.footerText}
        </Text>
      ) : null}
    </LinearGradient>
  );
});

const Pictures = memo(function Pictures({ ids, widgetId }: { ids: unknown; widgetId: string }) {
  const pictures = Array.isArray(ids) ? ids.filter(picture => typeof picture === 'string' && picture) : [];
  if (!pictures.length) return null;
  return (
    <View style={styles.strip}>
      <WidgetAnimator speed={160} dividerWidth={8} widgetId={widgetId}>
        <View style={styles.pictures}>
          {pictures.map((picture, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a picture may stand here twice
              key={index}
              renderToHardwareTextureAndroid
              shouldRasterizeIOS
              style={index % 2 ? styles.lower : styles.upper}
            >
              <CdnImage id={picture} width={160} height={250} showLoader style={styles.picture} />
            </View>
          ))}
        </View>
      </WidgetAnimator>
    </View>
  );
});

const styles = StyleSheet.create({
  widget: { marginTop: 24, paddingTop: 32, paddingBottom: 20, paddingHorizontal: 16 },
  title: { marginTop: 24 },
  subtitle: { marginTop: 8, maxWidth: 260 },
  // Cancels the margins, so that the strip reaches the screen's edges.
  strip: { marginTop: 12, marginBottom: 24, marginHorizontal: -16 },
  pictures: { flexDirection: 'row' },
  upper: { marginTop: 12, marginRight: 16 },
  lower: { marginTop: 32, marginRight: 16 },
  picture: { borderRadius: 8 },
  footer: { marginTop: 16, textAlign: 'center' },
});
