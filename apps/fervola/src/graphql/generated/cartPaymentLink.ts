/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type CartPaymentLinkQueryVariables = Exact<{
  cartAmount: number;
  cartAmountWithoutDiscount: number;
  storeId: string;
  couponCode: string;
  cartType?: string | null | undefined;
}>;


export type CartPaymentLinkQuery = { __typename: 'Query', cartPaymentLink: { __typename: 'CartPaymentLinkResponse', data: string | null, statusCode: number | null, statusMessage: string | null, statusHeading: string | null, errorCodes: Array<number | null> | null } | null };


export const CartPaymentLinkDocument = gql`
    query cartPaymentLink($cartAmount: Int!, $cartAmountWithoutDiscount: Int!, $storeId: String!, $couponCode: String!, $cartType: String) {
  cartPaymentLink(
    cartAmount: $cartAmount
    cartAmountWithoutDiscount: $cartAmountWithoutDiscount
    storeId: $storeId
    couponCode: $couponCode
    cartType: $cartType
  ) {
    data
    statusCode
    statusMessage
    statusHeading
    errorCodes
  }
}
    ` as unknown as DocumentNode<CartPaymentLinkQuery, CartPaymentLinkQueryVariables>;