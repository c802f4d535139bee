/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type SearchExplorationQueryVariables = Exact<{
  id?: string | null | undefined;
  type?: string | null | undefined;
  query?: string | null | undefined;
  pageOffset?: unknown;
  trackingId?: string | null | undefined;
  submitAction?: string | null | undefined;
}>;


export type SearchExplorationQuery = { __typename: 'Query', searchExploration: { __typename: 'searchExplorationResponse', requestId: string | null, data: Array<
      | { __typename: 'HeaderTitle', type: string | null, data: { __typename: 'HeaderTitleData', title: string | null } | null }
      | { __typename: 'MervanYelvoRestaurant', type: string | null, styles: unknown, data: { __typename: 'MervanYelvoRestaurantData', type: string | null, rId: string | null, requestId: string | null, info: { __typename: 'Info', isPaymentAccepted: boolean | null, vegClassifier: boolean | null, acceleratedTag: string | null, isFavourite: boolean | null, id: string | null, name: string | null, costForTwo: string | null, cuisines: Array<string | null> | null, locality: string | null, imageId: string | null, vendorHighlights: Array<{ __typename: 'VendorHighlight', title: string | null, logo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null> | null, mediaStyle: { __typename: 'MediaStyle', aspectRatio: number | null } | null, ribbon: Array<{ __typename: 'Ribbon', text: string | null, textColour: string | null, topBackgroundColor: string | null, bottomBackgroundColor: string | null, type: string | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null> | null, offerInfoV3: { __typename: 'OfferInfoV3', offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, paymentOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null, vendorOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null, couponOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null } | null, locationInfo: { __typename: 'PayBillLocationInfo', distanceString: string | null, formattedAddress: string | null } | null, acceleratedTagStyle: { __typename: 'AcceleratedTagStyle', backgroundColor: string | null, titleColor: string | null } | null, serviceability: { __typename: 'Serviceability', status: string | null, statusMessage: string | null } | null, action: { __typename: 'Action', link: string | null, text: string | null, type: string | null } | null, offerInfoV2: { __typename: 'OfferInfoV2', yelvoExclusive: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null, vendorOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null, extraOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null } | null, customerOffer: { __typename: 'offerData', header: string | null, additionalOffer: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, otherOfferLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null } | null, otherOffers: { __typename: 'offersDataV2', header: string | null, dpGradientUrl: string | null, logo: { __typename: 'OfferLogo', logo: string | null, text: string | null, logoStyle: { __typename: 'LogoStyle', containerStyle: unknown, imageContainer: unknown, imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null } | null, offers: Array<{ __typename: 'offerData', header: string | null, dealCategory: string | null, availability: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null, text: string | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null> | null } | null } | null, rating: { __typename: 'Rating', value: string | null, countDescription: string | null } | null, mediaFiles: Array<{ __typename: 'MediaFile', type: string | null, id: string | null, url: string | null, name: string | null, description: string | null, placeholder: { __typename: 'MediaPlaceHolder', type: string | null, url: string | null } | null } | null> | null } | null, cta: { __typename: 'Action', link: string | null, text: string | null, type: string | null } | null } | null }
     | null> | null, pageOffset: { __typename: 'SearchPageOffset', nextOffset: string | null, widgetOffset: { __typename: 'SearchWidgetOffset', mervanYelvoExplorationCuisineWidget: string | null, mervanYelvoSearchDynamicHeader: string | null } | null } | null } | null };


export const SearchExplorationDocument = gql`
    query searchExploration($id: String, $type: String, $query: String, $pageOffset: JSON, $trackingId: String, $submitAction: String) {
  searchExploration(
    type: $type
    id: $id
    query: $query
    pageOffset: $pageOffset
    trackingId: $trackingId
    submitAction: $submitAction
  ) {
    data {
      ... on HeaderTitle {
        type
        data {
          title
        }
      }
      ... on MervanYelvoRestaurant {
        type
        data {
          info {
            isPaymentAccepted
            vegClassifier
            vendorHighlights {
              logo {
                logo
              }
              title
              style {
                textColour
                bgColour
                gradientStyle {
                  colours
                  gradientAngle
                }
              }
            }
            mediaStyle {
              aspectRatio
            }
            ribbon {
              text
              textColour
              topBackgroundColor
              bottomBackgroundColor
              type
              style {
                textColour
                bgColour
                gradientStyle {
                  colours
                  gradientAngle
                }
              }
            }
            offerInfoV3 {
              offerLogo {
                logo
              }
              paymentOffer {
                title
                subtitle
                subtext
                offerLogo {
                  logo
                }
                style {
                  textColour
                  bgColour
                  gradientStyle {
                    colours
                    gradientAngle
                  }
                }
              }
              vendorOffer {
                title
                subtitle
                subtext
                offerLogo {
                  logo
                }
                style {
                  textColour
                  bgColour
                  gradientStyle {
                    colours
                    gradientAngle
                  }
                }
              }
              couponOffer {
                title
                subtitle
                subtext
                offerLogo {
                  logo
                }
                style {
                  textColour
                  bgColour
                  gradientStyle {
                    colours
                    gradientAngle
                  }
                }
              }
            }
            locationInfo {
              distanceString
              formattedAddress
            }
            acceleratedTagStyle {
              backgroundColor
              titleColor
            }
            acceleratedTag
            isFavourite
            id
            name
            costForTwo
            cuisines
            serviceability {
              status
              statusMessage
            }
            locality
            imageId
            action {
              link
              text
              type
            }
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
                availabilityInfo {
                  label
                  color
                  icon
                  isActive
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
              otherOffers {
                header
                logo {
                  logo
                  text
                  logoStyle {
                    imageStyle {
                      width {
                        value
                        type
                        reference
                      }
                      height {
                        value
                        type
                        reference
                      }
                    }
                    containerStyle
                    imageContainer
                  }
                }
                dpGradientUrl
                offers {
                  header
                  offerLogo {
                    logo
                    text
                  }
                  dealCategory
                  availability
                  availabilityInfo {
                    label
                    color
                    icon
                    isActive
                  }
                }
              }
            }
            rating {
              value
              countDescription
            }
            mediaFiles {
              type
              id
              url
              placeholder {
                type
                url
              }
              name
              description
            }
          }
          cta {
            link
            text
            type
          }
          type
          rId
          requestId
        }
        styles
      }
    }
    pageOffset {
      nextOffset
      widgetOffset {
        mervanYelvoExplorationCuisineWidget
        mervanYelvoSearchDynamicHeader
      }
    }
    requestId
  }
}
    ` as unknown as DocumentNode<SearchExplorationQuery, SearchExplorationQueryVariables>;