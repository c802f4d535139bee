import { Icon, IconType } from '@fervola/design/Icon';
import { ConfettiOverlay, SvgIcon } from '@fervola/design/icons';
import { GradientVariant, LinearGradient } from '@fervola/design/LinearGradient';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { currentLocationVariable } from '@fervola/graphql/clientState';
import type { RdpBaseQuery } from '@fervola/graphql/generated/rdpBase';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logAppsflyerEvent, logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import {
  APPSFLYER_PAYMENT_EVENT_NAME,
  LOG_APPSFLYER_EVENT_NAME,
  LOG_SCREEN_NAME,
} from '@fervola/shell/analytics/vocabulary';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { COMBINED_INVENTORY_MIGRATION_XP, CONFIG_ASSETS } from '@fervola/shell/constants';
import { launchDeeplinkForCombinedInventoryMigration } from '@fervola/shell/deals/hostLinks';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { Picture } from '@platform/Picture';
import { useOnMount } from '@platform/useOnMount';
import { Pressable, StyleSheet, View } from 'react-native';
import { getGradients } from '../logic/getGradients';
import type { PageWidgetOf } from '../logic/restaurantPage';
import { SoldOutStamp } from './SoldOutStamp';
import { TicketListingSheet } from './TicketListingSheet';

type Props = {
  data: PageWidgetOf<'TicketListingInfo' | 'TicketDetailInfo'>;
  verticalPosition: number;
  restaurantId?: string;
  handleCta: (link?: string | null) => void;
  rdpData?: RdpBaseQuery;
};

const { RESTAURANT_DETAIL } = LOG_SCREEN_NAME;
const SOURCE = 'prebook-widget';

