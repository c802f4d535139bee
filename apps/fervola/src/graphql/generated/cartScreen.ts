/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type CartScreenQueryVariables = Exact<{
  restaurantId?: string | null | undefined;
  billedAmount?: number | null | undefined;
  restaurantTip?: number | null | undefined;
  subscriptionPlanId?: string | null | undefined;
  couponCode?: string | null | undefined;
  isCouponAPI?: boolean | null | undefined;
  cartType?: string | null | undefined;
  isPayModal?: boolean | null | undefined;
  source?: string | null | undefined;
  dealCategory?: string | null | undefined;
  ticketCtx?: unknown;
}>;


export type CartScreenQuery = { __typename: 'Query', cartScreen: { __typename: 'AddItemToCartScreenResponse', cartWidget: Array<string | null> | null, statusCode: number | null, statusMessage: string | null, timeStamp: string | null, isApplyCouponAnimated: boolean | null, allowWebviewPaymentScreen: boolean | null, couponCodeRegex: string | null, data: { __typename: 'CartResponse', cartId: string | null, isDealOrder: boolean | null, showYelvoLogo: boolean | null, userStatus: string | null, planAdded: boolean | null, dealProperties: { __typename: 'DealProperties', dealCardGradient: Array<string | null> | null, payModalGradient: Array<string | null> | null } | null, yelvoBenefitConditions: { __typename: 'YelvoBenefitConditions', showPlanCard: boolean | null } | null, footer: { __typename: 'CartFooter', coverChargesExhausted: boolean | null, coverChargeRemainingText: string | null, coverChargeRemainingTextColor: string | null, coverChargeRemainingSubtext: string | null, ctaList: Array<{ __typename: 'CtaInfo', text: string | null, link: string | null, type: string | null } | null> | null } | null, headerWidget: { __typename: 'CartHeaderWidget', widgetType: string | null, title: string | null, mastheadBackgroundImage: string | null, popupSavingsBackgroundImage: string | null, savingsImage: string | null, savingsText: string | null, brenzoYelvoPlanText: string | null, helpIconImage: string | null, savingsBenefitsImage: string | null, isTOLQOrder: boolean | null, savingsTextEMColor: string | null, fervolaMastHeadTextWidget: { __typename: 'RedeemChargesInfo', text: string | null, color: string | null } | null, lines: Array<{ __typename: 'LineValue', value: string | null } | null> | null } | null, payBillWidgets: { __typename: 'PayBillWidgets', vendorOffer: { __typename: 'DealOfferHeader', isTOLQOrder: boolean | null, type: string | null, title: string | null, subtitle: string | null, adjoiningSubtext: string | null, adjoiningSubTextColor: string | null, header: { __typename: 'DealHeaderStyling', title: string | null, imageId: string | null, headerStyling: { __typename: 'DealHeaderStylingColor', titleColor: string | null } | null } | null, coupon: { __typename: 'Coupon', description: string | null } | null } | null, extraBenefit: { __typename: 'DealOfferHeader', type: string | null, title: string | null, subtitle: string | null, adjoiningSubtext: string | null, adjoiningSubTextColor: string | null, isAvailable: boolean | null, header: { __typename: 'DealHeaderStyling', title: string | null, imageId: string | null, gradientImageId: string | null, yelvoBenefitArrow: string | null, imageStyle: unknown } | null, coupon: { __typename: 'Coupon', description: string | null } | null } | null } | null, bill: { __typename: 'CartBill', discounts: Array<{ __typename: 'CartBillDiscount', value: string | null, valueRaw: number | null, type: string | null, description: string | null, couponType: string | null, ulmarOffer: boolean | null, allianceIdentifier: string | null, ctx: { __typename: 'CartBillDiscountContext', percentage: number | null, isAggregatedDiscount: boolean | null, offerName: string | null, offerTitle: string | null, offerLogo: string | null, offerId: string | null, couponCode: string | null } | null } | null> | null, fervolaPricingInfo: { __typename: 'CartPricingInfo', totalMiscCharge: string | null, billToPay: string | null, totalDiscountPercentage: string | null, totalDiscount: string | null, totalMiscChargeRaw: number | null, billToPayRaw: number | null, totalDiscountPercentageRaw: number | null, totalDiscountRaw: number | null, billAmountToApplyCoupon: string | null, billAmountToApplyCouponRaw: number | null, totalBillExcludingExtras: string | null } | null, redeemCharges: { __typename: 'RedeemChargesInfo', text: string | null, color: string | null } | null, billEntries: Array<{ __typename: 'BillEntries', id: string | null, isBillDivider: boolean | null, offerLogo: string | null, offerLogoStyle: unknown, offerName: string | null, ulmarOffer: boolean | null, leftElement: { __typename: 'BillLeftElement', text: string | null, variant: string | null, isPositive: boolean | null, isUnderlined: boolean | null, isClickable: boolean | null, color: string | null, toolTipText: string | null, toolTipTitle: string | null } | null, rightElement: { __typename: 'BillRightElement', text: string | null, variant: string | null, isPositive: boolean | null, isUnderlined: boolean | null, isClickable: boolean | null, color: string | null, toolTipText: string | null, toolTipTitle: string | null } | null } | null> | null } | null, savingsText: { __typename: 'SavingsTextInfo', title: string | null, subtitle: string | null, offerAvailText: string | null } | null, coupon: { __typename: 'CouponApplied', coupon: string | null, message: string | null, amount: string | null, title: string | null, subtitle: string | null, subtitleLogo: string | null, subtitleColour: string | null } | null, removePlanComm: { __typename: 'RemovePlanComm', title: string | null, titleEmojiUnicode: string | null, content: { __typename: 'RemovePlanContent', title: string | null, subTitle: string | null } | null } | null, subscription: { __typename: 'CartSubscription', name: string | null, planId: string | null, basePrice: string | null, finalPrice: string | null, savingBenefitsImage: string | null, imageStyle: unknown, savingBenefitsTitle: string | null, isTOLQOrder: boolean | null, headerTitle: string | null, displayCta: string | null, cta: { __typename: 'CtaAction', text: string | null, link: string | null } | null, applicablePlans: Array<{ __typename: 'ApplicablePlan', planId: string | null, name: string | null, basePrice: string | null, finalPrice: string | null, pricePerMonth: string | null } | null> | null } | null, callouts: Array<{ __typename: 'Callout', text: string | null, icon: string | null, textVariant: string | null, textColor: string | null } | null> | null } | null, amountInputData: { __typename: 'AmountInputData', minValue: number | null, maxValue: number | null } | null } | null };


