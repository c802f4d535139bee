import { ZoomIcon } from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { ScreenModal } from '@fervola/design/ScreenModal';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { ImageViewModal } from '@fervola/features/restaurant/ImageViewModal';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { WIDGET_TYPE } from '@fervola/shell/enumerations';
import { useOnMount } from '@platform/useOnMount';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

type Props = {
  data?: { name?: string | null; url?: string | null } | null;
  ticketId?: string;
  eventName?: string | null;
};

const { TICKET_SELECTION } = LOG_SCREEN_NAME;

/** The plan of the seats; a press shows it in full. */
export function EventSeatMap({ data, ticketId, eventName }: Props) {
  const { seat_map } = useUpdatedLocalization('BUYEVENT');
  const [isExplored, setIsExplored] = useState(false);
  const context = convertJsonToString({ ticketId, eventName: eventName ?? undefined });

  useOnMount(() => {
    logImpression(EVENTS.SEAT_MAP_VIEW, { screen: TICKET_SELECTION, position: 0, context });
  });

  if (!data?.url) return null;

  function explore() {
    setIsExplored(true);
    logClickEvent(EVENTS.SEAT_MAP_EXPLORE, { screen: TICKET_SELECTION, position: 0, context });
  }
  const close = () => setIsExplored(false);

  return (
    <View style={styles.card}>
      <Text variant="body_B1_Bold">{data.name}</Text>
      <ImageWithLoader
        showLoader
        imageUrl={formatCloudinaryUrl(data.url, 320)}
        width={MAP}
        height={MAP}
        resizeMode="contain"
      />
      <Pressable
        testID="exploreSeatMap"
        accessibilityRole="button"
        accessibilityLabel="Enlarge"
        hitSlop={12}
        onPress={explore}
        style={styles.zoom}
      >
        <ZoomIcon />
      </Pressable>
      <ScreenModal visible={isExplored} onRequestClose={close}>
        <ImageViewModal
          data={[{ url: data.url }]}
          onLeftIconPress={close}
          type={WIDGET_TYPE.GalleryMedia}
          showIndexIndicator={false}
          showTitle
          backgroundWhite
          leftTitle={seat_map}
        />
      </ScreenModal>
    </View>
  );
}

const MAP = 255;

const styles = StyleSheet.create({
  card: {
    height: 342,
    alignItems: 'center',
    gap: 12,
    margin: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: COLORS.light.border_Secondary,
    backgroundColor: COLORS.light.background_Primary,
    boxShadow: '0px 2px 12px rgba(2, 6, 12, 0.08)',
  },
  zoom: { position: 'absolute', right: 20, bottom: 20 },
});
