import { useReactiveVar } from '@apollo/client/react';
import { ChervonRight, SvgIcon, TolqOfferIcon, YelvoGradientLogo } from '@fervola/design/icons';
import { LinearGradient } from '@fervola/design/LinearGradient';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logAppsflyerEvent, logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import {
  APPSFLYER_PAYMENT_EVENT_NAME,
  LOG_APPSFLYER_EVENT_NAME,
  LOG_SCREEN_NAME,
} from '@fervola/shell/analytics/vocabulary';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { FONT_CONSTANTS } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { Button } from '@foundation/buttons/Button';
import { Picture } from '@platform/Picture';
import { useOnMount } from '@platform/useOnMount';
import { Pressable, StyleSheet, View } from 'react-native';
import type { PageWidgetOf } from '../logic/restaurantPage';
import { SoldOutStamp } from './SoldOutStamp';

type Listing = NonNullable<PageWidgetOf<'TicketListingInfo'>['ticketListing']>;
type Ticket = NonNullable<NonNullable<Listing['ticketDetails']>[number]>;
type Props = { data: Ticket; restaurantId?: string; index: number; city?: string; locality?: string };

const { RESTAURANT_DETAIL } = LOG_SCREEN_NAME;

/** One kind of ticket, with its price and the way to buy it. */
export function TicketDealCard({ data, restaurantId, index, city, locality }: Props) {
  const { offer, inventoryDetails, displayFee, strikethroughFee, isUlmar, isSoldOut } = data;
  const { EXCLUSIVE } = useUpdatedLocalization('COMMON');
  const arrow = useReactiveVar(proxyConfigVariable)?.assets?.yelvoBenefitArrow?.url;
  const title = `${offer?.title ?? ''} ${offer?.subtitle ?? ''}`;
  const priceColor = isSoldOut ? 'text_Low_Emphasis' : 'text_Highest_Emphasis';

  useOnMount(() => {
    const context = convertJsonToString({ restaurant_id: restaurantId, dealTitle: title });
    logImpression(isUlmar ? EVENTS.EXPLORE_YELVO_VIEW : EVENTS.BUY_BAU_HALF_CARD_VIEW, {
      screen: RESTAURANT_DETAIL,
      position: index + 1,
      context,
    });
  });

  function buy() {
    BottomSheetUtils.closeModal();
    logAppsflyerEvent(LOG_APPSFLYER_EVENT_NAME.MERVAN_AF_TOLQ_BUY_DEAL_CLICK, {
      af_content_type: APPSFLYER_PAYMENT_EVENT_NAME.TYPE_RESTAURANT,
      af_restaurant_id: restaurantId,
      af_city: city,
      af_cx_locality: locality,
    });
    logClickEvent(EVENTS.BUY_BAU_HALF_CARD_CLOSE, { screen: RESTAURANT_DETAIL });
    const link = offer?.cta?.link ?? undefined;
    handleNavigation(link);
    const context = convertJsonToString({ restaurantID: restaurantId, deeplink: link });
    logClickEvent(isUlmar ? EVENTS.EXPLORE_YELVO_CLICK : EVENTS.BUY_BAU_HALF_CARD_CLICK, {
      screen: RESTAURANT_DETAIL,
      position: index + 1,
      context,
    });
  }

  return (
    <View testID="ticketCard" style={styles.card}>
      <View style={styles.left}>
        {isUlmar ? (
          <View style={styles.membership}>
            <YelvoGradientLogo width={40} height={15} />
            <Text style={styles.exclusive}>{EXCLUSIVE}</Text>
          </View>
        ) : (
          <View style={styles.space} />
        )}
        <Text variant="header_H4_Black" color={priceColor}>
          {title}
        </Text>
        <View style={styles.fees}>
          {!!strikethroughFee && (
            <Text variant="body_B2_Reg" color="text_Low_Emphasis" style={styles.struck}>
              {strikethroughFee}
            </Text>
          )}
          <Text variant="body_B2_Bold" color={priceColor}>
            {displayFee}
          </Text>
        </View>
      </View>
      <View style={styles.right}>
        {isUlmar && (
          <LinearGradient
            colors={GRADIENT_COLORS.yelvo_card_gradient}
            overrideProps={PANEL}
            style={StyleSheet.absoluteFill}
          >
            <Picture source={{ uri: formatCloudinaryUrl(arrow, 0, 0, false, true) }} style={styles.arrow} />
          </LinearGradient>
        )}
        {!!inventoryDetails?.title && (
          <View style={styles.inventory}>
            <SvgIcon Icon={TolqOfferIcon} />
            <Text
              variant="body_B3_Med"
              color={inventoryDetails.titleColor || undefined}
              textAlign="right"
              style={styles.shrinking}
            >
              {inventoryDetails.title}
            </Text>
          </View>
        )}
        <View style={styles.action}>
          <BuyAction ticket={data} onPress={buy} />
        </View>
      </View>
    </View>
  );
}

function BuyAction({ ticket: { offer, isSoldOut }, onPress }: { ticket: Ticket; onPress: () => void }) {
  const cta = offer?.cta;
  if (!cta || isSoldOut) {
    return offer?.header?.title ? (
      <SoldOutStamp text={offer.header.title} size={27} style={styles.tilted} />
    ) : null;
  }
  if (cta.type === 'button') {
    return (
      <Button buttonSize="medium" onPress={onPress}>
        {cta.text}
      </Button>
    );
  }
  return (
    <Pressable accessibilityRole="link" hitSlop={12} onPress={onPress} style={styles.link}>
      <Text variant="body_B2_Bold" color={COLORS.custom.orange}>
        {cta.text}
      </Text>
      <ChervonRight width={12} height={12} fillColor={COLORS.light.primary} />
    </Pressable>
  );
}

const PANEL = { locations: [0.3, 1] as const, start: { x: 0.5, y: 0.6 } };

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: 130,
    marginVertical: 10,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: COLORS.light.border_Secondary,
    backgroundColor: COLORS.custom.white,
  },
  left: { width: '45%', paddingLeft: 16, paddingBottom: 16 },
  membership: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 16 },
  exclusive: {
    fontFamily: FONT_CONSTANTS.PROXIMA_NOVA_CONDENSED,
    fontSize: 16,
    color: COLORS.custom.brenzo_yelvo_primary,
  },
  space: { height: 20 },
  fees: { flexDirection: 'row', gap: 5, marginTop: 6 },
  struck: { textDecorationLine: 'line-through' },
  right: { flex: 1 },
  arrow: { position: 'absolute', right: 0, bottom: 0, width: 96, height: 78 },
  inventory: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    marginTop: 12,
    marginRight: 12,
  },
  shrinking: { flexShrink: 1 },
  action: { position: 'absolute', right: 20, bottom: 15 },
  tilted: { transform: [{ rotate: '-16deg' }] },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