export const CartScreenDocument = gql`
    query cartScreen($restaurantId: String, $billedAmount: Float, $restaurantTip: Int, $subscriptionPlanId: String, $couponCode: String, $isCouponAPI: Boolean, $cartType: String, $isPayModal: Boolean, $source: String, $dealCategory: String, $ticketCtx: JSON) {
  cartScreen(
    restaurantId: $restaurantId
    billedAmount: $billedAmount
    restaurantTip: $restaurantTip
    subscriptionPlanId: $subscriptionPlanId
    couponCode: $couponCode
    isCouponAPI: $isCouponAPI
    cartType: $cartType
    isPayModal: $isPayModal
    source: $source
    dealCategory: $dealCategory
    ticketCtx: $ticketCtx
  ) {
    data {
      cartId
      isDealOrder
      dealProperties {
        dealCardGradient
        payModalGradient
      }
      yelvoBenefitConditions {
        showPlanCard
      }
      footer {
        coverChargesExhausted
        coverChargeRemainingText
        coverChargeRemainingTextColor
        coverChargeRemainingSubtext
        ctaList {
          text
          link
          type
        }
      }
      headerWidget {
        widgetType
        fervolaMastHeadTextWidget {
          text
          color
        }
        title
        mastheadBackgroundImage
        popupSavingsBackgroundImage
        savingsImage
        savingsText
        brenzoYelvoPlanText
        helpIconImage
        savingsBenefitsImage
        lines {
          ... on LineValue {
            value
          }
        }
        isTOLQOrder
        savingsTextEMColor
      }
      payBillWidgets {
        vendorOffer {
          header {
            title
            imageId
            headerStyling {
              titleColor
            }
          }
          isTOLQOrder
          type
          title
          subtitle
          coupon {
            description
          }
          adjoiningSubtext
          adjoiningSubTextColor
        }
        extraBenefit {
          header {
            title
            imageId
            gradientImageId
            yelvoBenefitArrow
            imageStyle
          }
          type
          title
          subtitle
          coupon {
            description
          }
          adjoiningSubtext
          adjoiningSubTextColor
          isAvailable
        }
      }
      bill {
        discounts {
          value
          valueRaw
          type
          description
          ctx {
            percentage
            isAggregatedDiscount
            offerName
            offerTitle
            offerLogo
            offerId
            couponCode
          }
          couponType
          ulmarOffer
          allianceIdentifier
        }
        fervolaPricingInfo {
          totalMiscCharge
          billToPay
          totalDiscountPercentage
          totalDiscount
          totalMiscChargeRaw
          billToPayRaw
          totalDiscountPercentageRaw
          totalDiscountRaw
          billAmountToApplyCoupon
          billAmountToApplyCouponRaw
          totalBillExcludingExtras
        }
        redeemCharges {
          text
          color
        }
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
          }
          isBillDivider
          offerLogo
          offerLogoStyle
          offerName
          ulmarOffer
        }
      }
      showYelvoLogo
      userStatus
      savingsText {
        title
        subtitle
        offerAvailText
      }
      planAdded
      coupon {
        coupon
        message
        amount
        title
        subtitle
        subtitleLogo
        subtitleColour
      }
      removePlanComm {
        title
        titleEmojiUnicode
        content {
          title
          subTitle
        }
      }
      subscription {
        name
        planId
        cta {
          text
          link
        }
        basePrice
        finalPrice
        savingBenefitsImage
        imageStyle
        savingBenefitsTitle
        isTOLQOrder
        headerTitle
        displayCta
        applicablePlans {
          planId
          name
          basePrice
          finalPrice
          pricePerMonth
        }
      }
      callouts {
        text
        icon
        textVariant
        textColor
      }
    }
    cartWidget
    statusCode
    statusMessage
    timeStamp
    isApplyCouponAnimated
    allowWebviewPaymentScreen
    amountInputData {
      minValue
      maxValue
    }
    couponCodeRegex
  }
}
    ` as unknown as DocumentNode<CartScreenQuery, CartScreenQueryVariables>;