/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type MarkUnmarkFavoriteQueryVariables = Exact<{
  favorite?: boolean | null | undefined;
  entityId?: string | null | undefined;
  entityType?: number | null | undefined;
}>;


export type MarkUnmarkFavoriteQuery = { __typename: 'Query', markUnmarkFavorite: { __typename: 'MarkFavoriteResponse', success: boolean | null, message: string | null, link: string | null } | null };


export const MarkUnmarkFavoriteDocument = gql`
    query markUnmarkFavorite($favorite: Boolean, $entityId: String, $entityType: Int) {
  markUnmarkFavorite(
    favorite: $favorite
    entityId: $entityId
    entityType: $entityType
  ) {
    success
    message
    link
  }
}
    ` as unknown as DocumentNode<MarkUnmarkFavoriteQuery, MarkUnmarkFavoriteQueryVariables>;