/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type RedeemDealQueryVariables = Exact<{
  orderId?: string | null | undefined;
  cartType?: string | null | undefined;
}>;


export type RedeemDealQuery = { __typename: 'Query', redeemDeal: { __typename: 'OrderActionResponse', data: unknown, statusCode: number | null, statusMessage: string | null, statusHeading: string | null, errorCodes: Array<number | null> | null } | null };


export const RedeemDealDocument = gql`
    query redeemDeal($orderId: String, $cartType: String) {
  redeemDeal(orderId: $orderId, cartType: $cartType) {
    data
    statusCode
    statusMessage
    statusHeading
    errorCodes
  }
}
    ` as unknown as DocumentNode<RedeemDealQuery, RedeemDealQueryVariables>;