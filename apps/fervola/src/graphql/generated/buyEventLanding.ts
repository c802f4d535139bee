/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type BuyEventLandingQueryVariables = Exact<{
  restaurant_id?: string | null | undefined;
  event_id?: string | null | undefined;
}>;


export type BuyEventLandingQuery = { __typename: 'Query', buyEventLanding: { __typename: 'BuyEventLandingResponse', data: Array<
      | { __typename: 'EventMedia', type: string | null, data: { __typename: 'MediaFile', id: string | null, name: string | null, url: string | null } | null }
      | { __typename: 'TicketListingEvents', type: string | null, data: { __typename: 'EventTicketsData', tickets: Array<{ __typename: 'CatalogDeal', offerId: string | null, type: string | null, title: string | null, inventoryDetails: { __typename: 'InventoryDetails', displayFee: string | null, strikeThroughFee: string | null, min: number | null, max: number | null, isSoldOut: boolean | null, soldOutText: string | null, soldOutTextColor: string | null } | null, tnc: { __typename: 'DealTnc', title: string | null, texts: Array<string | null> | null } | null, cta: { __typename: 'CtaInfo', link: string | null, text: string | null, metaInfo: { __typename: 'MetaInfo', ctaBgColor: string | null, ctaTextColor: string | null } | null } | null } | null> | null } | null }
     | null> | null, pageHeader: { __typename: 'PageHeader', type: string | null, title: string | null, subtitle: string | null, description: string | null } | null, payCta: { __typename: 'Action', text: string | null, cta: { __typename: 'CtaAction', link: string | null } | null } | null } | null };


export const BuyEventLandingDocument = gql`
    query buyEventLanding($restaurant_id: String, $event_id: String) {
  buyEventLanding(restaurant_id: $restaurant_id, event_id: $event_id) {
    data {
      ... on EventMedia {
        type
        data {
          id
          name
          url
        }
      }
      ... on TicketListingEvents {
        type
        data {
          tickets {
            offerId
            type
            title
            inventoryDetails {
              displayFee
              strikeThroughFee
              min
              max
              isSoldOut
              soldOutText
              soldOutTextColor
            }
            tnc {
              title
              texts
            }
            cta {
              link
              text
              metaInfo {
                ctaBgColor
                ctaTextColor
              }
            }
          }
        }
      }
    }
    pageHeader {
      type
      title
      subtitle
      description
    }
    payCta {
      text
      cta {
        link
      }
    }
  }
}
    ` as unknown as DocumentNode<BuyEventLandingQuery, BuyEventLandingQueryVariables>;