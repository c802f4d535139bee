import { Icon, IconType } from '@fervola/design/Icon';
import { GradientVariant, LinearGradient } from '@fervola/design/LinearGradient';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text } from '@fervola/design/text/Text';
import { GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logImpression } from '@fervola/shell/analytics/logging';
import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { useOnMount } from '@platform/useOnMount';
import { Pressable, StyleSheet, View } from 'react-native';

type Size = { value?: number | null } | null;

type Props = {
  text?: {
    title?: string | null;
    subtitle?: string | null;
    titleColor?: string | null;
    subtitleColor?: string | null;
    subtitleBgColor?: string | null;
  } | null;
  cta?: { link?: string | null } | null;
  iconUrl?: string | null;
  iconStyle?: { width?: Size; height?: Size } | null;
  bgColor?: string | null;
  borderColor?: string | null;
  backgroundGradient?: { startColorHexcode?: string | null; endColorHexcode?: string | null } | null;
  verticalPosition?: number;
  sourceScreen?: string;
};

const NOTE_ICON = 18;

/** A line that the server writes and colours: a strip to press, or without a subtitle a plain note. */
export function TextBannerWidget(props: Props) {
  const { text, sourceScreen, verticalPosition } = props;

  useOnMount(() => {
    if (!sourceScreen) return;
    logImpression(EVENTS.YOUR_DEALS_VIEW, { screen: sourceScreen, position: verticalPosition });
  });

  if (!text?.title && !text?.subtitle) return null;
  return text.subtitle ? <Strip {...props} /> : <Note {...props} />;
}

function Strip({ text, cta, iconUrl, iconStyle, bgColor, borderColor, backgroundGradient }: Props) {
  const { startColorHexcode: start, endColorHexcode: end } = backgroundGradient ?? {};
  const colors = start && end ? [start, end] : bgColor ? [bgColor, bgColor] : GRADIENT_COLORS.white;

  return (
    <Pressable accessibilityRole="button" onPress={() => handleNavigation(cta?.link)}>
      <LinearGradient
        colors={colors}
        gradientType={GradientVariant.horizontal}
        style={[styles.strip, !!borderColor && { borderWidth: 1, borderColor }]}
      >
        <View style={styles.start}>
          <ImageWithLoader
            imageUrl={iconUrl ?? undefined}
            width={iconStyle?.width?.value ?? 20}
            height={iconStyle?.height?.value ?? 20}
          />
          <Text
            variant="body_B2_Med"
            color={text?.titleColor || undefined}
            numberOfLines={1}
            style={styles.title}
          >
            {text?.title}
          </Text>
        </View>
        <View style={styles.end}>
          <View style={[styles.pill, { backgroundColor: text?.subtitleBgColor || undefined }]}>
            <Text
              variant="discount_Body_B1"
              color={text?.subtitleColor || undefined}
              textAlign="center"
              numberOfLines={1}
              style={styles.subtitle}
            >
              {text?.subtitle}
            </Text>
          </View>
          {!!cta?.link && <Icon type={IconType.chevronRight} size={12} />}
        </View>
      </LinearGradient>
    </Pressable>
  );
}

function Note({ text, iconUrl, bgColor, borderColor }: Props) {
  return (
    <View
      style={[styles.note, { borderColor: borderColor || undefined, backgroundColor: bgColor || undefined }]}
    >
      {!!iconUrl && (
        <ImageWithLoader
          imageUrl={formatCloudinaryUrl(iconUrl, NOTE_ICON)}
          width={NOTE_ICON}
          height={NOTE_ICON}
          containerStyle={styles.noteIcon}
        />
      )}
      {!!text?.title && (
        <Text variant="body_B3_Reg" color={text.titleColor || undefined} style={styles.noteText}>
          {text.title}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    margin: 16,
    paddingHorizontal: 16,
    borderRadius: 12,
  },
  start: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, marginLeft: 8 },
  end: { flexDirection: 'row', alignItems: 'center' },
  pill: { marginRight: 8, paddingHorizontal: 9, paddingVertical: 3, borderRadius: 12 },
  subtitle: { minWidth: 40, paddingTop: 3, lineHeight: 12 },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 24,
    marginBottom: 16,
    marginHorizontal: 16,
    paddingLeft: 12,
    paddingVertical: 9,
    borderWidth: 1,
    borderRadius: 12,
  },
  noteIcon: { marginRight: 12 },
  noteText: { width: 0.75 * WINDOW_WIDTH },
});
