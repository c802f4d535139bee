/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type OnboardingInfoQueryVariables = Exact<{ [key: string]: never; }>;


export type OnboardingInfoQuery = { __typename: 'Query', onboardingInfo: { __typename: 'OnboardingInfoResponse', data: Array<
      | { __typename: 'ActionWidget', type: string | null, data: { __typename: 'Cta', text: string | null, cta: { __typename: 'CtaAction', link: string | null, type: string | null } | null } | null }
      | { __typename: 'Media', type: string | null, data: { __typename: 'MediaFile', type: string | null, id: string | null } | null }
     | null> | null } | null };


export const OnboardingInfoDocument = gql`
    query onboardingInfo {
  onboardingInfo {
    data {
      ... on Media {
        type
        data {
          type
          id
        }
      }
      ... on ActionWidget {
        type
        data {
          text
          cta {
            link
            type
          }
        }
      }
    }
  }
}
    ` as unknown as DocumentNode<OnboardingInfoQuery, OnboardingInfoQueryVariables>;