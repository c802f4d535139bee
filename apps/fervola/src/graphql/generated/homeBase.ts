/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type HomeBaseQueryVariables = Exact<{
  latitude?: number | null | undefined;
  longitude?: number | null | undefined;
}>;


export type HomeBaseQuery = { __typename: 'Query', homeBase: { __typename: 'HomeBaseResponse', mervanNotServicable: boolean | null, jid: string | null, homeLoadMaxWidgetCount: number | null, isPullToRefreshEnabled: boolean | null, data: Array<
      | { __typename: 'DealsInfo', type: string | null, data: { __typename: 'DealInfoData', header: { __typename: 'HeaderInfo', title: string | null, action: { __typename: 'HeaderCta', text: string | null, type: string | null, link: string | null } | null, headerStyling: { __typename: 'HeaderStyling', titleStyle: unknown, titleFontName: string | null, showSeparator: boolean | null } | null } | null, bookedDealList: Array<{ __typename: 'BookingDealInfo', ctaLink: string | null, bookingStatus: string | null, subheading: string | null, subheadingColor: string | null, bookingDetailDeeplink: string | null, slotType: string | null, guestCount: string | null, dealCategory: string | null, ticketCtx: unknown, bookingStatusStyle: { __typename: 'BookingStatusStyle', variant: string | null, style: unknown } | null, actionCta: Array<{ __typename: 'CtaInfo', text: string | null, link: string | null, subtext: string | null, metaInfo: { __typename: 'MetaInfo', ctaBgColor: string | null, ctaTextColor: string | null } | null } | null> | null, dateTimeInfo: { __typename: 'DateTimeInfo', date: string | null, day: string | null, timeString: string | null } | null, backgroundGradient: { __typename: 'BackgroundGradient', startColorHexcode: string | null, endColorHexcode: string | null } | null, restaurantInfo: { __typename: 'RestaurantInfo', name: string | null, locality: string | null, city: string | null, phoneNumber: string | null, locationInfo: { __typename: 'Location', lat: string | null, long: string | null } | null } | null, offerLogo: { __typename: 'OfferLogoBooking', logo: string | null, text: string | null, gradientColors: Array<string | null> | null, logoStyle: { __typename: 'LogoStyle', containerStyle: unknown, imageContainer: unknown, imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null } | null, yelvoExclusiveLogo: { __typename: 'YelvoExclusiveLogo', text: string | null, logo: string | null } | null } | null> | null } | null }
      | { __typename: 'FervolaOffersInfo', type: string | null, data: { __typename: 'FervolaOffersInfoData', title: string | null, subTitle: string | null, subTitleColor: string | null, offers: { __typename: 'BaseVendorOffer', customerOffers: Array<{ __typename: 'DealOfferHeader', title: string | null, subtitle: string | null, type: string | null, description: string | null, adjoiningSubtext: string | null, tnc: { __typename: 'DealTnc', title: string | null, texts: Array<string | null> | null } | null, coupon: { __typename: 'Coupon', code: string | null, textColor: string | null, backgroundColor: string | null, logo: string | null, description: string | null } | null, header: { __typename: 'DealHeaderStyling', title: string | null, headerStyling: { __typename: 'DealHeaderStylingColor', titleColor: string | null, titleStyle: unknown } | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null, metaInfo: { __typename: 'CtaMeta', ctaTextColor: string | null } | null } | null } | null> | null } | null } | null }
      | { __typename: 'GridWidget_FeaturedFervolaRestaurants', type: string | null, data: { __typename: 'FeaturedRestaurantsData', header: { __typename: 'RestaurantHeader', title: string | null, subtitle: string | null, headerStyling: { __typename: 'HeaderStyling', titleStyle: unknown, titleFontName: string | null, showSeparator: boolean | null } | null } | null, styles: { __typename: 'FeaturesRestHeaderStyle', containerStyles: unknown, titleStyles: unknown, listContainerStyles: unknown, cardContainerStyles: unknown, customHeaderStyle: unknown, backgroundGradient: { __typename: 'BackgroundGradient', startColorHexcode: string | null, endColorHexcode: string | null } | null, cardStyles: { __typename: 'CardStyles', height: number | null, width: number | null } | null } | null, flags: { __typename: 'CarouselFlags', isAutoScrollEnabled: boolean | null, autoScrollTimeoutDuration: number | null, autoScrollInstDuration: number | null } | null, restaurants: Array<{ __typename: 'RestaurantData', resturantName: string | null, restaurantLocality: string | null, restaurantId: string | null, isPromoted: boolean | null, adTrackingId: string | null, restImageUrl: string | null, description: string | null, offerText: string | null, cta: { __typename: 'RestaurantCta', link: string | null, text: string | null, type: string | null } | null, tag: { __typename: 'TagData', label: string | null, trackingId: string | null, customTextStyle: unknown, position: { __typename: 'PositionStyle', x: number | null, y: number | null } | null, textStyle: { __typename: 'TextStyle', variant: string | null, color: string | null } | null, containerStyle: { __typename: 'ContainerStyle', backgroundColor: string | null, borderColor: string | null, paddingTop: number | null, paddingHorizontal: number | null, borderWidth: number | null, borderRadius: number | null } | null } | null, adAnalyticsObj: { __typename: 'AdAnalyticsData', adgrpid: string | null, adtrid: string | null, bl: string | null, bp: string | null, cid: string | null, cndid: string | null, index: string | null, ipos: string | null, itid: string | null, kw: string | null, lytid: string | null, mp: string | null, ovp: string | null, pid: string | null, st: string | null, strid: string | null, wn: string | null, wvp: string | null } | null } | null> | null } | null }
      | { __typename: 'GridWidget_ImageInfoLayoutCard', type: string | null, data: { __typename: 'ImageInfoLayoutData', showMore: boolean | null, widgetName: string | null, impressionObjectValue: string | null, layout: { __typename: 'Layout', rows: number | null, columns: number | null } | null, header: { __typename: 'RestaurantHeader', title: string | null, subtitle: string | null, imageId: string | null, action: { __typename: 'Action', link: string | null, text: string | null } | null, headerStyling: { __typename: 'HeaderStyling', titleStyle: unknown, titleFontName: string | null, showSeparator: boolean | null } | null, headerStyle: { __typename: 'PaddingStyle', paddingTop: number | null, paddingBottom: number | null, paddingLeft: number | null, paddingRight: number | null } | null, headerImageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null, flags: { __typename: 'CarouselFlags', isAutoScrollEnabled: boolean | null, autoScrollTimeoutDuration: number | null, showCarouselIndicator: boolean | null, snapToIntervalDiff: number | null } | null } | null, data: Array<{ __typename: 'Info', id: string | null, imageId: string | null, impressionObjectValue: string | null, clickObjectValue: string | null, entityCountDescription: string | null, entityType: string | null, entityId: string | null, isMore: boolean | null, action: { __typename: 'Action', link: string | null, text: string | null } | null, frequencyCapping: { __typename: 'FrequencyCapping', cappingEnabled: string | null, cappingMode: number | null } | null } | null> | null, style: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null, layoutStyle: { __typename: 'LayoutStyle', backgroundType: string | null, backgroundProps: unknown, lineSpacing: number | null, firstItemSpacing: number | null, lastItemSpacing: number | null, imageContainerStyle: { __typename: 'MarginStyle', marginTop: number | null, marginBottom: number | null, marginLeft: number | null, marginRight: number | null, backgroundColor: string | null } | null, containerPaddingStyle: { __typename: 'PaddingStyle', paddingTop: number | null, paddingBottom: number | null, paddingLeft: number | null, paddingRight: number | null } | null, itemSpacing: { __typename: 'MarginStyle', marginLeft: number | null, marginRight: number | null } | null, borderRadius: { __typename: 'BorderStyle', borderTopLeftRadius: number | null, borderTopRightRadius: number | null, borderBottomLeftRadius: number | null, borderBottomRightRadius: number | null } | null } | null } | null }
      | { __typename: 'GridWidget_MervanYelvoRestaurants' }
      | { __typename: 'GridWidget_MxNFlipTextCardInfo', type: string | null, data: { __typename: 'MxNFlipTextCard', info: { __typename: 'MxNFlipTextCardInfo', text: string | null, textColor: string | null, logoImage: string | null, secondaryLogoImage: string | null, cta: { __typename: 'MnXAction', link: string | null, type: string | null } | null } | null, style: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null } | null } | null } | null }
      | { __typename: 'GridWidget_NearByMervanYelvoRestaurants', type: string | null, data: { __typename: 'NearByMervanYelvoRestaurantsData', showMore: boolean | null, header: { __typename: 'RestaurantHeader', title: string | null, subtitle: string | null, action: { __typename: 'Action', text: string | null, link: string | null } | null, headerStyling: { __typename: 'HeaderStyling', titleStyle: unknown, titleFontName: string | null, showSeparator: boolean | null } | null } | null, restaurants: Array<{ __typename: 'NearbyRestaurantsInfo', id: string | null, name: string | null, locality: string | null, cuisines: Array<string | null> | null, costForTwo: string | null, isPaymentAccepted: boolean | null, vegClassifier: boolean | null, acceleratedTag: string | null, isFavourite: boolean | null, isPromoted: boolean | null, rating: { __typename: 'RestaurantRating', value: string | null, countDescription: string | null } | null, locationInfo: { __typename: 'PayBillLocationInfo', distanceString: string | null, formattedAddress: string | null } | null, mediaFiles: Array<{ __typename: 'MediaFile', type: string | null, id: string | null, url: string | null, placeholder: { __typename: 'MediaPlaceHolder', type: string | null, url: string | null } | null } | null> | null, cta: { __typename: 'Action', link: string | null, text: string | null, type: string | null } | null, vendorHighlights: Array<{ __typename: 'VendorHighlight', title: string | null, logo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null> | null, mediaStyle: { __typename: 'MediaStyle', aspectRatio: number | null } | null, ribbon: Array<{ __typename: 'Ribbon', text: string | null, textColour: string | null, topBackgroundColor: string | null, bottomBackgroundColor: string | null, type: string | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null> | null, offerInfoV3: { __typename: 'OfferInfoV3', offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, paymentOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null, vendorOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null, couponOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null } | null, acceleratedTagStyle: { __typename: 'AcceleratedTagStyle', backgroundColor: string | null, titleColor: string | null } | null, offerInfoV2: { __typename: 'OfferInfoV2', yelvoExclusive: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null, vendorOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null, extraOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null } | null, customerOffer: { __typename: 'offerData', header: string | null, additionalOffer: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, otherOfferLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null } | null, otherOffers: { __typename: 'offersDataV2', header: string | null, dpGradientUrl: string | null, logo: { __typename: 'OfferLogo', logo: string | null, text: string | null, logoStyle: { __typename: 'LogoStyle', containerStyle: unknown, imageContainer: unknown, imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null } | null, offers: Array<{ __typename: 'offerData', header: string | null, dealCategory: string | null, availability: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null, text: string | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null> | null } | null } | null, adAnalyticsObj: { __typename: 'AdAnalyticsData', adgrpid: string | null, adtrid: string | null, bl: string | null, bp: string | null, cid: string | null, cndid: string | null, index: string | null, ipos: string | null, itid: string | null, kw: string | null, lytid: string | null, mp: string | null, ovp: string | null, pid: string | null, st: string | null, strid: string | null, wn: string | null, wvp: string | null } | null, tag: { __typename: 'TagData', label: string | null, trackingId: string | null, customTextStyle: unknown, position: { __typename: 'PositionStyle', x: number | null, y: number | null } | null, textStyle: { __typename: 'TextStyle', variant: string | null, color: string | null } | null, containerStyle: { __typename: 'ContainerStyle', backgroundColor: string | null, borderColor: string | null, paddingTop: number | null, paddingHorizontal: number | null, borderWidth: number | null, borderRadius: number | null } | null } | null } | null> | null } | null }
      | { __typename: 'GridWidget_VurodInfoLayoutCard', type: string | null, data: { __typename: 'VurodInfoLayoutData', id: string | null, layout: { __typename: 'Layout', rows: number | null, columns: number | null } | null, header: { __typename: 'RestaurantHeader', title: string | null } | null, data: Array<{ __typename: 'VurodInfo', id: string | null, vurodUrl: string | null, vurodStyle: { __typename: 'VurodStyle', repeatCount: number | null, repeatMode: string | null } | null, action: { __typename: 'Action', link: string | null, text: string | null, type: string | null } | null } | null> | null, style: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null, layoutStyle: { __typename: 'LayoutStyle', imageContainerStyle: { __typename: 'MarginStyle', marginTop: number | null, marginBottom: number | null, marginLeft: number | null, marginRight: number | null, backgroundColor: string | null } | null } | null } | null }
      | { __typename: 'PaybillAction', type: string | null, data: { __typename: 'Action', title: string | null, subText: string | null, cloudinaryImageId: string | null, subTextColor: string | null, text: string | null, cta: { __typename: 'CtaAction', link: string | null, type: string | null } | null } | null }
      | { __typename: 'SearchBar' }
      | { __typename: 'StackedWidget', type: string | null, data: { __typename: 'StackedWidgetData', header: { __typename: 'RestaurantHeader', title: string | null, headerStyling: { __typename: 'HeaderStyling', titleColor: string | null, titleStyle: unknown, titleFontName: string | null, showSeparator: boolean | null } | null, headerStyle: { __typename: 'PaddingStyle', paddingTop: number | null, paddingBottom: number | null, paddingLeft: number | null, paddingRight: number | null } | null } | null, widgetSeparatorConfig: { __typename: 'PaddingStyle', paddingTop: number | null, paddingBottom: number | null } | null, tabs: Array<{ __typename: 'StackedTab', id: string | null, title: string | null, selectedBgColor: string | null, unselectedBgColor: string | null, selectedTextColor: string | null, unselectedTextColor: string | null, selectedBorderColor: string | null, unselectedBorderColor: string | null } | null> | null, stackedWidgetInfo: Array<{ __typename: 'StackedWidgetInfo', tabId: string | null, layout: { __typename: 'Layout', rows: number | null, columns: number | null, ordering: string | null, displayStyle: unknown, containerPaddingStyle: { __typename: 'PaddingStyle', paddingTop: number | null, paddingBottom: number | null, paddingLeft: number | null, paddingRight: number | null } | null } | null, stackedDetails: { __typename: 'StackedDetails', fervolaRestaurants: { __typename: 'StackedRestaurants', collectionId: string | null, restaurants: Array<{ __typename: 'SimilarRestaurants', type: string | null, info: { __typename: 'Info', id: string | null, isFavourite: boolean | null, isPaymentAccepted: boolean | null, vegClassifier: boolean | null, locality: string | null, name: string | null, cuisines: Array<string | null> | null, costForTwo: string | null, isPromoted: boolean | null, vendorHighlights: Array<{ __typename: 'VendorHighlight', title: string | null, logo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null> | null, mediaStyle: { __typename: 'MediaStyle', aspectRatio: number | null } | null, ribbon: Array<{ __typename: 'Ribbon', text: string | null, textColour: string | null, topBackgroundColor: string | null, bottomBackgroundColor: string | null, type: string | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null> | null, offerInfoV3: { __typename: 'OfferInfoV3', offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, paymentOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null, vendorOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null, couponOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null } | null, locationInfo: { __typename: 'PayBillLocationInfo', distanceString: string | null, formattedAddress: string | null } | null, offerInfoV2: { __typename: 'OfferInfoV2', yelvoExclusive: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null, vendorOffer: { __typename: 'offerData', header: string | null, availability: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null, extraOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null } | null, customerOffer: { __typename: 'offerData', header: string | null, additionalOffer: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, otherOfferLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null } | null, otherOffers: { __typename: 'offersDataV2', header: string | null, dpGradientUrl: string | null, offerType: string | null, logo: { __typename: 'OfferLogo', logo: string | null, text: string | null, logoStyle: { __typename: 'LogoStyle', containerStyle: unknown, imageContainer: unknown, imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null } | null, offers: Array<{ __typename: 'offerData', header: string | null, dealCategory: string | null, availability: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null, text: string | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null> | null } | null } | null, rating: { __typename: 'Rating', value: string | null, countDescription: string | null } | null, mediaFiles: Array<{ __typename: 'MediaFile', type: string | null, url: string | null, placeholder: { __typename: 'MediaPlaceHolder', type: string | null, url: string | null } | null } | null> | null, tag: { __typename: 'TagData', label: string | null, trackingId: string | null, customTextStyle: unknown, position: { __typename: 'PositionStyle', x: number | null, y: number | null } | null, textStyle: { __typename: 'TextStyle', variant: string | null, color: string | null } | null, containerStyle: { __typename: 'ContainerStyle', backgroundColor: string | null, borderColor: string | null, paddingTop: number | null, paddingHorizontal: number | null, borderWidth: number | null, borderRadius: number | null } | null } | null } | null, cta: { __typename: 'Action', link: string | null } | null } | null> | null } | null } | null, ctaDetail: { __typename: 'StackedCta', textCta: { __typename: 'StackedTextCta', link: string | null, background: string | null, text: string | null } | null } | null } | null> | null } | null }
      | { __typename: 'TextBannerWidget', type: string | null, data: { __typename: 'TextBannerData', iconUrl: string | null, bgColour: string | null, borderColour: string | null, displayType: string | null, bannerText: { __typename: 'TextBannerTitle', title: string | null, subtitle: string | null, titleColor: string | null, subtitleColor: string | null, subtitleBgColor: string | null } | null, action: { __typename: 'CtaAction', link: string | null } | null, backgroundGradient: { __typename: 'BackgroundGradient', startColorHexcode: string | null, endColorHexcode: string | null } | null, iconStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null }
      | { __typename: 'UlmarSavingsWidget', type: string | null, data: { __typename: 'UlmarSavingsWidgetData', title: string | null, subtitle: string | null, amount: string | null, textColour: string | null, logoUrl: string | null, logoStyle: unknown, cta: { __typename: 'CtaAction', link: string | null, text: string | null } | null } | null }
     | null> | null, configs: { __typename: 'HomeConfigs', THEME_DROP: { __typename: 'ThemeDropConfig', type: string | null, data: { __typename: 'ThemeDrop', themeId: string | null, backgroundImage: string | null, theme: string | null, accountIcon: string | null } | null } | null, POPUP: { __typename: 'PopupConfig', type: string | null, data: { __typename: 'Popup', backgroundTransparency: boolean | null, position: string | null, cardType: string | null, bannerType: string | null, horizontalMargin: number | null, aspectRatio: number | null, maxCount: number | null, url: string | null, dismissible: boolean | null, entityId: string | null, entityType: string | null, isFrequencyCappingEnabled: boolean | null, autoCloseTime: number | null, autoDismiss: boolean | null, cta: { __typename: 'CtaAction', link: string | null, type: string | null, text: string | null } | null, frequencyCapping: { __typename: 'FrequencyCapping', cappingEnabled: string | null, cappingMode: number | null } | null } | null } | null } | null, brenzoYelvoCTA: { __typename: 'BrenzoYelvoCta', iconImage: string | null, text: string | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null } | null, darkMode: { __typename: 'BrenzoYelvoCtaDark', iconImage: string | null } | null } | null } | null };


export const HomeBaseDocument = gql`
    query homeBase($latitude: Float, $longitude: Float) {
  homeBase(latitude: $latitude, longitude: $longitude) {
    data {
      ... on StackedWidget {
        type
        data {
          header {
            title
            headerStyling {
              titleColor
              titleStyle
              titleFontName
              showSeparator
            }
            headerStyle {
              paddingTop
              paddingBottom
              paddingLeft
              paddingRight
            }
          }
          widgetSeparatorConfig {
            paddingTop
            paddingBottom
          }
          tabs {
            id
            title
            selectedBgColor
            unselectedBgColor
            selectedTextColor
            unselectedTextColor
            selectedBorderColor
            unselectedBorderColor
          }
          stackedWidgetInfo {
            tabId
            layout {
              rows
              columns
              ordering
              displayStyle
              containerPaddingStyle {
                paddingTop
                paddingBottom
                paddingLeft
                paddingRight
              }
            }
            stackedDetails {
              fervolaRestaurants {
                restaurants {
                  type
                  info {
                    id
                    isFavourite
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
                    locality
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
                      vendorOffer {
                        availability
                      }
                      otherOffers {
                        offerType
                      }
                    }
                    name
                    cuisines
                    rating {
                      value
                      countDescription
                    }
                    costForTwo
                    mediaFiles {
                      type
                      url
                      placeholder {
                        type
                        url
                      }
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
                  }
                  cta {
                    link
                  }
                }
                collectionId
              }
            }
            ctaDetail {
              textCta {
                link
                background
                text
              }
            }
          }
        }
      }
      ... on TextBannerWidget {
        type
        data {
          bannerText: text {
            title
            subtitle
            titleColor
            subtitleColor
            subtitleBgColor
          }
          action {
            link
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
          bgColour
          borderColour
          displayType
        }
      }
      ... on GridWidget_VurodInfoLayoutCard {
        type
        data {
          id
          layout {
            rows
            columns
          }
          header {
            title
          }
          data {
            id
            vurodUrl
            vurodStyle {
              repeatCount
              repeatMode
            }
            action {
              link
              text
              type
            }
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
          layoutStyle {
            imageContainerStyle {
              marginTop
              marginBottom
              marginLeft
              marginRight
              backgroundColor
            }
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
            headerStyling {
              titleStyle
              titleFontName
              showSeparator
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
            flags {
              isAutoScrollEnabled
              autoScrollTimeoutDuration
              showCarouselIndicator
              snapToIntervalDiff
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
            entityType
            entityId
            isMore
            frequencyCapping {
              cappingEnabled
              cappingMode
            }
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
            backgroundType
            backgroundProps
            imageContainerStyle {
              marginTop
              marginBottom
              marginLeft
              marginRight
              backgroundColor
            }
            containerPaddingStyle {
              paddingTop
              paddingBottom
              paddingLeft
              paddingRight
            }
            itemSpacing {
              marginLeft
              marginRight
            }
            lineSpacing
            borderRadius {
              borderTopLeftRadius
              borderTopRightRadius
              borderBottomLeftRadius
              borderBottomRightRadius
            }
            firstItemSpacing
            lastItemSpacing
          }
        }
      }
      ... on DealsInfo {
        type
        data {
          header {
            title
            action {
              text
              type
              link
            }
            headerStyling {
              titleStyle
              titleFontName
              showSeparator
            }
          }
          bookedDealList {
            ctaLink
            bookingStatus
            bookingStatusStyle {
              variant
              style
            }
            subheading
            subheadingColor
            bookingDetailDeeplink
            actionCta {
              text
              link
              subtext
              metaInfo {
                ctaBgColor
                ctaTextColor
              }
            }
            dateTimeInfo {
              date
              day
              timeString
            }
            slotType
            backgroundGradient {
              startColorHexcode
              endColorHexcode
            }
            guestCount
            dealCategory
            ticketCtx
            restaurantInfo {
              name
              locality
              city
              locationInfo {
                lat
                long
              }
              phoneNumber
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
            yelvoExclusiveLogo {
              text
              logo
            }
          }
        }
      }
      ... on PaybillAction {
        type
        data {
          title
          subText
          cloudinaryImageId
          subTextColor
          text
          cta {
            link
            type
          }
        }
      }
      ... on GridWidget_MxNFlipTextCardInfo {
        type
        data {
          info {
            text
            textColor
            logoImage
            cta {
              link
              type
            }
            secondaryLogoImage
          }
          style {
            width {
              value
              type
            }
            height {
              value
              type
            }
          }
        }
      }
      ... on UlmarSavingsWidget {
        type
        data {
          title
          subtitle
          amount
          textColour
          cta {
            link
            text
          }
          logoUrl
          logoStyle
        }
      }
      ... on FervolaOffersInfo {
        type
        data {
          title
          subTitle
          subTitleColor
          offers {
            customerOffers {
              title
              subtitle
              type
              description
              adjoiningSubtext
              tnc {
                title
                texts
              }
              coupon {
                code
                textColor
                backgroundColor
                logo
                description
              }
              header {
                title
                headerStyling {
                  titleColor
                  titleStyle
                }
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
          }
        }
      }
      ... on GridWidget_NearByMervanYelvoRestaurants {
        type
        data {
          header {
            title
            subtitle
            action {
              text
              link
            }
            headerStyling {
              titleStyle
              titleFontName
              showSeparator
            }
          }
          showMore
          restaurants {
            id
            name
            locality
            rating {
              value
              countDescription
            }
            locationInfo {
              distanceString
            }
            cuisines
            costForTwo
            mediaFiles {
              type
              id
              placeholder {
                type
                url
              }
              url
            }
            cta {
              link
              text
              type
            }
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
              formattedAddress
            }
            acceleratedTagStyle {
              backgroundColor
              titleColor
            }
            acceleratedTag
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
            isPromoted
            adAnalyticsObj {
              adgrpid
              adtrid
              bl
              bp
              cid
              cndid
              index
              ipos
              itid
              kw
              lytid
              mp
              ovp
              pid
              st
              strid
              wn
              wvp
            }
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
          }
        }
      }
      ... on GridWidget_FeaturedFervolaRestaurants {
        type
        data {
          header {
            title
            subtitle
            headerStyling {
              titleStyle
              titleFontName
              showSeparator
            }
          }
          styles {
            backgroundGradient {
              startColorHexcode
              endColorHexcode
            }
            cardStyles {
              height
              width
            }
            containerStyles
            titleStyles
            listContainerStyles
            cardContainerStyles
            customHeaderStyle
          }
          flags {
            isAutoScrollEnabled
            autoScrollTimeoutDuration
            autoScrollInstDuration
          }
          restaurants {
            resturantName
            restaurantLocality
            restaurantId
            isPromoted
            adTrackingId
            restImageUrl
            description
            offerText
            cta {
              link
              text
              type
            }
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
            adAnalyticsObj {
              adgrpid
              adtrid
              bl
              bp
              cid
              cndid
              index
              ipos
              itid
              kw
              lytid
              mp
              ovp
              pid
              st
              strid
              wn
              wvp
            }
          }
        }
      }
    }
    configs {
      THEME_DROP {
        type
        data {
          themeId
          backgroundImage
          theme
          accountIcon
        }
      }
      POPUP {
        type
        data {
          backgroundTransparency
          position
          cardType
          bannerType
          horizontalMargin
          aspectRatio
          maxCount
          url
          cta {
            link
            type
            text
          }
          dismissible
          entityId
          entityType
          isFrequencyCappingEnabled
          autoCloseTime
          autoDismiss
          frequencyCapping {
            cappingEnabled
            cappingMode
          }
        }
      }
    }
    mervanNotServicable
    brenzoYelvoCTA {
      iconImage
      text
      cta {
        link
        text
        type
      }
      darkMode {
        iconImage
      }
    }
    jid
    homeLoadMaxWidgetCount
    isPullToRefreshEnabled
  }
}
    ` as unknown as DocumentNode<HomeBaseQuery, HomeBaseQueryVariables>;