import { LinearGradient } from '@platform/LinearGradient';
import { HeaderHeightContext } from '@react-navigation/elements';
import { useTheme } from '@storefront/design/theme/useTheme';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { CdnImageBackground } from '@storefront/ui-kit/media/CdnImageBackground';
import { memo, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCollectionWidgetHeaderGradientColors } from '../gradientColors';
import { WidgetLabelAndTitles } from '../WidgetLabelAndTitles';
import type { WidgetProps, WidgetRecord } from '../widgetRecord';
import { CollectionHeaderVideo } from './CollectionHeaderVideo';

/** The least height of a collection's header, and its placeholder's height. */
export const COLLECTION_HEADER_HEIGHT = 208;

/** The top of a collection: its name over a picture, a video or a plain background. */
export const CollectionHeaderWidget = memo(function CollectionHeaderWidget({
  widgetDetails,
  index,
}: Pick<WidgetProps, 'widgetDetails' | 'index'>) {
  const { value } = useTheme();
  const { backgroundType: kind, backgroundLink: link } = widgetDetails.theme ?? {};
  const isVideo = kind === 'VIDEO' && Boolean(link);

  return (
    <View
      style={[
        styles.header,
        { backgroundColor: value['color-basic-5'] },
        (isVideo || !kind) && styles.apartFromNext,
        Boolean(index) && styles.apart,
      ]}
    >
      {kind === 'IMAGE' && link ? (
        <CdnImageBackground
          id={getMediaUrl(link, { height: COLLECTION_HEADER_HEIGHT }, true)}
          style={styles.leastHeight}
          imageStyle={styles.roundFoot}
        >
          <Overlay widget={widgetDetails} />
        </CdnImageBackground>
      ) : isVideo && link ? (
        <CollectionHeaderVideo videoId={link} widgetId={widgetDetails.id}>
          <Overlay widget={widgetDetails} />
        </CollectionHeaderVideo>
      ) : (
        <View
          style={[
            styles.leastHeight,
            styles.atFoot,
            styles.roundFoot,
            { backgroundColor: value['color-basic-0'] },
          ]}
        >
          <CollectionHeaderTitles widget={widgetDetails} />
        </View>
      )}
    </View>
  );
});

/** The titles at the lower edge of the media, over a shade that keeps them readable. */
function Overlay({ widget }: { widget: WidgetRecord }) {
  const [from, to] = getCollectionWidgetHeaderGradientColors(widget.theme?.backgroundOverlayColor);
  const titles = <CollectionHeaderTitles widget={widget} />;
  if (!from || !to) return <View style={[styles.fill, styles.atFoot]}>{titles}</View>;
  return (
    <LinearGradient colors={[from, to]} style={[styles.fill, styles.atFoot, styles.roundFoot]}>
      {titles}
    </LinearGradient>
  );
}

function CollectionHeaderTitles({ widget: { label, title, subtitle, theme } }: { widget: WidgetRecord }) {
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const hasMedia = Boolean(theme?.backgroundLink && theme.backgroundType);
  const color = hasMedia ? 'color-basic-0' : 'color-basic-60';
  return (
    <View style={[styles.titles, { paddingTop: headerHeight + 24 }, hasMedia && styles.overMedia]}>
      <WidgetLabelAndTitles
        stackSpacing={8}
        label={label}
        title={title}
        subtitle={subtitle}
        labelColor={color}
        titleColor={theme?.color || (hasMedia ? 'color-basic-0' : 'highest')}
        subtitleColor={color}
        titleTextCategory="h2"
      />
    </View>
  );
}

const ROUND_FOOT = { borderBottomLeftRadius: 24, borderBottomRightRadius: 24 };

const styles = StyleSheet.create({
  header: { ...ROUND_FOOT, overflow: 'hidden' },
  apartFromNext: { marginBottom: 24 },
  apart: { marginTop: 24 },
  leastHeight: { minHeight: COLLECTION_HEADER_HEIGHT },
  fill: { flexGrow: 1 },
  atFoot: { justifyContent: 'flex-end' },
  roundFoot: ROUND_FOOT,
  titles: { paddingHorizontal: 16 },
  overMedia: { paddingBottom: 8 },
});
