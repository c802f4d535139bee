/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type PreSearchLandingQueryVariables = Exact<{
  latitude?: number | null | undefined;
  longitude?: number | null | undefined;
}>;


export type PreSearchLandingQuery = { __typename: 'Query', preSearchLanding: { __typename: 'PreSearchLandingResponse', data: Array<
      | { __typename: 'GridWidget_ImageInfoLayoutCard', type: string | null, data: { __typename: 'ImageInfoLayoutData', showMore: boolean | null, layout: { __typename: 'Layout', rows: number | null, columns: number | null } | null, layoutStyle: { __typename: 'LayoutStyle', imageContainerStyle: { __typename: 'MarginStyle', marginTop: number | null, marginBottom: number | null, marginLeft: number | null, marginRight: number | null } | null, imageStyle: { __typename: 'MarginStyle', marginTop: number | null, marginBottom: number | null, marginLeft: number | null, marginRight: number | null } | null } | null, header: { __typename: 'RestaurantHeader', title: string | null, imageId: string | null } | null, data: Array<{ __typename: 'Info', id: string | null, imageId: string | null, entityCountDescription: string | null, action: { __typename: 'Action', link: string | null, text: string | null } | null } | null> | null, style: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null } | null } | null } | null }
      | { __typename: 'GridWidget_NearByMervanYelvoRestaurants', type: string | null, data: { __typename: 'NearByMervanYelvoRestaurantsData', showMore: boolean | null, header: { __typename: 'RestaurantHeader', title: string | null } | null, restaurants: Array<{ __typename: 'NearbyRestaurantsInfo', id: string | null, name: string | null, locality: string | null, cuisines: Array<string | null> | null, costForTwo: string | null, isFavourite: boolean | null, rating: { __typename: 'RestaurantRating', value: string | null, countDescription: string | null } | null, locationInfo: { __typename: 'PayBillLocationInfo', distanceString: string | null } | null, mediaFiles: Array<{ __typename: 'MediaFile', type: string | null, id: string | null, url: string | null, placeholder: { __typename: 'MediaPlaceHolder', type: string | null, url: string | null } | null } | null> | null, cta: { __typename: 'Action', link: string | null, text: string | null, type: string | null } | null, offerInfoV2: { __typename: 'OfferInfoV2', yelvoExclusive: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null, vendorOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null } | null, extraOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null } | null, customerOffer: { __typename: 'offerData', header: string | null, additionalOffer: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, otherOfferLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null } | null } | null } | null> | null } | null }
     | null> | null } | null };


export const PreSearchLandingDocument = gql`
    query preSearchLanding($latitude: Float, $longitude: Float) {
  preSearchLanding(latitude: $latitude, longitude: $longitude) {
    data {
      ... on GridWidget_NearByMervanYelvoRestaurants {
        type
        data {
          header {
            title
          }
          showMore
          restaurants {
            id
            name
            locality
            rating {
              value
              countDescription
            }
            locationInfo {
              distanceString
            }
            cuisines
            costForTwo
            mediaFiles {
              type
              id
              placeholder {
                type
                url
              }
              url
            }
            cta {
              link
              text
              type
            }
            isFavourite
            offerInfoV2 {
              yelvoExclusive {
                text
                logo
              }
              vendorOffer {
                header
                offerLogo {
                  text
                  logo
                  logoUrl
                  yelvoLogoStyle {
                    imageStyle
                    customStyles
                  }
                }
              }
              extraOffer {
                header
                offerLogo {
                  text
                  logo
                  logoUrl
                  yelvoLogoStyle {
                    imageStyle
                    customStyles
                  }
                }
              }
              customerOffer {
                header
                additionalOffer
                offerLogo {
                  text
                  logo
                  logoUrl
                  yelvoLogoStyle {
                    imageStyle
                    customStyles
                  }
                }
                otherOfferLogo {
                  text
                  logo
                }
              }
            }
          }
        }
      }
      ... on GridWidget_ImageInfoLayoutCard {
        type
        data {
          showMore
          layout {
            rows
            columns
          }
          layoutStyle {
            imageContainerStyle {
              marginTop
              marginBottom
              marginLeft
              marginRight
            }
            imageStyle {
              marginTop
              marginBottom
              marginLeft
              marginRight
            }
          }
          header {
            title
            imageId
          }
          data {
            id
            imageId
            action {
              link
              text
            }
            entityCountDescription
          }
          style {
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
    }
  }
}
    ` as unknown as DocumentNode<PreSearchLandingQuery, PreSearchLandingQueryVariables>;