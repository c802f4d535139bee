/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type BookedDealDetailQueryVariables = Exact<{
  orderId?: string | null | undefined;
  dealCategory?: string | null | undefined;
  subpage?: string | null | undefined;
}>;


export type BookedDealDetailQuery = { __typename: 'Query', bookedDealDetail: { __typename: 'BookedDealDetailResponse', header: { __typename: 'DealBookedHeaderData', shareData: { __typename: 'BookedShareData', isEnabled: boolean | null, shareText: string | null, shareClvtData: { __typename: 'shareClvtData', booking_id: string | null, restaurant_id: string | null, guest_count: number | null } | null } | null } | null, data: Array<
      | { __typename: 'ActionItem', type: string | null, data: { __typename: 'DealData', text: string | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null } | null } | null }
      | { __typename: 'BillDetails', type: string | null, data: { __typename: 'FervolaBillData', totalAmount: string | null, amountPaidSuccessfully: string | null, header: { __typename: 'DealHeaderStyling', title: string | null } | null, billEntries: Array<{ __typename: 'BillEntries', id: string | null, isBillDivider: boolean | null, offerName: string | null, ulmarOffer: boolean | null, leftElement: { __typename: 'BillLeftElement', text: string | null, variant: string | null, isPositive: boolean | null, isUnderlined: boolean | null, isClickable: boolean | null, color: string | null, toolTipText: string | null, toolTipTitle: string | null, subText: { __typename: 'Callout', text: string | null, textColor: string | null } | null } | null, rightElement: { __typename: 'BillRightElement', text: string | null, variant: string | null, isPositive: boolean | null, isUnderlined: boolean | null, isClickable: boolean | null, color: string | null, toolTipText: string | null, toolTipTitle: string | null, strikeThroughAmount: string | null } | null } | null> | null } | null }
      | { __typename: 'DealBillDetails', type: string | null, data: { __typename: 'DealBillData', guestCount: number | null, amount: string | null, couponCode: string | null, couponDiscount: string | null, gst: string | null, payableAmount: string | null, calloutText: { __typename: 'TicketHeaderText', title: string | null, titleColor: string | null, subtitle: string | null, subtitleColor: string | null } | null, yelvoSubscriptionData: { __typename: 'YelvoSubscriptionData', planName: string | null, offerLogoUrl: string | null, offerLogoStyle: unknown, showStrikeThroughPrice: boolean | null, planBasePrice: string | null, planFinalPrice: string | null } | null } | null }
      | { __typename: 'DealBookedSuccessBanner', type: string | null, data: { __typename: 'DealBookedSuccessData', backgroundUrl: string | null, logoUrl: string | null, dealPurchaseStatus: string | null, amountPaid: string | null, amountPaidSuccessfully: string | null, titleText: string | null, showBenefitBanner: boolean | null, benefitBannerStyle: unknown, subtext: string | null, cta: { __typename: 'CtaAction', link: string | null } | null } | null }
      | { __typename: 'DealNote', type: string | null, data: { __typename: 'DealNoteData', title: string | null, text: string | null, thingsToRemember: { __typename: 'DealTnc', title: string | null, texts: Array<string | null> | null } | null, tnc: { __typename: 'DealNoteTnc', title: string | null, subtitle: string | null } | null } | null }
      | { __typename: 'DealsInfo', type: string | null, data: { __typename: 'DealInfoData', howToRedemImageId: string | null, header: { __typename: 'HeaderInfo', title: string | null, action: { __typename: 'HeaderCta', text: string | null, type: string | null, link: string | null } | null } | null, bookedDealList: Array<{ __typename: 'BookingDealInfo', shareText: string | null, ctaLink: string | null, bookingStatus: string | null, bookingStatusColor: string | null, bookingStatusEventName: string | null, dealCategory: string | null, ticketCtx: unknown, bookingDetailDeeplink: string | null, subheading: string | null, subheadingColor: string | null, slotType: string | null, userName: string | null, guestCount: string | null, bookingStatusStyle: { __typename: 'BookingStatusStyle', variant: string | null, style: unknown } | null, actionCta: Array<{ __typename: 'CtaInfo', text: string | null, link: string | null, subtext: string | null, metaInfo: { __typename: 'MetaInfo', ctaBgColor: string | null, ctaTextColor: string | null } | null } | null> | null, dateTimeInfo: { __typename: 'DateTimeInfo', date: string | null, day: string | null, timeString: string | null } | null, restaurantInfo: { __typename: 'RestaurantInfo', id: string | null, name: string | null, locality: string | null, city: string | null, phoneNumber: string | null, locationInfo: { __typename: 'Location', lat: string | null, long: string | null } | null } | null, offerLogo: { __typename: 'OfferLogoBooking', logo: string | null, text: string | null, gradientColors: Array<string | null> | null, logoStyle: { __typename: 'LogoStyle', containerStyle: unknown, imageContainer: unknown, imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null } | null, yelvoExclusiveLogo: { __typename: 'YelvoExclusiveLogo', text: string | null, logo: string | null } | null, menuImages: { __typename: 'MenuMedia', title: string | null, description: string | null, mediaCards: Array<{ __typename: 'MediaCards', files: Array<{ __typename: 'MediaFile', type: string | null, description: string | null, url: string | null } | null> | null } | null> | null } | null } | null> | null } | null }
      | { __typename: 'DealsTextBanner', type: string | null, data: { __typename: 'DealsTextBannerData', type: string | null, popUp: { __typename: 'CancelPopUp', header: { __typename: 'DealHeaderStyling', title: string | null, subtitle: string | null } | null, cta: Array<{ __typename: 'CtaAction', link: string | null, text: string | null } | null> | null } | null, textData: { __typename: 'TicketHeaderText', title: string | null, titleColor: string | null } | null, action: { __typename: 'ActionData', text: string | null, metaInfo: { __typename: 'ctaMetaData', ctaTextColor: string | null } | null } | null } | null }
      | { __typename: 'FervolaRestaurantDeal', type: string | null, data: { __typename: 'RestaurantDealData', howToRedeemImageId: string | null, details: { __typename: 'RestaurantDealDetails', bookingStatus: string | null, dealCategory: string | null, validity: string | null, bookingStatusStyle: { __typename: 'BookingStatusStyle', variant: string | null, style: unknown } | null, cta: Array<{ __typename: 'CtaInfo', text: string | null, link: string | null, subtext: string | null, type: string | null } | null> | null, itemDeals: Array<{ __typename: 'CatalogDeal', title: string | null, subtitle: string | null, expiryText: string | null, tags: Array<{ __typename: 'DealTag', text: string | null, logo: string | null, textColor: string | null } | null> | null, inventoryDetails: { __typename: 'InventoryDetails', displayFeeRaw: number | null, strikeThroughFeeRaw: number | null, displayFee: string | null, strikeThroughFee: string | null, discountText: string | null } | null, inclusions: { __typename: 'DealInclusions', title: string | null, description: string | null } | null, tnc: { __typename: 'DealTnc', title: string | null, description: string | null } | null } | null> | null, restaurantInfo: { __typename: 'RestaurantInfo', name: string | null, locality: string | null, city: string | null, phoneNumber: string | null, locationInfo: { __typename: 'Location', lat: string | null, long: string | null } | null } | null } | null } | null }
      | { __typename: 'GridWidget_ImageInfoLayoutCard', type: string | null, data: { __typename: 'ImageInfoLayoutData', showMore: boolean | null, layout: { __typename: 'Layout', rows: number | null, columns: number | null } | null, data: Array<{ __typename: 'Info', id: string | null, imageId: string | null, entityCountDescription: string | null, action: { __typename: 'Action', link: string | null, text: string | null } | null } | null> | null, style: { __typename: 'Style', width: { __typename: 'Width', value: number | null } | null, height: { __typename: 'Height', value: number | null } | null } | null } | null }
      | { __typename: 'GridWidget_VurodInfoLayoutCard' }
      | { __typename: 'TextBannerV2', type: string | null, data: { __typename: 'TextBannerV2Data', text: string | null, icon: string | null, iconPosition: string | null, containerStyle: unknown, parentStyle: { __typename: 'BannerBackground', style: unknown, angle: number | null, gradientType: string | null, gradientColor: Array<string | null> | null } | null, textStyle: { __typename: 'BannerTextStyle', shouldAllowParser: boolean | null, htmlDictionary: unknown, variant: string | null, color: string | null, style: unknown } | null } | null }
      | { __typename: 'TicketHeaderInfo', type: string | null, data: { __typename: 'TicketHeaderData', imageId: string | null, header: { __typename: 'TicketHeaderText', title: string | null, subtitle: string | null, titleColor: string | null, subtitleColor: string | null, subtitleTopPadding: number | null, showSeparator: boolean | null } | null, headerText: { __typename: 'TicketHeaderText', title: string | null, subtitle: string | null, titleColor: string | null, subtitleColor: string | null } | null } | null }
     | null> | null } | null };


