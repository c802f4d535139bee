import { CornerIcon } from '@fervola/design/icons';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logImpression } from '@fervola/shell/analytics/logging';
import { Picture } from '@platform/Picture';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

type Words = string | null;
type Props = {
  widgetCard?: {
    data?: { imageId?: Words; headerText?: { title?: Words; subtitle?: Words } | null } | null;
  };
  /** The ticket has more details below. */
  viewDetails?: boolean;
  sourceScreen?: string;
  orderId?: string;
  dealCategory?: string;
};

/** The code that is shown at the entrance. */
export function TicketInfo({ widgetCard, viewDetails, sourceScreen, orderId, dealCategory }: Props) {
  const { imageId, headerText } = widgetCard?.data ?? {};

  // A ticket that is shown may be scanned at the entrance.
  useEffect(() => {
    const context = convertJsonToString({ booking_id: orderId, dealCategory });
    logImpression(EVENTS.QR_VIEW, { screen: sourceScreen, context });
  });

  return (
    <View testID="ticketInfo" style={[styles.block, { minHeight: scaleSize(viewDetails ? 100 : 210) }]}>
      <View style={styles.frame}>
        <View style={styles.square}>
          <Picture
            source={{ uri: imageId ?? undefined }}
            accessibilityLabel={headerText?.title ?? undefined}
            style={styles.code}
          />
        </View>
        {CORNERS.map(({ turn, place }) => (
          <View key={turn} style={[styles.corner, place, { transform: [{ rotate: turn }] }]}>
            <CornerIcon />
          </View>
        ))}
      </View>
      <Text variant="body_B3_Med" textAlign="center" style={styles.title}>
        {headerText?.title}
      </Text>
      <Text variant="body_B3_Reg" textAlign="center" style={styles.subtitle}>
        {headerText?.subtitle}
      </Text>
    </View>
  );
}

const CORNERS = [
  { turn: '0deg', place: { top: 0, left: 0 } },
  { turn: '-270deg', place: { top: 0, right: 0 } },
  { turn: '180deg', place: { bottom: 0, right: 0 } },
  { turn: '-90deg', place: { bottom: 0, left: 0 } },
];

const styles = StyleSheet.create({
  // The card below may reach into it.
  block: { alignItems: 'center', justifyContent: 'center', paddingBottom: 36 },
  frame: { padding: 8, marginBottom: 12 },
  // The code's picture has a wide white rim, which is clipped.
  square: {
    width: scaleSize(98),
    height: scaleSize(98),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: scaleSize(6),
    backgroundColor: COLORS.custom.white,
  },
  code: { width: scaleSize(120), height: scaleSize(115) },
  corner: { position: 'absolute' },
  title: { marginBottom: 10, fontSize: 13, fontWeight: '500' },
  subtitle: { marginHorizontal: scaleSize(70), fontSize: 13 },
});
