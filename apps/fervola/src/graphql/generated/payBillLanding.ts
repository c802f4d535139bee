/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type PayBillLandingQueryVariables = Exact<{
  isFervolaLiteMode?: boolean | null | undefined;
}>;


export type PayBillLandingQuery = { __typename: 'Query', payBillLanding: { __typename: 'PayBillLandingResponse', data: Array<
      | { __typename: 'DealsInfo', type: string | null, data: { __typename: 'DealInfoData', header: { __typename: 'HeaderInfo', title: string | null, action: { __typename: 'HeaderCta', text: string | null, type: string | null, link: string | null } | null } | null, bookedDealList: Array<{ __typename: 'BookingDealInfo', ctaLink: string | null, bookingStatus: string | null, slotType: string | null, guestCount: string | null, dealCategory: string | null, bookingStatusStyle: { __typename: 'BookingStatusStyle', variant: string | null, style: unknown } | null, actionCta: Array<{ __typename: 'CtaInfo', text: string | null, link: string | null, subtext: string | null, metaInfo: { __typename: 'MetaInfo', ctaBgColor: string | null, ctaTextColor: string | null } | null } | null> | null, dateTimeInfo: { __typename: 'DateTimeInfo', date: string | null, day: string | null, timeString: string | null } | null, restaurantInfo: { __typename: 'RestaurantInfo', name: string | null, locality: string | null, city: string | null, phoneNumber: string | null, locationInfo: { __typename: 'Location', lat: string | null, long: string | null } | null } | null, offerLogo: { __typename: 'OfferLogoBooking', logo: string | null, text: string | null, gradientColors: Array<string | null> | null, logoStyle: { __typename: 'LogoStyle', containerStyle: unknown, imageContainer: unknown, imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null } | null, yelvoExclusiveLogo: { __typename: 'YelvoExclusiveLogo', text: string | null, logo: string | null } | null } | null> | null } | null }
      | { __typename: 'GridWidget_ImageInfoLayoutCard', type: string | null, data: { __typename: 'ImageInfoLayoutData', showMore: boolean | null, layout: { __typename: 'Layout', rows: number | null, columns: number | null } | null, header: { __typename: 'RestaurantHeader', title: string | null } | null, data: Array<{ __typename: 'Info', id: string | null, imageId: string | null, entityCountDescription: string | null, action: { __typename: 'Action', link: string | null, text: string | null } | null } | null> | null, style: { __typename: 'Style', width: { __typename: 'Width', value: number | null } | null, height: { __typename: 'Height', value: number | null } | null } | null } | null }
      | { __typename: 'GridWidget_NearByMervanYelvoRestaurants', type: string | null, data: { __typename: 'NearByMervanYelvoRestaurantsData', header: { __typename: 'RestaurantHeader', title: string | null, subtitle: string | null, action: { __typename: 'Action', text: string | null, link: string | null } | null } | null, restaurants: Array<{ __typename: 'NearbyRestaurantsInfo', id: string | null, name: string | null, locality: string | null, cuisines: Array<string | null> | null, costForTwo: string | null, rating: { __typename: 'RestaurantRating', value: string | null, countDescription: string | null } | null, locationInfo: { __typename: 'PayBillLocationInfo', distanceString: string | null } | null, mediaFiles: Array<{ __typename: 'MediaFile', type: string | null, id: string | null, url: string | null, placeholder: { __typename: 'MediaPlaceHolder', type: string | null, url: string | null } | null } | null> | null, cta: { __typename: 'Action', link: string | null, text: string | null, type: string | null } | null, offerInfoV2: { __typename: 'OfferInfoV2', yelvoExclusive: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null, vendorOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null } | null, extraOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null } | null, customerOffer: { __typename: 'offerData', header: string | null, additionalOffer: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, otherOfferLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null } | null } | null } | null> | null } | null }
      | { __typename: 'SearchBar', type: string | null, data: { __typename: 'SearchBarData', placeholder: string | null, hasCustomStyle: boolean | null, cta: { __typename: 'SearchBarCta', link: string | null, type: string | null } | null } | null }
     | null> | null } | null };


export const PayBillLandingDocument = gql`
    query payBillLanding($isFervolaLiteMode: Boolean) {
  payBillLanding(isFervolaLiteMode: $isFervolaLiteMode) {
    __typename
    data {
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
            }
            height {
              value
            }
          }
        }
      }
      ... on SearchBar {
        type
        data {
          placeholder
          cta {
            link
            type
          }
          hasCustomStyle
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
          }
          bookedDealList {
            ctaLink
            bookingStatus
            bookingStatusStyle {
              variant
              style
            }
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
            guestCount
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
            dealCategory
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
          }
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
            }
          }
        }
      }
    }
  }
}
    ` as unknown as DocumentNode<PayBillLandingQuery, PayBillLandingQueryVariables>;