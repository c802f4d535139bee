/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type DealCartScreenQueryVariables = Exact<{
  restaurantId?: string | null | undefined;
  billedAmount?: number | null | undefined;
  couponCode?: string | null | undefined;
  isCouponAPI?: boolean | null | undefined;
  tolqSlot?: unknown;
  source?: string | null | undefined;
  dealCategory?: string | null | undefined;
  selectedItems?: unknown;
  cartType?: string | null | undefined;
}>;


export type DealCartScreenQuery = { __typename: 'Query', dealCartScreen: { __typename: 'DealCartScreenResponse', statusCode: number | null, statusMessage: string | null, statusHeading: string | null, errorCodes: Array<number | null> | null, timeStamp: string | null, isDealCartReviewHeader: boolean | null, proceedNoteText: string | null, proceedBtnText: string | null, isApplyCouponAnimated: boolean | null, skipPayment: boolean | null, couponCodeRegex: string | null, showEntryConfetti: boolean | null, allowWebviewPaymentScreen: boolean | null, paymentData: { __typename: 'DealPaymentData', payableAmount: number | null, paybleAmountTitle: string | null, cartId: string | null, coupon: { __typename: 'CouponApplied', coupon: string | null, message: string | null, amount: string | null, title: string | null, subtitle: string | null } | null } | null, cartWidget: Array<
      | { __typename: 'BillDetailWidget', type: string | null, data: { __typename: 'BillDetail', ticketType: string | null, guestCount: number | null, billEntries: Array<{ __typename: 'BillEntries', id: string | null, isBillDivider: boolean | null, offerName: string | null, ulmarOffer: boolean | null, offerLogo: string | null, offerLogoStyle: unknown, leftElement: { __typename: 'BillLeftElement', text: string | null, variant: string | null, isPositive: boolean | null, isUnderlined: boolean | null, isClickable: boolean | null, color: string | null, toolTipText: string | null, toolTipTitle: string | null, subText: { __typename: 'Callout', text: string | null, textColor: string | null } | null } | null, rightElement: { __typename: 'BillRightElement', text: string | null, variant: string | null, isPositive: boolean | null, isUnderlined: boolean | null, isClickable: boolean | null, color: string | null, toolTipText: string | null, toolTipTitle: string | null, strikeThroughAmount: string | null } | null } | null> | null, discounts: Array<{ __typename: 'CartBillDiscount', value: string | null, valueRaw: number | null, type: string | null, description: string | null, couponType: string | null, ulmarOffer: boolean | null, allianceIdentifier: string | null, ctx: { __typename: 'CartBillDiscountContext', percentage: number | null, isAggregatedDiscount: boolean | null, offerName: string | null, offerId: string | null, couponCode: string | null } | null } | null> | null, fervolaPricingInfo: { __typename: 'CartPricingInfo', billToPay: string | null, totalDiscount: string | null, totalDiscountRaw: number | null, billAmountToApplyCoupon: string | null, billAmountToApplyCouponRaw: number | null, totalGSTInt: number | null } | null } | null }
      | { __typename: 'DealNote', type: string | null, data: { __typename: 'DealNoteData', thingsToRemember: { __typename: 'DealTnc', title: string | null, texts: Array<string | null> | null } | null, tnc: { __typename: 'DealNoteTnc', title: string | null, subtitle: string | null } | null } | null }
      | { __typename: 'DealsInfo', type: string | null, data: { __typename: 'DealInfoData', bookedDealList: Array<{ __typename: 'BookingDealInfo', bookingStatus: string | null, slotType: string | null, guestCount: string | null, bookingDetailDeeplink: string | null, ticketCtx: unknown, dealCategory: string | null, dateTimeInfo: { __typename: 'DateTimeInfo', date: string | null, day: string | null, timeString: string | null } | null, restaurantInfo: { __typename: 'RestaurantInfo', name: string | null, locality: string | null, city: string | null, phoneNumber: string | null, locationInfo: { __typename: 'Location', lat: string | null, long: string | null } | null } | null, offerLogo: { __typename: 'OfferLogoBooking', logo: string | null, text: string | null, gradientColors: Array<string | null> | null, logoStyle: { __typename: 'LogoStyle', containerStyle: unknown, imageContainer: unknown, imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null } | null, yelvoExclusiveLogo: { __typename: 'YelvoExclusiveLogo', text: string | null, logo: string | null } | null } | null> | null } | null }
      | { __typename: 'DiscountWidget', type: string | null, data: { __typename: 'BillDetail', fervolaPricingInfo: { __typename: 'CartPricingInfo', billToPay: string | null, totalDiscount: string | null, totalDiscountRaw: number | null, billAmountToApplyCoupon: string | null, billAmountToApplyCouponRaw: number | null, totalGST: number | null } | null, coupon: { __typename: 'CouponApplied', coupon: string | null, message: string | null, amount: string | null, title: string | null, subtitle: string | null, subtitleLogo: string | null, subtitleColour: string | null } | null, discounts: Array<{ __typename: 'CartBillDiscount', value: string | null, valueRaw: number | null, type: string | null, description: string | null, couponType: string | null, ulmarOffer: boolean | null, allianceIdentifier: string | null, ctx: { __typename: 'CartBillDiscountContext', percentage: number | null, isAggregatedDiscount: boolean | null, offerName: string | null, offerId: string | null, couponCode: string | null } | null } | null> | null } | null }
      | { __typename: 'FervolaRestaurantDeal', type: string | null, data: { __typename: 'RestaurantDealData', howToRedeemImageId: string | null, expiryIcon: string | null, expiryText: string | null, dealRedeemText: string | null, details: { __typename: 'RestaurantDealDetails', bookingStatus: string | null, dealCategory: string | null, validity: string | null, bookingStatusStyle: { __typename: 'BookingStatusStyle', variant: string | null, style: unknown } | null, cta: Array<{ __typename: 'CtaInfo', text: string | null, link: string | null, subtext: string | null, type: string | null } | null> | null, itemDeals: Array<{ __typename: 'CatalogDeal', title: string | null, subtitle: string | null, expiryText: string | null, expiryTextColor: string | null, tags: Array<{ __typename: 'DealTag', text: string | null, logo: string | null, textColor: string | null } | null> | null, inventoryDetails: { __typename: 'InventoryDetails', displayFeeRaw: number | null, strikeThroughFeeRaw: number | null, displayFee: string | null, strikeThroughFee: string | null, discountText: string | null } | null, inclusions: { __typename: 'DealInclusions', title: string | null, description: string | null } | null, tnc: { __typename: 'DealTnc', title: string | null, description: string | null } | null } | null> | null, restaurantInfo: { __typename: 'RestaurantInfo', name: string | null, locality: string | null, city: string | null, phoneNumber: string | null, locationInfo: { __typename: 'Location', lat: string | null, long: string | null } | null } | null } | null } | null }
      | { __typename: 'TextBannerV2', type: string | null, data: { __typename: 'TextBannerV2Data', text: string | null, icon: string | null, iconPosition: string | null, containerStyle: unknown, parentStyle: { __typename: 'BannerBackground', style: unknown, angle: number | null, gradientType: string | null, gradientColor: Array<string | null> | null } | null, textStyle: { __typename: 'BannerTextStyle', shouldAllowParser: boolean | null, htmlDictionary: unknown, variant: string | null, color: string | null, style: unknown } | null } | null }
      | { __typename: 'YelvoPlanAddedWidget', type: string | null, data: { __typename: 'YelvoPlanAddedData', basePrice: string | null, finalPrice: string | null, showStrikeThroughPrice: boolean | null, backgroundImage: string | null, yelvoArrowImage: string | null, title: { __typename: 'StyledText', text: string | null, variant: string | null, color: string | null } | null, subtitle: { __typename: 'StyledText', text: string | null, variant: string | null, color: string | null } | null, tag: { __typename: 'StyledText', text: string | null, color: string | null } | null, cta: { __typename: 'CtaAction', text: string | null, link: string | null } | null, savingBenefitsImage: { __typename: 'YelvoBenefitsImage', src: string | null, imageStyle: unknown } | null } | null }
     | null> | null } | null };


export const DealCartScreenDocument = gql`
    query dealCartScreen($restaurantId: String, $billedAmount: Float, $couponCode: String, $isCouponAPI: Boolean, $tolqSlot: JSON, $source: String, $dealCategory: String, $selectedItems: JSON, $cartType: String) {
  dealCartScreen(
    restaurantId: $restaurantId
    billedAmount: $billedAmount
    couponCode: $couponCode
    isCouponAPI: $isCouponAPI
    tolqSlot: $tolqSlot
    source: $source
    dealCategory: $dealCategory
    selectedItems: $selectedItems
    cartType: $cartType
  ) {
    paymentData {
      coupon {
        coupon
        message
        amount
        title
        subtitle
      }
      payableAmount
      paybleAmountTitle
      cartId
    }
    cartWidget {
      ... on DealNote {
        type
        data {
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
      ... on BillDetailWidget {
        type
        data {
          ticketType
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
            offerLogo
            offerLogoStyle
          }
          guestCount
          discounts {
            value
            valueRaw
            type
            description
            ctx {
              percentage
              isAggregatedDiscount
              offerName
              offerId
              couponCode
            }
            couponType
            ulmarOffer
            allianceIdentifier
          }
          fervolaPricingInfo {
            billToPay
            totalDiscount
            totalDiscountRaw
            billAmountToApplyCoupon
            billAmountToApplyCouponRaw
            totalGSTInt
          }
        }
      }
      ... on DealsInfo {
        type
        data {
          bookedDealList {
            bookingStatus
            dateTimeInfo {
              date
              day
              timeString
            }
            slotType
            guestCount
            bookingDetailDeeplink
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
            ticketCtx
            yelvoExclusiveLogo {
              text
              logo
            }
            dealCategory
          }
        }
      }
      ... on DiscountWidget {
        type
        data {
          fervolaPricingInfo {
            billToPay
            totalDiscount
            totalDiscountRaw
            billAmountToApplyCoupon
            billAmountToApplyCouponRaw
            totalGST
          }
          coupon {
            coupon
            message
            amount
            title
            subtitle
            subtitleLogo
            subtitleColour
          }
          discounts {
            value
            valueRaw
            type
            description
            ctx {
              percentage
              isAggregatedDiscount
              offerName
              offerId
              couponCode
            }
            couponType
            ulmarOffer
            allianceIdentifier
          }
        }
      }
      ... on FervolaRestaurantDeal {
        type
        data {
          howToRedeemImageId
          expiryIcon
          expiryText
          dealRedeemText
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
              expiryTextColor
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
      ... on YelvoPlanAddedWidget {
        type
        data {
          title {
            text
            variant
            color
          }
          subtitle {
            text
            variant
            color
          }
          tag {
            text
            color
          }
          cta {
            text
            link
          }
          basePrice
          finalPrice
          showStrikeThroughPrice
          backgroundImage
          yelvoArrowImage
          savingBenefitsImage {
            src
            imageStyle
          }
        }
      }
    }
    statusCode
    statusMessage
    statusHeading
    errorCodes
    timeStamp
    isDealCartReviewHeader
    proceedNoteText
    proceedBtnText
    isApplyCouponAnimated
    skipPayment
    couponCodeRegex
    showEntryConfetti
    allowWebviewPaymentScreen
  }
}
    ` as unknown as DocumentNode<DealCartScreenQuery, DealCartScreenQueryVariables>;