/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type GalleryBaseQueryVariables = Exact<{
  restaurantId?: string | null | undefined;
}>;


export type GalleryBaseQuery = { __typename: 'Query', galleryBase: { __typename: 'GalleryBaseResponse', data: Array<
      | { __typename: 'GalleryMedia', type: string | null, description: string | null, restaurantName: string | null, mediaCards: Array<{ __typename: 'MediaCards', title: string | null, files: Array<{ __typename: 'MediaFile', type: string | null, name: string | null, url: string | null, placeholder: { __typename: 'MediaPlaceHolder', type: string | null, url: string | null } | null } | null> | null } | null> | null }
      | { __typename: 'MenuMedia', type: string | null, title: string | null, description: string | null, mediaCards: Array<{ __typename: 'MediaCards', title: string | null, files: Array<{ __typename: 'MediaFile', description: string | null, type: string | null, name: string | null, url: string | null, placeholder: { __typename: 'MediaPlaceHolder', type: string | null, url: string | null } | null } | null> | null } | null> | null }
     | null> | null } | null };


export const GalleryBaseDocument = gql`
    query galleryBase($restaurantId: String) {
  galleryBase(restaurantId: $restaurantId) {
    data {
      ... on GalleryMedia {
        type
        description
        restaurantName
        mediaCards {
          title
          files {
            type
            name
            url
            placeholder {
              type
              url
            }
          }
        }
      }
      ... on MenuMedia {
        type
        title
        description
        mediaCards {
          title
          files {
            description
            type
            name
            url
            placeholder {
              type
              url
            }
          }
        }
      }
    }
  }
}
    ` as unknown as DocumentNode<GalleryBaseQuery, GalleryBaseQueryVariables>;