/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type PaymentSuccessQueryVariables = Exact<{
  orderId?: string | null | undefined;
}>;


export type PaymentSuccessQuery = { __typename: 'Query', paymentSuccess: { __typename: 'PaymentSuccessResponse', successWidget: Array<string | null> | null, data: { __typename: 'PaymentSuccessData', orderId: string | null, orderType: string | null, paymentDetails: { __typename: 'paymentDetailsType', paymentMethodDisplayName: string | null, payment_status: string | null } | null, cartInfo: { __typename: 'cartInfo', isDealOrder: boolean | null, showGradientBenefitCard: boolean | null, paidAmount: string | null, totalBill: string | null, tip: string | null, totalSavings: string | null, totalSavingsRaw: number | null, totalSavingsAnim: string | null, userStatus: boolean | null, yelvoLogoStyle: unknown, userFirstOrder: boolean | null, successHeader: { __typename: 'SuccessHeader', headerImage: { __typename: 'SuccessHeaderImage', link: string | null, styles: unknown } | null } | null, subscription: { __typename: 'SubscriptionInfo', planId: string | null, planName: string | null, basePrice: string | null, finalPrice: string | null } | null, discounts: Array<{ __typename: 'DiscountsInfo', type: string | null, couponType: string | null, value: string | null, description: string | null, ulmarOffer: boolean | null, allianceIdentifier: string | null, ctx: { __typename: 'CartBillDiscountContext', isAggregatedDiscount: boolean | null, couponCode: string | null, percentage: number | null, offerName: string | null } | null } | null> | null, billEntries: Array<{ __typename: 'BillEntries', id: string | null, isBillDivider: boolean | null, offerLogo: string | null, offerLogoStyle: unknown, offerName: string | null, ulmarOffer: boolean | null, leftElement: { __typename: 'BillLeftElement', text: string | null, variant: string | null, isPositive: boolean | null, isUnderlined: boolean | null, isClickable: boolean | null, color: string | null, toolTipText: string | null, toolTipTitle: string | null } | null, rightElement: { __typename: 'BillRightElement', text: string | null, variant: string | null, isPositive: boolean | null, isUnderlined: boolean | null, isClickable: boolean | null, color: string | null, toolTipText: string | null, toolTipTitle: string | null } | null } | null> | null, cashback: { __typename: 'DiscountsInfo', couponCode: string | null, value: string | null, description: string | null } | null, savingsText: { __typename: 'SavingsTextInfo', title: string | null, subtitle: string | null, animationScreenTitle: string | null, afterLogoText1: string | null } | null, images: { __typename: 'ImageInfo', paid_image: string | null, tick_image: string | null, background_image: string | null, TOLQ_image: string | null, TOLQ_black_image: string | null, TOLQ_gradient: string | null, deal_image: string | null, deal_black_image: string | null, deal_gradient: string | null, yelvo_logo: string | null } | null, successAnimationData: { __typename: 'SuccessAnimationData', totalAmount: string | null, amountPaidSuccessfully: string | null, title: string | null, bottomText1: string | null, bottomText2: string | null, bottomText3: string | null, showCongratsConfetti: boolean | null, logoStyle: unknown } | null } | null, restaurantInfo: { __typename: 'restaurantInfoV2', restaurant_id: number | null, restaurant_name: string | null, restaurant_address: string | null, restaurant_city: string | null } | null } | null } | null };


export const PaymentSuccessDocument = gql`
    query paymentSuccess($orderId: String) {
  paymentSuccess(orderId: $orderId) {
    successWidget
    data {
      orderId
      orderType
      paymentDetails {
        paymentMethodDisplayName
        payment_status
      }
      cartInfo {
        isDealOrder
        successHeader {
          headerImage {
            link
            styles
          }
        }
        showGradientBenefitCard
        paidAmount
        totalBill
        tip
        totalSavings
        totalSavingsRaw
        totalSavingsAnim
        subscription {
          planId
          planName
          basePrice
          finalPrice
        }
        discounts {
          type
          couponType
          value
          description
          ulmarOffer
          ctx {
            isAggregatedDiscount
            couponCode
            percentage
            offerName
          }
          allianceIdentifier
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
        cashback {
          couponCode
          value
          description
        }
        savingsText {
          title
          subtitle
          animationScreenTitle
          afterLogoText1
        }
        images {
          paid_image
          tick_image
          background_image
          TOLQ_image
          TOLQ_black_image
          TOLQ_gradient
          deal_image
          deal_black_image
          deal_gradient
          yelvo_logo
        }
        userStatus
        yelvoLogoStyle
        userFirstOrder
        successAnimationData {
          totalAmount
          amountPaidSuccessfully
          title
          bottomText1
          bottomText2
          bottomText3
          showCongratsConfetti
          logoStyle
        }
      }
      restaurantInfo {
        restaurant_id
        restaurant_name
        restaurant_address
        restaurant_city
      }
    }
  }
}
    ` as unknown as DocumentNode<PaymentSuccessQuery, PaymentSuccessQueryVariables>;