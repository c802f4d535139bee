import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Surface } from '@storefront/design/layout/Surface';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { HOME_EVENTS } from '../../events';
import { PressableCard } from '../PressableCard';
import { useCtaHandler } from '../useCtaHandler';
import { WidgetLabelAndTitles } from '../WidgetLabelAndTitles';
import type { WidgetProps, WidgetTheme } from '../widgetRecord';
import { AnimatedFlatlist } from './AnimatedFlatlist';
import type { CollectionCardRecord } from './CollectionCard';
import { transformCollectionData } from './collectionLayout';

type Collection = { theme?: WidgetTheme; collection?: { data?: CollectionCardRecord[] } };

/** Advertises a collection of stores with two rows of pictures that drift past each other. */
export const CollectionWidget = memo(function CollectionWidget({
  widgetDetails: { id, label, title, theme, cta, data },
}: Pick<WidgetProps<Collection>, 'widgetDetails'>) {
  const { value } = useTheme();
  const openCta = useCtaHandler();
  const color = data?.theme?.color;
  const held = data?.collection?.data;
  const [first, second] = useMemo(
    () => transformCollectionData(Array.isArray(held) ? held.filter(card => card?.backgroundImage) : []),
    [held],
  );

  if (!title && !first.length) return null;

  const tell = (category: string) => (isSeen: boolean) =>
    isSeen && Analytics.impressionEvent({ category, context: id });
  const press = () => {
    Analytics.clickEvent({ category: HOME_EVENTS.COLLECTION_BRANDS, context: id });
    openCta(cta);
  };

  return (
    <InView
      onChange={tell(HOME_EVENTS.COLLECTION)}
      style={[
        styles.band,
        {
          backgroundColor:
            (theme?.backgroundType === 'COLOR' && theme.backgroundColor) || value['color-basic-0'],
        },
      ]}
    >
      <PressableCard onPress={press}>
        <Surface color="color-basic-0" elevation={4} renderToHardwareTextureAndroid style={styles.card}>
          <WidgetLabelAndTitles
            label={label}
            title={title}
            labelColor="color-basic-60"
            titleColor={color || 'highest'}
            titleTextCategory="h2"
          />
          <AnimatedFlatlist widgetId={id} data={first} />
          <AnimatedFlatlist widgetId={id} data={second} isLTR style={styles.second} />
          {cta && (
            <InView onChange={tell(HOME_EVENTS.COLLECTION_BRANDS)} style={styles.cta}>
              <Text
                category="btn3"
                color={color || 'color-basic-75'}
                numberOfLines={1}
                style={styles.ctaText}
              >
                {cta.text}
              </Text>
              <SvgIcon icon="ArrowRightFilled" width={16} height={16} color={color || 'color-basic-75'} />
            </InView>
          )}
        </Surface>
      </PressableCard>
    </InView>
  );
});

const styles = StyleSheet.create({
  band: { marginTop: 24, paddingVertical: 24, paddingHorizontal: 16 },
  card: { padding: 16, paddingTop: 20, borderRadius: 20 },
  second: { marginTop: -8 },
  cta: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 16 },
  ctaText: { flexShrink: 1 },
});
