/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type BookingsListDetailQueryVariables = Exact<{
  dealCategory?: string | null | undefined;
  restaurantId?: string | null | undefined;
}>;


export type BookingsListDetailQuery = { __typename: 'Query', bookingsListDetail: { __typename: 'BookingsListDetailResponse', data: Array<{ __typename: 'DealsInfo', type: string | null, data: { __typename: 'DealInfoData', header: { __typename: 'HeaderInfo', title: string | null, subtitle: string | null, action: { __typename: 'HeaderCta', text: string | null, type: string | null, link: string | null } | null } | null, bookedDealList: Array<{ __typename: 'BookingDealInfo', bookingStatus: string | null, ctaLink: string | null, slotType: string | null, guestCount: string | null, dealCategory: string | null, subheading: string | null, subheadingColor: string | null, ticketCtx: unknown, bookingDetailDeeplink: string | null, bookingStatusStyle: { __typename: 'BookingStatusStyle', variant: string | null, style: unknown } | null, dealValidityInfo: { __typename: 'DealValidityInfo', availabilityDay: string | null, availabilityTime: string | null, validityDate: string | null } | null, actionCta: Array<{ __typename: 'CtaInfo', text: string | null, link: string | null, subtext: string | null, metaInfo: { __typename: 'MetaInfo', ctaBgColor: string | null, ctaTextColor: string | null } | null } | null> | null, dateTimeInfo: { __typename: 'DateTimeInfo', date: string | null, day: string | null, timeString: string | null } | null, restaurantInfo: { __typename: 'RestaurantInfo', id: string | null, name: string | null, locality: string | null, city: string | null, phoneNumber: string | null, locationInfo: { __typename: 'Location', lat: string | null, long: string | null } | null } | null, offerLogo: { __typename: 'OfferLogoBooking', logo: string | null, text: string | null, gradientColors: Array<string | null> | null, logoStyle: { __typename: 'LogoStyle', containerStyle: unknown, imageContainer: unknown, imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null } | null, yelvoExclusiveLogo: { __typename: 'YelvoExclusiveLogo', text: string | null, logo: string | null } | null, cta: Array<{ __typename: 'CtaInfo', text: string | null, link: string | null, subtext: string | null, metaInfo: { __typename: 'MetaInfo', ctaBgColor: string | null, ctaTextColor: string | null } | null } | null> | null } | null> | null } | null } | null> | null } | null };


export const BookingsListDetailDocument = gql`
    query bookingsListDetail($dealCategory: String, $restaurantId: String) {
  bookingsListDetail(dealCategory: $dealCategory, restaurantId: $restaurantId) {
    data {
      ... on DealsInfo {
        type
        data {
          header {
            title
            subtitle
            action {
              text
              type
              link
            }
          }
          bookedDealList {
            bookingStatus
            bookingStatusStyle {
              variant
              style
            }
            dealValidityInfo {
              availabilityDay
              availabilityTime
              validityDate
            }
            ctaLink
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
            dealCategory
            subheading
            subheadingColor
            ticketCtx
            bookingDetailDeeplink
            restaurantInfo {
              id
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
            cta {
              text
              link
              subtext
              metaInfo {
                ctaBgColor
                ctaTextColor
              }
            }
          }
        }
      }
    }
  }
}
    ` as unknown as DocumentNode<BookingsListDetailQuery, BookingsListDetailQueryVariables>;