export const BookedDealDetailDocument = gql`
    query bookedDealDetail($orderId: String, $dealCategory: String, $subpage: String) {
  bookedDealDetail(
    orderId: $orderId
    dealCategory: $dealCategory
    subpage: $subpage
  ) {
    header {
      shareData {
        isEnabled
        shareClvtData {
          booking_id
          restaurant_id
          guest_count
        }
        shareText
      }
    }
    data {
      ... on GridWidget_ImageInfoLayoutCard {
        type
        data {
          showMore
          layout {
            rows
            columns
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
      ... on DealBookedSuccessBanner {
        type
        data {
          backgroundUrl
          logoUrl
          dealPurchaseStatus
          amountPaid
          amountPaidSuccessfully
          titleText
          showBenefitBanner
          benefitBannerStyle
          subtext
          cta {
            link
          }
        }
      }
      ... on TicketHeaderInfo {
        type
        data {
          header {
            title
            subtitle
            titleColor
            subtitleColor
            subtitleTopPadding
            showSeparator
          }
          imageId
          headerText {
            title
            subtitle
            titleColor
            subtitleColor
          }
        }
      }
      ... on TextBannerV2 {
        type
        data {
          text
          icon
          iconPosition
          parentStyle {
            style
            angle
            gradientType
            gradientColor
          }
          textStyle {
            shouldAllowParser
            htmlDictionary
            variant
            color
            style
          }
          containerStyle
        }
      }
      ... on FervolaRestaurantDeal {
        type
        data {
          howToRedeemImageId
          details {
            bookingStatus
            bookingStatusStyle {
              variant
              style
            }
            dealCategory
            validity
            cta {
              text
              link
              subtext
              type
            }
            itemDeals {
              tags {
                text
                logo
                textColor
              }
              title
              subtitle
              expiryText
              inventoryDetails {
                displayFeeRaw
                strikeThroughFeeRaw
                displayFee
                strikeThroughFee
                discountText
              }
              inclusions {
                title
                description
              }
              tnc {
                title
                description
              }
            }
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
          }
          bookedDealList {
            shareText
            ctaLink
            bookingStatus
            bookingStatusColor
            bookingStatusEventName
            bookingStatusStyle {
              variant
              style
            }
            dealCategory
            ticketCtx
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
            subheading
            subheadingColor
            dateTimeInfo {
              date
              day
              timeString
            }
            slotType
            userName
            guestCount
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
            menuImages {
              title
              description
              mediaCards {
                files {
                  type
                  description
                  url
                }
              }
            }
          }
          howToRedemImageId
        }
      }
      ... on ActionItem {
        type
        data {
          text
          cta {
            link
            text
            type
          }
        }
      }
      ... on DealBillDetails {
        type
        data {
          guestCount
          amount
          couponCode
          couponDiscount
          gst
          payableAmount
          calloutText {
            title
            titleColor
            subtitle
            subtitleColor
          }
          yelvoSubscriptionData {
            planName
            offerLogoUrl
            offerLogoStyle
            showStrikeThroughPrice
            planBasePrice
            planFinalPrice
          }
        }
      }
      ... on BillDetails {
        type
        data {
          header {
            title
          }
          totalAmount
          amountPaidSuccessfully
          billEntries {
            id
            leftElement {
              text
              variant
              isPositive
              isUnderlined
              isClickable
              color
              toolTipText
              toolTipTitle
              subText {
                text
                textColor
              }
            }
            rightElement {
              text
              variant
              isPositive
              isUnderlined
              isClickable
              color
              toolTipText
              toolTipTitle
              strikeThroughAmount
            }
            isBillDivider
            offerName
            ulmarOffer
          }
        }
      }
      ... on DealNote {
        type
        data {
          title
          text
          thingsToRemember {
            title
            texts
          }
          tnc {
            title
            subtitle
          }
        }
      }
      ... on DealsTextBanner {
        type
        data {
          type
          popUp {
            header {
              title
              subtitle
            }
            cta {
              link
              text
            }
          }
          textData {
            title
            titleColor
          }
          action {
            text
            metaInfo {
              ctaTextColor
            }
          }
        }
      }
    }
  }
}
    ` as unknown as DocumentNode<BookedDealDetailQuery, BookedDealDetailQueryVariables>;