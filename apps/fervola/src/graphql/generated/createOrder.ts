/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type CreateOrderQueryVariables = Exact<{
  source?: string | null | undefined;
  cartType?: string | null | undefined;
}>;


export type CreateOrderQuery = { __typename: 'Query', createOrder: { __typename: 'OrderActionResponse', data: unknown, statusCode: number | null, statusMessage: string | null, statusHeading: string | null, errorCodes: Array<number | null> | null } | null };


export const CreateOrderDocument = gql`
    query createOrder($source: String, $cartType: String) {
  createOrder(source: $source, cartType: $cartType) {
    data
    statusCode
    statusMessage
    statusHeading
    errorCodes
  }
}
    ` as unknown as DocumentNode<CreateOrderQuery, CreateOrderQueryVariables>;