import { LinearGradient } from '@platform/LinearGradient';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { CdnImageBackground } from '@storefront/ui-kit/media/CdnImageBackground';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMediaCollectionWidgetGradientColors } from '../gradientColors';
import { WidgetLabelAndTitles } from '../WidgetLabelAndTitles';
import type { WidgetProps, WidgetTheme } from '../widgetRecord';
import { type Collection, MediaCollection } from './MediaCollection';
import { MediaCollectionCta } from './MediaCollectionCta';
import { MediaCollectionVideo } from './MediaCollectionVideo';
import { PANEL_HEIGHT, PANEL_RADIUS } from './panel';

type Panel = {
  /** Six hexadecimal digits. */
  overlayColor?: string;
  theme?: WidgetTheme;
  label?: string;
  title?: string;
  collection?: Collection;
};

/** A video or a picture as tall as the phone, with a strip of stores that moves along its lower edge. */
export const MediaCollectionWidget = memo(function MediaCollectionWidget({
  widgetDetails: { id, title, theme, cta, data },
}: Pick<WidgetProps<Panel>, 'widgetDetails'>) {
  const { value } = useTheme();
  const panel = data ?? {};
  const { backgroundType: kind, backgroundLink: link } = panel.theme ?? {};
  const bandColor = theme?.backgroundType === 'COLOR' && theme.backgroundColor;

  const content = (
    <Shade color={panel.overlayColor}>
      <WidgetLabelAndTitles
        label={panel.label}
        title={panel.title}
        titleTextCategory="h3"
        titleColor={theme?.color || 'color-basic-0'}
      />
      <MediaCollection
        collection={panel.collection}
        widgetId={id}
        backgroundType={kind}
        collectionCta={cta}
      />
      {cta && <MediaCollectionCta cta={cta} themeColor={theme?.color} />}
    </Shade>
  );

  return (
    <View style={[styles.band, { backgroundColor: bandColor || value['color-basic-0'] }]}>
      {title ? (
        <Text category="h3" weight="bold" color="high" role="heading" style={styles.title}>
          {oneLineEach(title)}
        </Text>
      ) : null}
      {kind === 'VIDEO' && link ? (
        <MediaCollectionVideo videoId={link} widgetId={id}>
          {content}
        </MediaCollectionVideo>
      ) : kind === 'IMAGE' && link ? (
        <CdnImageBackground
          id={getMediaUrl(link, { height: PANEL_HEIGHT }, true)}
          style={styles.panel}
          imageStyle={styles.picture}
        >
          {content}
        </CdnImageBackground>
      ) : (
        <View style={styles.panel}>{content}</View>
      )}
    </View>
  );
});

const oneLineEach = (title: string) =>
  title
    .split(',')
    .map(part => part.trim())
    .join(',\n');

/** Darkens the panel's lower part, behind its texts and cards. */
function Shade({ color, children }: { color?: string; children: ReactNode }) {
  const [from, to] = getMediaCollectionWidgetGradientColors(color);
  if (!from || !to) return <View style={styles.shade}>{children}</View>;
  return (
    <LinearGradient colors={[from, to]} style={styles.shade}>
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  band: { marginTop: 24, paddingVertical: 24, paddingHorizontal: 16 },
  title: { marginBottom: 16 },
  panel: { height: PANEL_HEIGHT },
  picture: { borderRadius: PANEL_RADIUS },
  shade: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    borderRadius: PANEL_RADIUS,
    overflow: 'hidden',
    padding: 16,
  },
});
