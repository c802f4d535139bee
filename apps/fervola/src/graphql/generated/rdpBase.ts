/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type RdpBaseQueryVariables = Exact<{
  restaurantId?: string | null | undefined;
  subPage?: string | null | undefined;
}>;


export type RdpBaseQuery = { __typename: 'Query', rdpBase: { __typename: 'RdpBaseResponse', durezoz: { __typename: 'Gallery360View', url: string | null, imageUrl: string | null, imageStyle: unknown, containerStyle: unknown } | null, data: Array<
      | { __typename: 'DealsInfo', type: string | null, data: { __typename: 'DealInfoData', bookedDealList: Array<{ __typename: 'BookingDealInfo', bookingStatus: string | null, slotType: string | null, guestCount: string | null, ctaLink: string | null, dealCategory: string | null, ticketCtx: unknown, subheading: string | null, subheadingColor: string | null, bookingStatusStyle: { __typename: 'BookingStatusStyle', variant: string | null, style: unknown } | null, dateTimeInfo: { __typename: 'DateTimeInfo', date: string | null, day: string | null, timeString: string | null } | null, actionCta: Array<{ __typename: 'CtaInfo', text: string | null, link: string | null, subtext: string | null, metaInfo: { __typename: 'MetaInfo', ctaBgColor: string | null, ctaTextColor: string | null } | null } | null> | null, offerLogo: { __typename: 'OfferLogoBooking', logo: string | null, text: string | null, gradientColors: Array<string | null> | null, logoStyle: { __typename: 'LogoStyle', containerStyle: unknown, imageContainer: unknown, imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null } | null, yelvoExclusiveLogo: { __typename: 'YelvoExclusiveLogo', text: string | null, logo: string | null } | null } | null> | null } | null }
      | { __typename: 'FervolaOffersInfo', type: string | null, data: { __typename: 'FervolaOffersInfoData', title: string | null, showDivider: boolean | null, subTitle: string | null, customerOfferHeader: { __typename: 'DealHeaderStyling', title: string | null, headerStyling: { __typename: 'DealHeaderStylingColor', titleColor: string | null } | null } | null, offersV2: Array<{ __typename: 'OfferEntry', type: string | null, autoScroll: boolean | null, data: { __typename: 'OfferEntryData', item: { __typename: 'DealOfferHeader', type: string | null, title: string | null, subtitle: string | null, adjoiningSubtext: string | null, adjoiningSubTextColor: string | null, isAvailable: boolean | null, header: { __typename: 'DealHeaderStyling', title: string | null, imageId: string | null, gradientImageId: string | null, yelvoBenefitArrow: string | null, imageStyle: unknown, headerStyling: { __typename: 'DealHeaderStylingColor', titleColor: string | null } | null } | null, tnc: { __typename: 'DealTnc', title: string | null, texts: Array<string | null> | null } | null, coupon: { __typename: 'Coupon', code: string | null, textColor: string | null, backgroundColor: string | null, description: string | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null, metaInfo: { __typename: 'CtaMeta', ctaTextColor: string | null } | null } | null } | null, items: Array<{ __typename: 'DealOfferHeader', type: string | null, title: string | null, subtitle: string | null, description: string | null, adjoiningSubtext: string | null, header: { __typename: 'DealHeaderStyling', title: string | null, headerStyling: { __typename: 'DealHeaderStylingColor', titleColor: string | null } | null } | null, tnc: { __typename: 'DealTnc', title: string | null, texts: Array<string | null> | null } | null, coupon: { __typename: 'Coupon', code: string | null, textColor: string | null, backgroundColor: string | null, description: string | null, logo: string | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null, metaInfo: { __typename: 'CtaMeta', ctaTextColor: string | null } | null } | null } | null> | null } | null } | null> | null, offers: { __typename: 'BaseVendorOffer', vendorOffer: { __typename: 'DealOfferHeader', type: string | null, title: string | null, subtitle: string | null, header: { __typename: 'DealHeaderStyling', title: string | null, headerStyling: { __typename: 'DealHeaderStylingColor', titleColor: string | null } | null } | null, tnc: { __typename: 'DealTnc', title: string | null, texts: Array<string | null> | null } | null, coupon: { __typename: 'Coupon', code: string | null, textColor: string | null, backgroundColor: string | null, description: string | null, logo: string | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null, metaInfo: { __typename: 'CtaMeta', ctaTextColor: string | null } | null } | null } | null, extraBenefit: { __typename: 'DealOfferHeader', type: string | null, title: string | null, subtitle: string | null, adjoiningSubtext: string | null, adjoiningSubTextColor: string | null, isAvailable: boolean | null, header: { __typename: 'DealHeaderStyling', title: string | null, imageId: string | null, gradientImageId: string | null, yelvoBenefitArrow: string | null, imageStyle: unknown, headerStyling: { __typename: 'DealHeaderStylingColor', titleColor: string | null } | null } | null, tnc: { __typename: 'DealTnc', title: string | null, texts: Array<string | null> | null } | null, coupon: { __typename: 'Coupon', code: string | null, textColor: string | null, backgroundColor: string | null, description: string | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null, metaInfo: { __typename: 'CtaMeta', ctaTextColor: string | null } | null } | null } | null, extraBenefitCoupon: { __typename: 'DealOfferHeader', type: string | null, title: string | null, subtitle: string | null, adjoiningSubtext: string | null, adjoiningSubTextColor: string | null, isAvailable: boolean | null, header: { __typename: 'DealHeaderStyling', title: string | null, imageId: string | null, gradientImageId: string | null, yelvoBenefitArrow: string | null, imageStyle: unknown, headerStyling: { __typename: 'DealHeaderStylingColor', titleColor: string | null } | null } | null, tnc: { __typename: 'DealTnc', title: string | null, texts: Array<string | null> | null } | null, coupon: { __typename: 'Coupon', code: string | null, textColor: string | null, backgroundColor: string | null, description: string | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null, metaInfo: { __typename: 'CtaMeta', ctaTextColor: string | null } | null } | null } | null, customerOffers: Array<{ __typename: 'DealOfferHeader', type: string | null, title: string | null, subtitle: string | null, description: string | null, adjoiningSubtext: string | null, header: { __typename: 'DealHeaderStyling', title: string | null, headerStyling: { __typename: 'DealHeaderStylingColor', titleColor: string | null } | null } | null, tnc: { __typename: 'DealTnc', title: string | null, texts: Array<string | null> | null } | null, coupon: { __typename: 'Coupon', code: string | null, textColor: string | null, backgroundColor: string | null, description: string | null, logo: string | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null, metaInfo: { __typename: 'CtaMeta', ctaTextColor: string | null } | null } | null } | null> | null } | null } | null }
      | { __typename: 'GridWidget_ImageInfoLayoutCard', type: string | null, data: { __typename: 'ImageInfoLayoutData', showMore: boolean | null, widgetName: string | null, impressionObjectValue: string | null, layout: { __typename: 'Layout', rows: number | null, columns: number | null } | null, header: { __typename: 'RestaurantHeader', title: string | null, subtitle: string | null, imageId: string | null, action: { __typename: 'Action', link: string | null, text: string | null } | null, headerStyle: { __typename: 'PaddingStyle', paddingTop: number | null, paddingBottom: number | null, paddingLeft: number | null, paddingRight: number | null } | null, headerImageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null, data: Array<{ __typename: 'Info', id: string | null, imageId: string | null, impressionObjectValue: string | null, clickObjectValue: string | null, entityCountDescription: string | null, action: { __typename: 'Action', link: string | null, text: string | null } | null } | null> | null, style: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null, layoutStyle: { __typename: 'LayoutStyle', firstItemSpacing: number | null, adsFirstItemSpacing: number | null, imageContainerStyle: { __typename: 'MarginStyle', marginTop: number | null, marginBottom: number | null, marginLeft: number | null, marginRight: number | null, backgroundColor: string | null } | null, imageStyle: { __typename: 'MarginStyle', marginTop: number | null, marginBottom: number | null, marginLeft: number | null, marginRight: number | null } | null, itemSpacing: { __typename: 'MarginStyle', marginLeft: number | null, marginRight: number | null } | null, borderRadius: { __typename: 'BorderStyle', borderTopLeftRadius: number | null, borderTopRightRadius: number | null, borderBottomLeftRadius: number | null, borderBottomRightRadius: number | null } | null } | null } | null }
      | { __typename: 'GridWidget_SimilarMervanYelvoRestaurants', type: string | null, header: { __typename: 'RestaurantHeader', title: string | null } | null, restaurants: Array<{ __typename: 'SimilarRestaurants', info: { __typename: 'Info', isPaymentAccepted: boolean | null, vegClassifier: boolean | null, name: string | null, id: string | null, costForTwo: string | null, acceleratedTag: string | null, cuisines: Array<string | null> | null, locality: string | null, isFavourite: boolean | null, isPromoted: boolean | null, vendorHighlights: Array<{ __typename: 'VendorHighlight', title: string | null, logo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null> | null, badges: { __typename: 'Badges', imageBadges: Array<{ __typename: 'ImageBadge', imageId: string | null, description: string | null } | null> | null, textBadges: Array<{ __typename: 'TextBadge', iconId: string | null, description: string | null, shortDescription: string | null, fontColor: string | null } | null> | null, textExtendedBadges: Array<{ __typename: 'TextBadge', iconId: string | null, description: string | null, shortDescription: string | null, fontColor: string | null } | null> | null } | null, mediaStyle: { __typename: 'MediaStyle', aspectRatio: number | null } | null, ribbon: Array<{ __typename: 'Ribbon', text: string | null, textColour: string | null, topBackgroundColor: string | null, bottomBackgroundColor: string | null, type: string | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null> | null, offerInfoV3: { __typename: 'OfferInfoV3', offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, paymentOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null, vendorOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null, couponOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null } | null, locationInfo: { __typename: 'PayBillLocationInfo', distanceString: string | null, formattedAddress: string | null } | null, rating: { __typename: 'Rating', value: string | null, countDescription: string | null } | null, acceleratedTagStyle: { __typename: 'AcceleratedTagStyle', backgroundColor: string | null, titleColor: string | null } | null, offerInfoV2: { __typename: 'OfferInfoV2', yelvoExclusive: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null, vendorOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null, extraOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null } | null, customerOffer: { __typename: 'offerData', header: string | null, additionalOffer: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, otherOfferLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null } | null, otherOffers: { __typename: 'offersDataV2', header: string | null, dpGradientUrl: string | null, logo: { __typename: 'OfferLogo', logo: string | null, text: string | null, logoStyle: { __typename: 'LogoStyle', containerStyle: unknown, imageContainer: unknown, imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null } | null, offers: Array<{ __typename: 'offerData', header: string | null, dealCategory: string | null, availability: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null, text: string | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null> | null } | null } | null, mediaFiles: Array<{ __typename: 'MediaFile', type: string | null, url: string | null } | null> | null, tag: { __typename: 'TagData', label: string | null, trackingId: string | null, customTextStyle: unknown, position: { __typename: 'PositionStyle', x: number | null, y: number | null } | null, textStyle: { __typename: 'TextStyle', variant: string | null, color: string | null } | null, containerStyle: { __typename: 'ContainerStyle', backgroundColor: string | null, borderColor: string | null, paddingTop: number | null, paddingHorizontal: number | null, borderWidth: number | null, borderRadius: number | null } | null } | null, serviceability: { __typename: 'Serviceability', status: string | null, statusMessage: string | null } | null } | null, cta: { __typename: 'Action', link: string | null } | null } | null> | null }
      | { __typename: 'MediaCard', type: string | null, autoPlayDuration: number | null, files: Array<{ __typename: 'MediaFile', type: string | null, id: string | null, description: string | null, name: string | null, url: string | null, placeholder: { __typename: 'MediaPlaceHolder', type: string | null, url: string | null } | null } | null> | null, cta: { __typename: 'CtaAction', text: string | null, link: string | null, type: string | null } | null }
      | { __typename: 'MenuMedia', type: string | null, title: string | null, description: string | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null } | null, mediaCards: Array<{ __typename: 'MediaCards', title: string | null, tag: string | null, name: string | null, files: Array<{ __typename: 'MediaFile', index: number | null, description: string | null, type: string | null, name: string | null, url: string | null } | null> | null } | null> | null }
      | { __typename: 'MervanYelvoRestaurantShortInfo', type: string | null, name: string | null, isYelvoExclusive: boolean | null, cuisines: Array<string | null> | null, locality: string | null, isFavourite: boolean | null, serviceability: { __typename: 'Serviceability', statusMessage: string | null, status: string | null } | null, infoList: Array<{ __typename: 'RestaurantFact', title: string | null, subtitle: string | null } | null> | null, shareData: { __typename: 'RestaurantShareData', shareImageUrl: string | null, text: string | null, deeplink: string | null, threshold: number | null } | null }
      | { __typename: 'RestaurantHighlights', type: string | null, title: string | null, element: Array<string | null> | null }
      | { __typename: 'TextBanner', type: string | null, iconUrl: string | null, displayType: string | null, bgColour: string | null, borderColour: string | null, text: { __typename: 'TextBannerTitle', title: string | null, titleColor: string | null, subtitle: string | null, subtitleColor: string | null, subtitleBgColor: string | null } | null, action: { __typename: 'CtaAction', link: string | null, type: string | null } | null, backgroundGradient: { __typename: 'BackgroundGradient', startColorHexcode: string | null, endColorHexcode: string | null } | null, iconStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null }
      | { __typename: 'TextChart', type: string | null, title: string | null, element: Array<string | null> | null }
      | { __typename: 'TicketDetailInfo', ticketDetailStyle: unknown, logoSuffix: string | null, buttonTitle: string | null, strokeLineImage: string | null, ticketDetail: { __typename: 'TicketDetails', offer: { __typename: 'TicketOffer', type: string | null, title: string | null, subtitle: string | null, adjoiningSubtext: string | null, header: { __typename: 'TicketOfferHeader', title: string | null, tagText: string | null, imageId: string | null, headerStyling: { __typename: 'DealHeaderStylingColor', colorMap: { __typename: 'ColorMap', headerRibbonTopLeft: string | null, headerRibbonTopRight: string | null, headerRibbonBottomLeft: string | null, headerRibbonBottomRight: string | null, textBackgroundLeft: string | null, textBackgroundRight: string | null } | null } | null } | null, cta: { __typename: 'CtaAction', link: string | null } | null } | null } | null }
      | { __typename: 'TicketListingInfo', ticketDetailStyle: unknown, logoSuffix: string | null, buttonTitle: string | null, strokeLineImage: string | null, ticketDetail: { __typename: 'TicketDetails', isUlmar: boolean | null, isSoldOut: boolean | null, offer: { __typename: 'TicketOffer', type: string | null, title: string | null, subtitle: string | null, header: { __typename: 'TicketOfferHeader', title: string | null, tagText: string | null, imageId: string | null, headerStyling: { __typename: 'DealHeaderStylingColor', colorMap: { __typename: 'ColorMap', headerRibbonTopLeft: string | null, headerRibbonTopRight: string | null, headerRibbonBottomLeft: string | null, headerRibbonBottomRight: string | null, textBackgroundLeft: string | null, textBackgroundRight: string | null } | null } | null } | null } | null } | null, ticketListing: { __typename: 'TicketListing', ticketListingStyle: unknown, header: { __typename: 'TicketListingHeader', subtitle: string | null, imageId: string | null, leadingText: string | null, title: string | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null } | null, ticketDetails: Array<{ __typename: 'TicketDetails', displayFee: string | null, strikethroughFee: string | null, isUlmar: boolean | null, isSoldOut: boolean | null, offer: { __typename: 'TicketOffer', type: string | null, title: string | null, subtitle: string | null, header: { __typename: 'TicketOfferHeader', title: string | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null, metaInfo: { __typename: 'CtaMeta', ctaBgColor: string | null, ctaTextColor: string | null } | null } | null } | null, inventoryDetails: { __typename: 'InventoryDetails', title: string | null, titleColor: string | null } | null } | null> | null } | null }
      | { __typename: 'TimingLocationMenuDetail', type: string | null, title: string | null, locationInfo: { __typename: 'OutletLocation', address: string | null, lat: string | null, long: string | null, distance: string | null } | null, timing: { __typename: 'OutletTimingText', subtitle: string | null } | null, outletTiming: { __typename: 'OutletTiming', type: string | null, title: string | null, infoList: Array<{ __typename: 'RestaurantFact', title: string | null, subtitle: string | null } | null> | null } | null, callRestaurant: { __typename: 'CallRestaurant', text: { __typename: 'RestaurantFact', title: string | null, subtitle: string | null } | null, action: { __typename: 'CtaAction', link: string | null, type: string | null } | null } | null, serviceability: { __typename: 'Serviceability', status: string | null, statusMessage: string | null } | null }
     | null> | null, payCta: { __typename: 'Action', type: string | null, text: string | null, cloudinaryImageId: string | null, cta: { __typename: 'CtaAction', link: string | null, type: string | null, metaInfo: { __typename: 'CtaMeta', ctaTextColor: string | null, ctaBgColor: string | null, isFloating: boolean | null } | null } | null } | null, rdpCommon: { __typename: 'RdpCommon', restInfo: { __typename: 'MervanYelvoRestaurantShortInfo', type: string | null, name: string | null, isYelvoExclusive: boolean | null, cuisines: Array<string | null> | null, locality: string | null, serviceability: { __typename: 'Serviceability', statusMessage: string | null, status: string | null } | null, infoList: Array<{ __typename: 'RestaurantFact', title: string | null, subtitle: string | null } | null> | null } | null, offersInfo: { __typename: 'FervolaOffersInfo', type: string | null, data: { __typename: 'FervolaOffersInfoData', title: string | null, offers: { __typename: 'BaseVendorOffer', vendorOffer: { __typename: 'DealOfferHeader', type: string | null, title: string | null, subtitle: string | null, header: { __typename: 'DealHeaderStyling', title: string | null, headerStyling: { __typename: 'DealHeaderStylingColor', titleColor: string | null } | null } | null, tnc: { __typename: 'DealTnc', title: string | null, texts: Array<string | null> | null } | null, coupon: { __typename: 'Coupon', code: string | null, textColor: string | null, backgroundColor: string | null, description: string | null, logo: string | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null, metaInfo: { __typename: 'CtaMeta', ctaTextColor: string | null } | null } | null } | null, extraBenefit: { __typename: 'DealOfferHeader', type: string | null, title: string | null, subtitle: string | null, adjoiningSubtext: string | null, adjoiningSubTextColor: string | null, isAvailable: boolean | null, header: { __typename: 'DealHeaderStyling', title: string | null, imageId: string | null, gradientImageId: string | null, yelvoBenefitArrow: string | null, imageStyle: unknown, headerStyling: { __typename: 'DealHeaderStylingColor', titleColor: string | null } | null } | null, tnc: { __typename: 'DealTnc', title: string | null, texts: Array<string | null> | null } | null, coupon: { __typename: 'Coupon', code: string | null, textColor: string | null, backgroundColor: string | null, description: string | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null, metaInfo: { __typename: 'CtaMeta', ctaTextColor: string | null } | null } | null } | null, customerOffers: Array<{ __typename: 'DealOfferHeader', header: { __typename: 'DealHeaderStyling', title: string | null } | null } | null> | null } | null } | null } | null } | null, ctaList: { __typename: 'CtaList', type: string | null, ctas: Array<{ __typename: 'CtaInfo', link: string | null, text: string | null, subtext: string | null, type: string | null, metaInfo: { __typename: 'MetaInfo', ctaBgColor: string | null, ctaTextColor: string | null, lottieUrl: string | null, lottieType: string | null } | null } | null> | null } | null } | null };


export const RdpBaseDocument = gql`
    query rdpBase($restaurantId: String, $subPage: String) {
  rdpBase(restaurantId: $restaurantId, subPage: $subPage) {
    durezoz {
      url
      imageUrl
      imageStyle
      containerStyle
    }
    data {
      ... on TicketListingInfo {
        ticketDetail {
          offer {
            header {
              title
              tagText
              imageId
              headerStyling {
                colorMap {
                  headerRibbonTopLeft
                  headerRibbonTopRight
                  headerRibbonBottomLeft
                  headerRibbonBottomRight
                  textBackgroundLeft
                  textBackgroundRight
                }
              }
            }
            type
            title
            subtitle
          }
          isUlmar
          isSoldOut
        }
        ticketListing {
          ticketListingStyle
          header {
            subtitle
            imageId
            leadingText
            title
          }
          cta {
            link
            text
          }
          ticketDetails {
            offer {
              type
              title
              subtitle
              header {
                title
              }
              cta {
                link
                text
                type
                metaInfo {
                  ctaBgColor
                  ctaTextColor
                }
              }
            }
            inventoryDetails {
              title
              titleColor
            }
            displayFee
            strikethroughFee
            isUlmar
            isSoldOut
          }
        }
        ticketDetailStyle
        logoSuffix
        buttonTitle
        strokeLineImage
      }
      ... on TicketDetailInfo {
        ticketDetail {
          offer {
            header {
              title
              tagText
              imageId
              headerStyling {
                colorMap {
                  headerRibbonTopLeft
                  headerRibbonTopRight
                  headerRibbonBottomLeft
                  headerRibbonBottomRight
                  textBackgroundLeft
                  textBackgroundRight
                }
              }
            }
            type
            title
            subtitle
            adjoiningSubtext
            cta {
              link
            }
          }
        }
        ticketDetailStyle
        logoSuffix
        buttonTitle
        strokeLineImage
      }
      ... on MediaCard {
        type
        files {
          type
          id
          placeholder {
            type
            url
          }
          description
          name
          url
        }
        cta {
          text
          link
          type
        }
        autoPlayDuration
      }
      ... on MervanYelvoRestaurantShortInfo {
        type
        name
        isYelvoExclusive
        cuisines
        locality
        isFavourite
        serviceability {
          statusMessage
          status
        }
        infoList {
          title
          subtitle
        }
        shareData {
          shareImageUrl
          text
          deeplink
          threshold
        }
      }
      ... on DealsInfo {
        type
        data {
          bookedDealList {
            bookingStatus
            bookingStatusStyle {
              variant
              style
            }
            dateTimeInfo {
              date
              day
              timeString
            }
            slotType
            guestCount
            actionCta {
              text
              link
              subtext
              metaInfo {
                ctaBgColor
                ctaTextColor
              }
            }
            offerLogo {
              logo
              text
              gradientColors
              logoStyle {
                imageStyle {
                  width {
                    value
                    type
                    reference
                  }
                  height {
                    value
                    type
                    reference
                  }
                }
                containerStyle
                imageContainer
              }
            }
            ctaLink
            yelvoExclusiveLogo {
              text
              logo
            }
            dealCategory
            ticketCtx
            subheading
            subheadingColor
          }
        }
      }
      ... on GridWidget_ImageInfoLayoutCard {
        type
        data {
          showMore
          layout {
            rows
            columns
          }
          header {
            title
            subtitle
            imageId
            action {
              link
              text
            }
            headerStyle {
              paddingTop
              paddingBottom
              paddingLeft
              paddingRight
            }
            headerImageStyle {
              width {
                value
                type
                reference
              }
              height {
                value
                type
                reference
              }
            }
          }
          data {
            id
            imageId
            impressionObjectValue
            clickObjectValue
            action {
              link
              text
            }
            entityCountDescription
          }
          style {
            width {
              value
              type
              reference
            }
            height {
              value
              type
              reference
            }
          }
          widgetName
          impressionObjectValue
          layoutStyle {
            imageContainerStyle {
              marginTop
              marginBottom
              marginLeft
              marginRight
              backgroundColor
            }
            imageStyle {
              marginTop
              marginBottom
              marginLeft
              marginRight
            }
            itemSpacing {
              marginLeft
              marginRight
            }
            borderRadius {
              borderTopLeftRadius
              borderTopRightRadius
              borderBottomLeftRadius
              borderBottomRightRadius
            }
            firstItemSpacing
            adsFirstItemSpacing
          }
        }
      }
      ... on FervolaOffersInfo {
        type
        data {
          title
          showDivider
          subTitle
          customerOfferHeader {
            title
            headerStyling {
              titleColor
            }
          }
          offersV2 {
            type
            autoScroll
            data {
              item {
                header {
                  title
                  imageId
                  gradientImageId
                  yelvoBenefitArrow
                  imageStyle
                  headerStyling {
                    titleColor
                  }
                }
                type
                title
                subtitle
                tnc {
                  title
                  texts
                }
                coupon {
                  code
                  textColor
                  backgroundColor
                  description
                }
                cta {
                  link
                  text
                  type
                  metaInfo {
                    ctaTextColor
                  }
                }
                adjoiningSubtext
                adjoiningSubTextColor
                isAvailable
              }
              items {
                header {
                  title
                  headerStyling {
                    titleColor
                  }
                }
                type
                title
                subtitle
                tnc {
                  title
                  texts
                }
                coupon {
                  code
                  textColor
                  backgroundColor
                  description
                  logo
                }
                cta {
                  link
                  text
                  type
                  metaInfo {
                    ctaTextColor
                  }
                }
                description
                adjoiningSubtext
              }
            }
          }
          offers {
            vendorOffer {
              header {
                title
                headerStyling {
                  titleColor
                }
              }
              type
              title
              subtitle
              tnc {
                title
                texts
              }
              coupon {
                code
                textColor
                backgroundColor
                description
                logo
              }
              cta {
                link
                text
                type
                metaInfo {
                  ctaTextColor
                }
              }
            }
            extraBenefit {
              header {
                title
                imageId
                gradientImageId
                yelvoBenefitArrow
                imageStyle
                headerStyling {
                  titleColor
                }
              }
              type
              title
              subtitle
              tnc {
                title
                texts
              }
              coupon {
                code
                textColor
                backgroundColor
                description
              }
              cta {
                link
                text
                type
                metaInfo {
                  ctaTextColor
                }
              }
              adjoiningSubtext
              adjoiningSubTextColor
              isAvailable
            }
            extraBenefitCoupon {
              header {
                title
                imageId
                gradientImageId
                yelvoBenefitArrow
                imageStyle
                headerStyling {
                  titleColor
                }
              }
              type
              title
              subtitle
              tnc {
                title
                texts
              }
              coupon {
                code
                textColor
                backgroundColor
                description
              }
              cta {
                link
                text
                type
                metaInfo {
                  ctaTextColor
                }
              }
              adjoiningSubtext
              adjoiningSubTextColor
              isAvailable
            }
            customerOffers {
              header {
                title
                headerStyling {
                  titleColor
                }
              }
              type
              title
              subtitle
              tnc {
                title
                texts
              }
              coupon {
                code
                textColor
                backgroundColor
                description
                logo
              }
              cta {
                link
                text
                type
                metaInfo {
                  ctaTextColor
                }
              }
              description
              adjoiningSubtext
            }
          }
        }
      }
      ... on MenuMedia {
        type
        title
        description
        cta {
          link
          text
          type
        }
        mediaCards {
          title
          tag
          name
          files {
            index
            description
            type
            name
            url
          }
        }
      }
      ... on TextChart {
        type
        title
        element
      }
      ... on TextBanner {
        type
        text {
          title
          titleColor
          subtitle
          subtitleColor
          subtitleBgColor
        }
        action {
          link
          type
        }
        backgroundGradient {
          startColorHexcode
          endColorHexcode
        }
        iconUrl
        iconStyle {
          width {
            value
            type
            reference
          }
          height {
            value
            type
            reference
          }
        }
        displayType
        bgColour
        borderColour
      }
      ... on TimingLocationMenuDetail {
        type
        title
        locationInfo {
          address
          lat
          long
          distance
        }
        timing {
          subtitle
        }
        outletTiming {
          infoList {
            title
            subtitle
          }
          type
          title
        }
        callRestaurant {
          text {
            title
            subtitle
          }
          action {
            link
            type
          }
        }
        serviceability {
          status
          statusMessage
        }
      }
      ... on RestaurantHighlights {
        type
        title
        element
      }
      ... on GridWidget_SimilarMervanYelvoRestaurants {
        type
        header {
          title
        }
        restaurants {
          info {
            isPaymentAccepted
            vegClassifier
            vendorHighlights {
              logo {
                logo
              }
              title
              style {
                textColour
                bgColour
                gradientStyle {
                  colours
                  gradientAngle
                }
              }
            }
            badges {
              imageBadges {
                imageId
                description
              }
              textBadges {
                iconId
                description
                shortDescription
                fontColor
              }
              textExtendedBadges {
                iconId
                description
                shortDescription
                fontColor
              }
            }
            mediaStyle {
              aspectRatio
            }
            ribbon {
              text
              textColour
              topBackgroundColor
              bottomBackgroundColor
              type
              style {
                textColour
                bgColour
                gradientStyle {
                  colours
                  gradientAngle
                }
              }
            }
            offerInfoV3 {
              offerLogo {
                logo
              }
              paymentOffer {
                title
                subtitle
                subtext
                offerLogo {
                  logo
                }
                style {
                  textColour
                  bgColour
                  gradientStyle {
                    colours
                    gradientAngle
                  }
                }
              }
              vendorOffer {
                title
                subtitle
                subtext
                offerLogo {
                  logo
                }
                style {
                  textColour
                  bgColour
                  gradientStyle {
                    colours
                    gradientAngle
                  }
                }
              }
              couponOffer {
                title
                subtitle
                subtext
                offerLogo {
                  logo
                }
                style {
                  textColour
                  bgColour
                  gradientStyle {
                    colours
                    gradientAngle
                  }
                }
              }
            }
            locationInfo {
              distanceString
              formattedAddress
            }
            name
            id
            costForTwo
            rating {
              value
              countDescription
            }
            acceleratedTagStyle {
              backgroundColor
              titleColor
            }
            acceleratedTag
            cuisines
            locality
            isFavourite
            offerInfoV2 {
              yelvoExclusive {
                text
                logo
              }
              vendorOffer {
                header
                offerLogo {
                  text
                  logo
                  logoUrl
                  yelvoLogoStyle {
                    imageStyle
                    customStyles
                  }
                }
                availabilityInfo {
                  label
                  color
                  icon
                  isActive
                }
              }
              extraOffer {
                header
                offerLogo {
                  text
                  logo
                  logoUrl
                  yelvoLogoStyle {
                    imageStyle
                    customStyles
                  }
                }
              }
              customerOffer {
                header
                additionalOffer
                offerLogo {
                  text
                  logo
                  logoUrl
                  yelvoLogoStyle {
                    imageStyle
                    customStyles
                  }
                }
                otherOfferLogo {
                  text
                  logo
                }
              }
              otherOffers {
                header
                logo {
                  logo
                  text
                  logoStyle {
                    imageStyle {
                      width {
                        value
                        type
                        reference
                      }
                      height {
                        value
                        type
                        reference
                      }
                    }
                    containerStyle
                    imageContainer
                  }
                }
                dpGradientUrl
                offers {
                  header
                  offerLogo {
                    logo
                    text
                  }
                  dealCategory
                  availability
                  availabilityInfo {
                    label
                    color
                    icon
                    isActive
                  }
                }
              }
            }
            mediaFiles {
              type
              url
            }
            isPromoted
            tag {
              label
              trackingId
              position {
                x
                y
              }
              textStyle {
                variant
                color
              }
              containerStyle {
                backgroundColor
                borderColor
                paddingTop
                paddingHorizontal
                borderWidth
                borderRadius
              }
              customTextStyle
            }
            serviceability {
              status
              statusMessage
            }
          }
          cta {
            link
          }
        }
      }
    }
    payCta {
      type
      text
      cloudinaryImageId
      cta {
        link
        type
        metaInfo {
          ctaTextColor
          ctaBgColor
          isFloating
        }
      }
    }
    rdpCommon {
      restInfo {
        type
        name
        isYelvoExclusive
        cuisines
        locality
        serviceability {
          statusMessage
          status
        }
        infoList {
          title
          subtitle
        }
      }
      offersInfo {
        type
        data {
          title
          offers {
            vendorOffer {
              header {
                title
                headerStyling {
                  titleColor
                }
              }
              type
              title
              subtitle
              tnc {
                title
                texts
              }
              coupon {
                code
                textColor
                backgroundColor
                description
                logo
              }
              cta {
                link
                text
                type
                metaInfo {
                  ctaTextColor
                }
              }
            }
            extraBenefit {
              header {
                title
                imageId
                gradientImageId
                yelvoBenefitArrow
                imageStyle
                headerStyling {
                  titleColor
                }
              }
              type
              title
              subtitle
              tnc {
                title
                texts
              }
              coupon {
                code
                textColor
                backgroundColor
                description
              }
              cta {
                link
                text
                type
                metaInfo {
                  ctaTextColor
                }
              }
              adjoiningSubtext
              adjoiningSubTextColor
              isAvailable
            }
            customerOffers {
              header {
                title
              }
            }
          }
        }
      }
    }
    ctaList {
      type
      ctas {
        link
        text
        subtext
        type
        metaInfo {
          ctaBgColor
          ctaTextColor
          lottieUrl
          lottieType
        }
      }
    }
  }
}
    ` as unknown as DocumentNode<RdpBaseQuery, RdpBaseQueryVariables>;