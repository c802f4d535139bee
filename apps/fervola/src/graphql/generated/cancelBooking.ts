/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type CancelBookingQueryVariables = Exact<{
  orderId?: string | null | undefined;
}>;


export type CancelBookingQuery = { __typename: 'Query', cancelBooking: { __typename: 'CancelBookingResponse', statusCode: number | null, statusMessage: string | null, data: unknown } | null };


export const CancelBookingDocument = gql`
    query cancelBooking($orderId: String) {
  cancelBooking(orderId: $orderId) {
    statusCode
    statusMessage
    data
  }
}
    ` as unknown as DocumentNode<CancelBookingQuery, CancelBookingQueryVariables>;