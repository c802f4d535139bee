/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type GetCollectionsDetailQueryVariables = Exact<{
  latitude?: number | null | undefined;
  longitude?: number | null | undefined;
  collectionId?: string | null | undefined;
  filters?: unknown;
  sort?: string | null | undefined;
  pageOffset?: unknown;
  tags?: string | null | undefined;
  isFiltered?: number | null | undefined;
  metaMap?: unknown;
}>;


export type GetCollectionsDetailQuery = { __typename: 'Query', getCollectionsDetail: { __typename: 'CollectionDetailsResponse', restaurantCount: number | null, stickeyIndices: Array<number | null> | null, isShowTitleImage: boolean | null, pageOffset: { __typename: 'PageOffset', nextOffset: string | null, widgetOffsetJson: unknown } | null, data: Array<
      | { __typename: 'GridWidget_FeaturedFervolaRestaurants', type: string | null, data: { __typename: 'FeaturedRestaurantsData', widgetType: string | null, header: { __typename: 'RestaurantHeader', title: string | null, subtitle: string | null } | null, styles: { __typename: 'FeaturesRestHeaderStyle', containerStyles: unknown, titleStyles: unknown, listContainerStyles: unknown, cardContainerStyles: unknown, customHeaderStyle: unknown, imageContainerStyle: unknown, dimensionStyles: unknown, itemSpacing: number | null, gradientLocationArray: Array<number | null> | null, dynamicTextLineSpacing: number | null, backgroundGradient: { __typename: 'BackgroundGradient', startColorHexcode: string | null, endColorHexcode: string | null } | null, cardStyles: { __typename: 'CardStyles', height: number | null, width: number | null } | null, offerCalloutStyles: { __typename: 'OfferCalloutStyles', offerContainerStyle: unknown, offerTextStyle: unknown, textProps: { __typename: 'TextStyle', variant: string | null, color: string | null } | null } | null, carouselIndicatorConfig: { __typename: 'CarouselIndicatorConfig', active_color: string | null, show_count: boolean | null, inactive_color: string | null, active_size: number | null, inactive_medium_size: number | null, inactive_small_size: number | null, dot_spacing: number | null, window_size: number | null, text_color: string | null, scroll_styling: unknown } | null } | null, flags: { __typename: 'CarouselFlags', isAutoScrollEnabled: boolean | null, autoScrollTimeoutDuration: number | null, autoScrollInstDuration: number | null, showCarouselIndicator: boolean | null, snapToIntervalDiff: number | null } | null, restaurants: Array<{ __typename: 'RestaurantData', resturantName: string | null, restaurantLocality: string | null, restaurantId: string | null, isPromoted: boolean | null, adTrackingId: string | null, restImageUrl: string | null, description: string | null, offerText: string | null, cta: { __typename: 'RestaurantCta', link: string | null, text: string | null, type: string | null } | null, tag: { __typename: 'TagData', label: string | null, trackingId: string | null, position: { __typename: 'PositionStyle', x: number | null, y: number | null } | null, textStyle: { __typename: 'TextStyle', variant: string | null } | null, containerStyle: { __typename: 'ContainerStyle', backgroundColor: string | null } | null } | null, adAnalyticsObj: { __typename: 'AdAnalyticsData', adgrpid: string | null, adtrid: string | null, bl: string | null, bp: string | null, cid: string | null, cndid: string | null, index: string | null, ipos: string | null, itid: string | null, kw: string | null, lytid: string | null, mp: string | null, ovp: string | null, pid: string | null, st: string | null, strid: string | null, wn: string | null, wvp: string | null } | null } | null> | null } | null }
      | { __typename: 'GridWidget_ImageInfoLayoutCard', type: string | null, data: { __typename: 'ImageInfoLayoutData', showMore: boolean | null, widgetName: string | null, impressionObjectValue: string | null, layout: { __typename: 'Layout', rows: number | null, columns: number | null } | null, header: { __typename: 'RestaurantHeader', title: string | null, subtitle: string | null, imageId: string | null, action: { __typename: 'Action', link: string | null, text: string | null } | null, headerStyle: { __typename: 'PaddingStyle', paddingTop: number | null, paddingBottom: number | null, paddingLeft: number | null, paddingRight: number | null } | null, headerImageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null, data: Array<{ __typename: 'Info', id: string | null, imageId: string | null, impressionObjectValue: string | null, clickObjectValue: string | null, entityCountDescription: string | null, action: { __typename: 'Action', link: string | null, text: string | null } | null } | null> | null, style: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null, layoutStyle: { __typename: 'LayoutStyle', firstItemSpacing: number | null, adsFirstItemSpacing: number | null, imageContainerStyle: { __typename: 'MarginStyle', marginTop: number | null, marginBottom: number | null, marginLeft: number | null, marginRight: number | null, backgroundColor: string | null } | null, imageStyle: { __typename: 'MarginStyle', marginTop: number | null, marginBottom: number | null, marginLeft: number | null, marginRight: number | null } | null, itemSpacing: { __typename: 'MarginStyle', marginLeft: number | null, marginRight: number | null } | null, borderRadius: { __typename: 'BorderStyle', borderTopLeftRadius: number | null, borderTopRightRadius: number | null, borderBottomLeftRadius: number | null, borderBottomRightRadius: number | null } | null } | null } | null }
      | { __typename: 'GridWidget_MediaInfoLayoutCard', type: string | null, data: { __typename: 'ImageInfoLayoutData', showMore: boolean | null, layout: { __typename: 'Layout', rows: number | null, columns: number | null } | null, layoutStyle: { __typename: 'LayoutStyle', firstItemSpacing: number | null, lastItemSpacing: number | null, itemSpacing: { __typename: 'MarginStyle', marginLeft: number | null, marginRight: number | null } | null, imageContainerStyle: { __typename: 'MarginStyle', marginTop: number | null, marginBottom: number | null, marginLeft: number | null, marginRight: number | null } | null, imageStyle: { __typename: 'MarginStyle', marginTop: number | null, marginBottom: number | null, marginLeft: number | null, marginRight: number | null } | null } | null, header: { __typename: 'RestaurantHeader', title: string | null, imageId: string | null, flags: { __typename: 'CarouselFlags', isAutoScrollEnabled: boolean | null, autoScrollTimeoutDuration: number | null, showCarouselIndicator: boolean | null, snapToIntervalDiff: number | null } | null, adsData: { __typename: 'AdsCampaignData', campaignId: string | null, bidPrice: string | null } | null } | null, data: Array<{ __typename: 'Info', id: string | null, imageId: string | null, entityCountDescription: string | null, action: { __typename: 'Action', link: string | null, text: string | null } | null } | null> | null, style: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null }
      | { __typename: 'InlineViewFilterSortWidget', type: string | null, data: { __typename: 'FilterSortData', selectedFilters: unknown, appliedFilterCount: number | null, filterParents: Array<{ __typename: 'FilterParent', id: string | null, label: string | null, selectionType: string | null, firstViewLength: number | null, canSearch: boolean | null, filters: Array<{ __typename: 'FilterOption', id: string | null, parentId: string | null, label: string | null, isSelected: boolean | null, isQuickSelectable: boolean | null, isDefaultSelection: boolean | null, icon: string | null, selectedIcon: string | null } | null> | null } | null> | null, sort: Array<{ __typename: 'FilterOption', id: string | null, parentId: string | null, label: string | null, isSelected: boolean | null, isDefaultSelection: boolean | null } | null> | null, easyFilters: Array<{ __typename: 'FilterOption', id: string | null, parentId: string | null, label: string | null, isSelected: boolean | null, isQuickSelectable: boolean | null, isDefaultSelection: boolean | null, icon: string | null, selectedIcon: string | null } | null> | null, selectedSortItem: { __typename: 'SelectedSortItem', defaultSelection: boolean | null, key: string | null, selected: boolean | null, title: string | null } | null } | null }
      | { __typename: 'MervanYelvoRestaurant', type: string | null, indexOfRxInListing: number | null, data: { __typename: 'MervanYelvoRestaurantData', info: { __typename: 'Info', isPaymentAccepted: boolean | null, vegClassifier: boolean | null, name: string | null, id: string | null, costForTwo: string | null, acceleratedTag: string | null, cuisines: Array<string | null> | null, locality: string | null, isFavourite: boolean | null, isPromoted: boolean | null, vendorHighlights: Array<{ __typename: 'VendorHighlight', title: string | null, logo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null> | null, badges: { __typename: 'Badges', imageBadges: Array<{ __typename: 'ImageBadge', imageId: string | null, description: string | null } | null> | null, textBadges: Array<{ __typename: 'TextBadge', iconId: string | null, description: string | null, shortDescription: string | null, fontColor: string | null } | null> | null, textExtendedBadges: Array<{ __typename: 'TextBadge', iconId: string | null, description: string | null, shortDescription: string | null, fontColor: string | null } | null> | null } | null, mediaStyle: { __typename: 'MediaStyle', aspectRatio: number | null } | null, ribbon: Array<{ __typename: 'Ribbon', text: string | null, textColour: string | null, topBackgroundColor: string | null, bottomBackgroundColor: string | null, type: string | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null> | null, offerInfoV3: { __typename: 'OfferInfoV3', offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, paymentOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null, vendorOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null, couponOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null } | null, locationInfo: { __typename: 'PayBillLocationInfo', distanceString: string | null, formattedAddress: string | null } | null, rating: { __typename: 'Rating', value: string | null, countDescription: string | null } | null, acceleratedTagStyle: { __typename: 'AcceleratedTagStyle', backgroundColor: string | null, titleColor: string | null } | null, offerInfoV2: { __typename: 'OfferInfoV2', yelvoExclusive: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null, vendorOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null, extraOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null } | null, customerOffer: { __typename: 'offerData', header: string | null, additionalOffer: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, otherOfferLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null } | null, otherOffers: { __typename: 'offersDataV2', header: string | null, dpGradientUrl: string | null, logo: { __typename: 'OfferLogo', logo: string | null, text: string | null, logoStyle: { __typename: 'LogoStyle', containerStyle: unknown, imageContainer: unknown, imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null } | null, offers: Array<{ __typename: 'offerData', header: string | null, dealCategory: string | null, availability: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null, text: string | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null> | null } | null } | null, mediaFiles: Array<{ __typename: 'MediaFile', type: string | null, url: string | null } | null> | null, tag: { __typename: 'TagData', label: string | null, trackingId: string | null, customTextStyle: unknown, position: { __typename: 'PositionStyle', x: number | null, y: number | null } | null, textStyle: { __typename: 'TextStyle', variant: string | null, color: string | null } | null, containerStyle: { __typename: 'ContainerStyle', backgroundColor: string | null, borderColor: string | null, paddingTop: number | null, paddingHorizontal: number | null, borderWidth: number | null, borderRadius: number | null } | null } | null } | null, cta: { __typename: 'Action', link: string | null } | null } | null }
      | { __typename: 'MervanYelvoRestaurantTicketInfo', type: string | null, data: { __typename: 'RestaurantTicketData', info: { __typename: 'Info', name: string | null, id: string | null, promoted: boolean | null, adTrackingId: string | null, costForTwo: string | null, acceleratedTag: string | null, cuisines: Array<string | null> | null, locality: string | null, isFavourite: boolean | null, isPromoted: boolean | null, displayType: string | null, locationInfo: { __typename: 'PayBillLocationInfo', distanceString: string | null } | null, rating: { __typename: 'Rating', value: string | null, countDescription: string | null } | null, acceleratedTagStyle: { __typename: 'AcceleratedTagStyle', backgroundColor: string | null, titleColor: string | null } | null, offerInfoV2: { __typename: 'OfferInfoV2', yelvoExclusive: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null, vendorOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null, extraOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null } | null, customerOffer: { __typename: 'offerData', header: string | null, additionalOffer: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, otherOfferLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null } | null, otherOffers: { __typename: 'offersDataV2', header: string | null, dpGradientUrl: string | null, logo: { __typename: 'OfferLogo', logo: string | null, text: string | null, logoStyle: { __typename: 'LogoStyle', containerStyle: unknown, imageContainer: unknown, imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null } | null, offers: Array<{ __typename: 'offerData', header: string | null, dealCategory: string | null, availability: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null, text: string | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null> | null } | null } | null, mediaFiles: Array<{ __typename: 'MediaFile', type: string | null, url: string | null } | null> | null, tag: { __typename: 'TagData', label: string | null, trackingId: string | null, customTextStyle: unknown, position: { __typename: 'PositionStyle', x: number | null, y: number | null } | null, textStyle: { __typename: 'TextStyle', variant: string | null, color: string | null } | null, containerStyle: { __typename: 'ContainerStyle', backgroundColor: string | null, borderColor: string | null, paddingTop: number | null, paddingHorizontal: number | null, borderWidth: number | null, borderRadius: number | null } | null } | null, ticketListingInfo: { __typename: 'TicketListingDetails', ticketListing: { __typename: 'TicketListing', backgroundColor: string | null, header: { __typename: 'TicketListingHeader', title: string | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null, metaInfo: { __typename: 'CtaMeta', ctaTextColor: string | null } | null } | null, footer: { __typename: 'TicketFooter', text: string | null, footerStyling: { __typename: 'FooterStyling', textColor: string | null } | null } | null, ticketDetails: Array<{ __typename: 'TicketDetails', offer: { __typename: 'TicketOffer', title: string | null } | null } | null> | null } | null } | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null, metaInfo: { __typename: 'CtaMeta', ctaTextColor: string | null } | null } | null } | null }
     | null> | null, collectionHeader: { __typename: 'CollectionHeader', type: string | null, data: { __typename: 'CollectionHeaderData', collectionId: string | null, title: string | null, imageId: string | null } | null } | null, collectionCarousel: { __typename: 'CollectionCarousel', type: string | null, data: { __typename: 'CollectionCarouselData', header: { __typename: 'RestaurantHeader', title: string | null, imageId: string | null, headerImageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null, imageGridCards: { __typename: 'CollectionGridCards', info: Array<{ __typename: 'Info', id: string | null, imageId: string | null, action: { __typename: 'Action', text: string | null, link: string | null } | null } | null> | null } | null, style: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null } | null } | null } | null } | null } | null };


export const GetCollectionsDetailDocument = gql`
    query getCollectionsDetail($latitude: Float, $longitude: Float, $collectionId: String, $filters: JSON, $sort: String, $pageOffset: JSON, $tags: String, $isFiltered: Int, $metaMap: JSON) {
  getCollectionsDetail(
    latitude: $latitude
    longitude: $longitude
    collectionId: $collectionId
    filters: $filters
    sort: $sort
    pageOffset: $pageOffset
    tags: $tags
    isFiltered: $isFiltered
    metaMap: $metaMap
  ) {
    restaurantCount
    stickeyIndices
    isShowTitleImage
    pageOffset {
      nextOffset
      widgetOffsetJson
    }
    data {
      ... on MervanYelvoRestaurant {
        type
        indexOfRxInListing
        data {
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
          }
          cta {
            link
          }
        }
      }
      ... on MervanYelvoRestaurantTicketInfo {
        type
        data {
          info {
            locationInfo {
              distanceString
            }
            name
            id
            promoted
            adTrackingId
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
            ticketListingInfo {
              ticketListing {
                header {
                  title
                }
                backgroundColor
                cta {
                  link
                  text
                  type
                  metaInfo {
                    ctaTextColor
                  }
                }
                footer {
                  text
                  footerStyling {
                    textColor
                  }
                }
                ticketDetails {
                  offer {
                    title
                  }
                }
              }
            }
            displayType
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
      ... on InlineViewFilterSortWidget {
        type
        data {
          filterParents {
            id
            label
            selectionType
            firstViewLength
            canSearch
            filters {
              id
              parentId
              label
              isSelected
              isQuickSelectable
              isDefaultSelection
              icon
              selectedIcon
            }
          }
          sort {
            id
            parentId
            label
            isSelected
            isDefaultSelection
          }
          easyFilters {
            id
            parentId
            label
            isSelected
            isQuickSelectable
            isDefaultSelection
            icon
            selectedIcon
          }
          selectedFilters
          selectedSortItem {
            defaultSelection
            key
            selected
            title
          }
          appliedFilterCount
        }
      }
      ... on GridWidget_MediaInfoLayoutCard {
        type
        data {
          showMore
          layout {
            rows
            columns
          }
          layoutStyle {
            itemSpacing {
              marginLeft
              marginRight
            }
            firstItemSpacing
            lastItemSpacing
            imageContainerStyle {
              marginTop
              marginBottom
              marginLeft
              marginRight
            }
            imageStyle {
              marginTop
              marginBottom
              marginLeft
              marginRight
            }
          }
          header {
            title
            imageId
            flags {
              isAutoScrollEnabled
              autoScrollTimeoutDuration
              showCarouselIndicator
              snapToIntervalDiff
            }
            adsData {
              campaignId
              bidPrice
            }
          }
          data {
            id
            imageId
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
        }
      }
      ... on GridWidget_FeaturedFervolaRestaurants {
        type
        data {
          header {
            title
            subtitle
          }
          widgetType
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
            imageContainerStyle
            dimensionStyles
            itemSpacing
            gradientLocationArray
            offerCalloutStyles {
              textProps {
                variant
                color
              }
              offerContainerStyle
              offerTextStyle
            }
            dynamicTextLineSpacing
            carouselIndicatorConfig {
              active_color
              show_count
              inactive_color
              active_size
              inactive_medium_size
              inactive_small_size
              dot_spacing
              window_size
              text_color
              scroll_styling
            }
          }
          flags {
            isAutoScrollEnabled
            autoScrollTimeoutDuration
            autoScrollInstDuration
            showCarouselIndicator
            snapToIntervalDiff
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
              }
              containerStyle {
                backgroundColor
              }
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
    collectionHeader {
      type
      data {
        collectionId
        title
        imageId
      }
    }
    collectionCarousel {
      type
      data {
        header {
          title
          imageId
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
        imageGridCards {
          info {
            id
            imageId
            action {
              text
              link
            }
          }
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
  }
}
    ` as unknown as DocumentNode<GetCollectionsDetailQuery, GetCollectionsDetailQueryVariables>;