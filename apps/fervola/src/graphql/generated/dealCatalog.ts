/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type DealCatalogQueryVariables = Exact<{
  restaurantId?: string | null | undefined;
}>;


export type DealCatalogQuery = { __typename: 'Query', dealCatalog: { __typename: 'DealCatalogResponse', data: Array<
      | { __typename: 'ActionWidget', type: string | null, data: { __typename: 'Cta', text: string | null, title: string | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null, type: string | null } | null } | null }
      | { __typename: 'CatalogListing', type: string | null, data: { __typename: 'CatalogListingData', sectionListing: Array<{ __typename: 'CatalogSection', title: string | null, data: Array<{ __typename: 'CatalogDeal', type: string | null, title: string | null, subtitle: string | null, isUlmar: boolean | null, offerId: string | null, expiryText: string | null, dealValidation: string | null, expiryTextColor: string | null, description: string | null, tnc: { __typename: 'DealTnc', texts: Array<string | null> | null, title: string | null, description: string | null } | null, inventoryDetails: { __typename: 'InventoryDetails', title: string | null, titleColor: string | null, displayFee: string | null, displayFeeRaw: number | null, strikeThroughFeeRaw: number | null, strikeThroughFee: string | null, isSoldOut: boolean | null, soldOutText: string | null, soldOutTextColor: string | null, min: number | null, max: number | null, discountText: string | null } | null, cta: { __typename: 'CtaInfo', text: string | null, link: string | null, subtext: string | null, type: string | null, metaInfo: { __typename: 'MetaInfo', ctaBgColor: string | null, ctaTextColor: string | null } | null } | null, tags: Array<{ __typename: 'DealTag', category: string | null, text: string | null, logo: string | null, textColor: string | null } | null> | null, inclusions: { __typename: 'DealInclusions', title: string | null, description: string | null } | null, availability: { __typename: 'DealAvailability', Days: string | null, Timings: string | null, ValidFor: string | null } | null } | null> | null } | null> | null } | null }
      | { __typename: 'PaymentOffersInfo', type: string | null, data: { __typename: 'PaymentOffersData', title: string | null, description: string | null, offers: Array<{ __typename: 'PaymentOffer', title: string | null, subtitle: string | null, description: string | null, tnc: { __typename: 'DealTnc', texts: Array<string | null> | null, title: string | null } | null, offerDetails: { __typename: 'PaymentOfferDetails', title: string | null, subtitle: string | null, textColor: string | null, titleStyling: { __typename: 'DealHeaderStylingColor', titleColor: string | null } | null } | null, coupon: { __typename: 'Coupon', logo: string | null } | null } | null> | null } | null }
      | { __typename: 'RestaurantShortInfo', type: string | null, data: { __typename: 'RestaurantShortInfoData', name: string | null, cuisines: Array<string | null> | null, locality: string | null, serviceability: { __typename: 'Serviceability', statusMessage: string | null, status: string | null } | null, infoList: Array<{ __typename: 'RestaurantFact', title: string | null, subtitle: string | null } | null> | null, rdpRedirect: { __typename: 'Action', text: string | null, cta: { __typename: 'CtaAction', link: string | null } | null } | null } | null }
     | null> | null } | null };


export const DealCatalogDocument = gql`
    query dealCatalog($restaurantId: String) {
  dealCatalog(restaurantId: $restaurantId) {
    data {
      ... on RestaurantShortInfo {
        type
        data {
          name
          cuisines
          locality
          serviceability {
            statusMessage
            status
          }
          infoList {
            title
            subtitle
          }
          rdpRedirect {
            text
            cta {
              link
            }
          }
        }
      }
      ... on CatalogListing {
        type
        data {
          sectionListing {
            title
            data {
              type
              title
              subtitle
              tnc {
                texts
                title
                description
              }
              inventoryDetails {
                title
                titleColor
                displayFee
                displayFeeRaw
                strikeThroughFeeRaw
                strikeThroughFee
                isSoldOut
                soldOutText
                soldOutTextColor
                min
                max
                discountText
              }
              cta {
                text
                link
                subtext
                metaInfo {
                  ctaBgColor
                  ctaTextColor
                }
                type
              }
              isUlmar
              offerId
              tags {
                category
                text
                logo
                textColor
              }
              expiryText
              dealValidation
              expiryTextColor
              description
              inclusions {
                title
                description
              }
              availability {
                Days
                Timings
                ValidFor
              }
            }
          }
        }
      }
      ... on ActionWidget {
        type
        data {
          text
          title
          cta {
            link
            text
            type
          }
        }
      }
      ... on PaymentOffersInfo {
        type
        data {
          title
          description
          offers {
            title
            subtitle
            description
            tnc {
              texts
              title
            }
            offerDetails {
              title
              titleStyling {
                titleColor
              }
              subtitle
              textColor
            }
            coupon {
              logo
            }
          }
        }
      }
    }
  }
}
    ` as unknown as DocumentNode<DealCatalogQuery, DealCatalogQueryVariables>;