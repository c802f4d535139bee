import { useReactiveVar } from '@apollo/client/react';
import { IconButton } from '@fervola/components/IconButton';
import { IconType } from '@fervola/design/Icon';
import { ConfettiOverlay, SvgIcon } from '@fervola/design/icons';
import { GradientVariant, LinearGradient } from '@fervola/design/LinearGradient';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text } from '@fervola/design/text/Text';
import { GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { currentLocationVariable } from '@fervola/graphql/clientState';
import type { RdpBaseQuery } from '@fervola/graphql/generated/rdpBase';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { extractRDPEventData } from '@fervola/shell/analytics/extractRDPEventData';
import { logClevertapEvent, logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_EVENT_NAME, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { SCREEN_HEIGHT, SCREEN_WIDTH, WINDOW_WIDTH } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { Button } from '@foundation/buttons/Button';
import { useOnMount } from '@platform/useOnMount';
import { FlatList, StyleSheet, View } from 'react-native';
import type { PageWidgetOf } from '../logic/restaurantPage';
import { TicketDealCard } from './TicketDealCard';

type Props = {
  /** Missing where the restaurant sells one ticket only. */
  ticketListing?: PageWidgetOf<'TicketListingInfo'>['ticketListing'];
  restaurantId?: string;
  handleCta: (link?: string | null) => void;
  rdpData?: RdpBaseQuery;
  isConfettiVisible?: boolean;
  verticalPosition: number;
};

const { RESTAURANT_DETAIL } = LOG_SCREEN_NAME;
const { MERVAN_RESTAURANT_DETAIL_PAGE, FERVOLA_TOLQ_RDP_HALFCARD_VIEW } = LOG_EVENT_NAME;
const ONE_TICKET = 400;
const PER_TICKET = 240;

function gradientOf(style: unknown) {
  const colours = (style as { bgGradientColour?: unknown } | null)?.bgGradientColour;
  return Array.isArray(colours) && colours.length ? (colours as string[]) : GRADIENT_COLORS.tolq_gradient;
}

const heightFor = (count: number) =>
  count > 1 ? Math.min(PER_TICKET * count, scaleSize(0.8 * SCREEN_HEIGHT)) : ONE_TICKET;

/** All tickets of a restaurant, in the bottom sheet. */
export function TicketListingSheet({
  ticketListing,
  restaurantId,
  handleCta,
  rdpData,
  isConfettiVisible,
  verticalPosition,
}: Props) {
  const { city, areaName } = useReactiveVar(currentLocationVariable);
  const { header, cta, ticketListingStyle } = ticketListing ?? {};
  const tickets = ticketListing?.ticketDetails?.filter(ticket => ticket !== null) ?? [];

  useOnMount(() => {
    const inventory = tickets[0]?.inventoryDetails;
    const { name, locality } = rdpData?.rdpBase?.rdpCommon?.restInfo ?? {};
    const { offerType, ...payload } = extractRDPEventData(rdpData, MERVAN_RESTAURANT_DETAIL_PAGE, {
      rxID: restaurantId,
      rxName: name,
      rxLocality: locality,
      city,
      dealInventoryDetails: inventory?.title ?? '',
    });
    logClevertapEvent(FERVOLA_TOLQ_RDP_HALFCARD_VIEW, offerType ? payload : { offerType, ...payload });
    const context = {
      restaurant_id: restaurantId,
      title: inventory?.title ?? '',
      available_invent: inventory ?? undefined,
    };
    const text = convertJsonToString(context);
    logImpression(EVENTS.BUY_BAU_HALF_CARD_VIEW, {
      screen: RESTAURANT_DETAIL,
      position: verticalPosition,
      context: text,
    });
  });

  function close() {
    BottomSheetUtils.closeModal();
    logClickEvent(EVENTS.BUY_BAU_HALF_CARD_CLOSE, { screen: RESTAURANT_DETAIL });
  }

  function followCta() {
    if (!cta?.link?.includes('login')) {
      handleNavigation(cta?.link);
      return;
    }
    BottomSheetUtils.closeModal();
    handleCta(cta.link);
  }

  return (
    <LinearGradient
      colors={gradientOf(ticketListingStyle)}
      gradientType={GradientVariant.horizontal}
      style={[styles.sheet, { height: heightFor(tickets.length) }]}
    >
      {isConfettiVisible && <SvgIcon Icon={ConfettiOverlay} style={styles.confetti} />}
      <View style={styles.top}>
        {header?.imageId ? (
          <ImageWithLoader imageUrl={header.imageId} width={108} height={36.5} resizeMode="contain" />
        ) : (
          <View />
        )}
        <IconButton type={IconType.clearLight} size={24} accessibilityLabel="Close" handlePress={close} />
      </View>
      {!!header?.title && (
        <View style={styles.titles}>
          <Text variant="header_H4" color="text_Highest_Emphasis" accessibilityRole="header">
            {header.title}
          </Text>
          {!!header.subtitle && <Text variant="body_B2_Reg">{header.subtitle}</Text>}
        </View>
      )}
      <FlatList
        data={tickets}
        keyExtractor={(_, index) => String(index)}
        showsVerticalScrollIndicator={false}
        renderItem={({ item, index }) => (
          <TicketDealCard
            data={item}
            restaurantId={restaurantId}
            index={index}
            locality={areaName}
            city={city}
          />
        )}
      />
      <Text variant="body_B3_Reg" textAlign="center" style={styles.note}>
        {header?.leadingText}
      </Text>
      {cta && (
        <Button buttonSize="large" onPress={followCta} style={styles.cta}>
          <Text variant="body_B1_Bold" color="background_Primary">
            {cta.text}
          </Text>
        </Button>
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 16, minHeight: SCREEN_HEIGHT * (SCREEN_HEIGHT > 700 ? 0.45 : 0.6) },
  confetti: { position: 'absolute', top: 12, left: 12, width: SCREEN_WIDTH, height: 92 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 2 },
  titles: { marginTop: 12, gap: 2 },
  note: { marginVertical: 12 },
  cta: { width: 0.9 * WINDOW_WIDTH - 16, alignSelf: 'center' },
});