/** The way to the restaurant's deals and events. */
export function TicketListingWidget({ data, verticalPosition, restaurantId, handleCta, rdpData }: Props) {
  const { ticketDetail, logoSuffix, strokeLineImage } = data;
  const style = data.ticketDetailStyle as { isConfettiVisible?: boolean } | null;
  const offer = ticketDetail?.offer;
  const [isSoldOut, ticketListing, link, caption] =
    data.__typename === 'TicketListingInfo'
      ? [data.ticketDetail?.isSoldOut, data.ticketListing]
      : [false, undefined, data.ticketDetail?.offer?.cta?.link, data.ticketDetail?.offer?.adjoiningSubtext];
  const context = convertJsonToString({
    restaurant_id: restaurantId,
    dealTitle: offer?.title ?? undefined,
    yelvoPlanInfo: offer?.subtitle ?? undefined,
  });

  useOnMount(() => {
    logImpression(EVENTS.BUY_BAU_DEAL, { screen: RESTAURANT_DETAIL, position: verticalPosition, context });
  });

  function open() {
    if (!link) {
      BottomSheetUtils.openModal(
        <TicketListingSheet
          handleCta={handleCta}
          ticketListing={ticketListing}
          restaurantId={restaurantId}
          rdpData={rdpData}
          verticalPosition={verticalPosition}
          isConfettiVisible={style?.isConfettiVisible}
        />,
        { onlyChildren: true, isSafeAreaRequired: false },
      );
    } else if (AppGlobals.isCombinedInventoryXpEnabled === COMBINED_INVENTORY_MIGRATION_XP.DEFAULT) {
      handleNavigation(link, undefined, undefined, false, { source: SOURCE });
    } else {
      launchDeeplinkForCombinedInventoryMigration(link, SOURCE);
    }

    const { city, areaName } = currentLocationVariable();
    logAppsflyerEvent(LOG_APPSFLYER_EVENT_NAME.MERVAN_AF_TOLQ_RDP_BANNER_CLICK, {
      af_content_type: APPSFLYER_PAYMENT_EVENT_NAME.TYPE_RESTAURANT,
      af_restaurant_id: restaurantId,
      af_city: city,
      af_cx_locality: areaName,
    });
    logClickEvent(EVENTS.BUY_BAU_DEAL_CLICK, {
      screen: RESTAURANT_DETAIL,
      position: verticalPosition,
      context,
    });
  }

  return (
    <View style={styles.widget}>
      {style?.isConfettiVisible && <SvgIcon Icon={ConfettiOverlay} style={styles.confetti} />}
      <View style={styles.header}>
        {!!logoSuffix && (
          <Text variant="header_H4" accessibilityRole="header">
            {logoSuffix}
          </Text>
        )}
        {!!offer?.header?.imageId && (
          <ImageAutoScale source={{ uri: formatCloudinaryUrl(offer.header.imageId) }} height={18} />
        )}
      </View>
      {!!strokeLineImage && (
        <ImageWithLoader
          imageUrl={formatCloudinaryUrl(strokeLineImage, 100)}
          width={120}
          height={9}
          containerStyle={styles.stroke}
        />
      )}
      {isSoldOut ? (
        <View style={styles.soldOut}>
          <SoldOutStamp text={offer?.header?.tagText} size={30} />
        </View>
      ) : (
        <Pressable
          testID="ticketDealCard"
          accessibilityRole="button"
          accessibilityLabel={offer?.title ?? undefined}
          onPress={open}
          style={styles.card}
        >
          <LinearGradient
            colors={getGradients(offer?.header?.headerStyling?.colorMap).textualGradient}
            gradientType={GradientVariant.horizontal}
            style={StyleSheet.absoluteFill}
          />
          {!!offer?.subtitle && (
            <Picture
              source={{ uri: formatCloudinaryUrl(CONFIG_ASSETS.YELVO_LOGO_CLOUDINARY_URL) }}
              resizeMode="contain"
              style={styles.membership}
            />
          )}
          <View style={[styles.words, !!offer?.subtitle && styles.byMembership]}>
            {!!offer?.title && (
              <Text variant="body_B1_Bold" color="text_Highest_Emphasis" numberOfLines={1}>
                {offer.title}
              </Text>
            )}
            {!!offer?.subtitle && (
              <Text
                variant="body_B2_Med"
                color="text_High_Emphasis"
                numberOfLines={1}
                allowParser
                parserDictionary={PRICE_TAGS}
              >
                {offer.subtitle}
              </Text>
            )}
          </View>
          <Icon type={IconType.arrowFront} size={16} />
        </Pressable>
      )}
      {!!caption && (
        <Text variant="body_B3_Reg" color="text_Low_Emphasis" style={styles.caption}>
          {caption}
        </Text>
      )}
    </View>
  );
}

const membership = (style: object) => ({
  tag: Text,
  props: { variant: 'body_B2_Med', style: { color: COLORS.custom.brenzo_yelvo_primary, ...style } },
});
/** Old and new prices within one line. */
const PRICE_TAGS = {
  s: { tag: Text, props: { variant: 'body_B2_Reg', style: { textDecorationLine: 'line-through' } } },
  r: membership({}),
  rs: membership({ fontWeight: '400', textDecorationLine: 'line-through' }),
  rb: membership({ fontWeight: '700' }),
  ur: membership({ textDecorationLine: 'underline' }),
};

const { light, custom } = COLORS;
const RADIUS = 16;

const styles = StyleSheet.create({
  widget: { margin: 16, paddingTop: 12, borderRadius: 24 },
  confetti: { position: 'absolute', top: -12, left: 0, width: 100, height: 92 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  stroke: { marginTop: -4 },
  soldOut: {
    marginTop: RADIUS,
    alignItems: 'center',
    padding: 12,
    borderWidth: 1,
    borderRadius: RADIUS,
    borderColor: custom.dark_pink,
    backgroundColor: light.negative_Sub,
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: RADIUS,
    padding: 16,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: RADIUS,
    borderColor: custom.rdpCardBorder,
    backgroundColor: light.background_Button_Secondary,
  },
  membership: { position: 'absolute', top: 0, right: 44, bottom: 0, width: 78 },
  words: { flex: 1, gap: 2 },
  byMembership: { paddingRight: 84 },
  caption: { marginTop: 8 },
});
