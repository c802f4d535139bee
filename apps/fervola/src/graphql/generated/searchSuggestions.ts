/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type SearchSuggestionsQueryVariables = Exact<{
  str?: string | null | undefined;
  source?: string | null | undefined;
  trackingId?: string | null | undefined;
}>;


export type SearchSuggestionsQuery = { __typename: 'Query', searchSuggestions: { __typename: 'SearchSuggestionsResponse', type: string | null, requestId: string | null, data: Array<{ __typename: 'SearchSuggestionsInnerCard', type: string | null, id: string | null, name: string | null, imageId: string | null, location: string | null, rating: string | null, additionalInfo: string | null, distance: string | null, dealCategory: string | null, yelvoExclusiveStr: string | null, loyaltyInfo: string | null, offerInfo: string | null, offerInfoV2: string | null, logoV2: { __typename: 'OfferLogo', logo: string | null } | null, offerPresentation: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null, logo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoStyle: { __typename: 'LogoStyle', imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null } | null } | null } | null } | null, cta: { __typename: 'CtaAction', link: string | null, type: string | null } | null } | null> | null } | null };


export const SearchSuggestionsDocument = gql`
    query searchSuggestions($str: String, $source: String, $trackingId: String) {
  searchSuggestions(str: $str, source: $source, trackingId: $trackingId) {
    type
    data {
      type
      id
      name
      imageId
      location
      rating
      additionalInfo
      distance
      dealCategory
      yelvoExclusiveStr
      loyaltyInfo
      offerInfo
      offerInfoV2
      logoV2 {
        logo
      }
      offerPresentation {
        textColour
        bgColour
        gradientStyle {
          colours
          gradientAngle
        }
      }
      logo {
        text
        logo
        logoStyle {
          imageStyle {
            width {
              value
              type
            }
            height {
              value
              type
            }
          }
        }
      }
      cta {
        link
        type
      }
    }
    requestId
  }
}
    ` as unknown as DocumentNode<SearchSuggestionsQuery, SearchSuggestionsQueryVariables>;