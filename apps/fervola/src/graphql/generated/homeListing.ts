/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type HomeListingQueryVariables = Exact<{
  latitude?: number | null | undefined;
  longitude?: number | null | undefined;
  filters?: unknown;
  sort?: string | null | undefined;
  pageOffset?: unknown;
  isFiltered?: number | null | undefined;
}>;


export type HomeListingQuery = { __typename: 'Query', homeListing: { __typename: 'HomeListingResponse', data: Array<
      | { __typename: 'GridWidget_ImageInfoLayoutCard', type: string | null, data: { __typename: 'ImageInfoLayoutData', showListView: boolean | null, showMore: boolean | null, widgetName: string | null, impressionObjectValue: string | null, layout: { __typename: 'Layout', rows: number | null, columns: number | null } | null, header: { __typename: 'RestaurantHeader', title: string | null, subtitle: string | null, imageId: string | null, action: { __typename: 'Action', link: string | null, text: string | null } | null, headerStyle: { __typename: 'PaddingStyle', paddingTop: number | null, paddingBottom: number | null, paddingLeft: number | null, paddingRight: number | null } | null, headerImageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null, data: Array<{ __typename: 'Info', id: string | null, imageId: string | null, impressionObjectValue: string | null, clickObjectValue: string | null, entityCountDescription: string | null, action: { __typename: 'Action', link: string | null, text: string | null } | null } | null> | null, style: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null, layoutStyle: { __typename: 'LayoutStyle', firstItemSpacing: number | null, adsFirstItemSpacing: number | null, imageContainerStyle: { __typename: 'MarginStyle', marginTop: number | null, marginBottom: number | null, marginLeft: number | null, marginRight: number | null, backgroundColor: string | null } | null, imageStyle: { __typename: 'MarginStyle', marginTop: number | null, marginBottom: number | null, marginLeft: number | null, marginRight: number | null } | null, itemSpacing: { __typename: 'MarginStyle', marginLeft: number | null, marginRight: number | null } | null, borderRadius: { __typename: 'BorderStyle', borderTopLeftRadius: number | null, borderTopRightRadius: number | null, borderBottomLeftRadius: number | null, borderBottomRightRadius: number | null } | null } | null } | null }
      | { __typename: 'GridWidget_TextBoxV2', type: string | null, data: { __typename: 'TextBoxData', text: string | null, headerStyling: { __typename: 'HeaderStyling', titleStyle: unknown, titleFontName: string | null, showSeparator: boolean | null } | null } | null }
      | { __typename: 'InlineViewFilterSortWidget', type: string | null, data: { __typename: 'FilterSortData', selectedFilters: unknown, appliedFilterCount: number | null, filterParents: Array<{ __typename: 'FilterParent', id: string | null, label: string | null, selectionType: string | null, firstViewLength: number | null, canSearch: boolean | null, filters: Array<{ __typename: 'FilterOption', id: string | null, parentId: string | null, label: string | null, isSelected: boolean | null, isQuickSelectable: boolean | null, isDefaultSelection: boolean | null, icon: string | null, selectedIcon: string | null } | null> | null } | null> | null, sort: Array<{ __typename: 'FilterOption', id: string | null, parentId: string | null, label: string | null, isSelected: boolean | null, isDefaultSelection: boolean | null } | null> | null, easyFilters: Array<{ __typename: 'FilterOption', id: string | null, parentId: string | null, label: string | null, isSelected: boolean | null, isQuickSelectable: boolean | null, isDefaultSelection: boolean | null, icon: string | null, selectedIcon: string | null } | null> | null, selectedSortItem: { __typename: 'SelectedSortItem', defaultSelection: boolean | null, key: string | null, selected: boolean | null, title: string | null } | null } | null }
      | { __typename: 'MervanYelvoRestaurant', type: string | null, indexOfRxInListing: number | null, data: { __typename: 'MervanYelvoRestaurantData', info: { __typename: 'Info', isPaymentAccepted: boolean | null, vegClassifier: boolean | null, name: string | null, id: string | null, costForTwo: string | null, acceleratedTag: string | null, cuisines: Array<string | null> | null, locality: string | null, isFavourite: boolean | null, isPromoted: boolean | null, vendorHighlights: Array<{ __typename: 'VendorHighlight', title: string | null, logo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null> | null, badges: { __typename: 'Badges', imageBadges: Array<{ __typename: 'ImageBadge', imageId: string | null, description: string | null } | null> | null, textBadges: Array<{ __typename: 'TextBadge', iconId: string | null, description: string | null, shortDescription: string | null, fontColor: string | null } | null> | null, textExtendedBadges: Array<{ __typename: 'TextBadge', iconId: string | null, description: string | null, shortDescription: string | null, fontColor: string | null } | null> | null } | null, mediaStyle: { __typename: 'MediaStyle', aspectRatio: number | null } | null, ribbon: Array<{ __typename: 'Ribbon', text: string | null, textColour: string | null, topBackgroundColor: string | null, bottomBackgroundColor: string | null, type: string | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null> | null, offerInfoV3: { __typename: 'OfferInfoV3', offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, paymentOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null, vendorOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null, couponOffer: { __typename: 'OfferLine', title: string | null, subtitle: string | null, subtext: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null } | null, style: { __typename: 'ColourStyle', textColour: string | null, bgColour: string | null, gradientStyle: { __typename: 'GradientStyle', colours: Array<string | null> | null, gradientAngle: number | null } | null } | null } | null } | null, locationInfo: { __typename: 'PayBillLocationInfo', distanceString: string | null, formattedAddress: string | null } | null, rating: { __typename: 'Rating', value: string | null, countDescription: string | null } | null, acceleratedTagStyle: { __typename: 'AcceleratedTagStyle', backgroundColor: string | null, titleColor: string | null } | null, offerInfoV2: { __typename: 'OfferInfoV2', yelvoExclusive: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null, vendorOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null, extraOffer: { __typename: 'offerData', header: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null } | null, customerOffer: { __typename: 'offerData', header: string | null, additionalOffer: string | null, offerLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null, logoUrl: string | null, yelvoLogoStyle: { __typename: 'YelvoLogoStyle', imageStyle: unknown, customStyles: unknown } | null } | null, otherOfferLogo: { __typename: 'OfferLogo', text: string | null, logo: string | null } | null } | null, otherOffers: { __typename: 'offersDataV2', header: string | null, dpGradientUrl: string | null, logo: { __typename: 'OfferLogo', logo: string | null, text: string | null, logoStyle: { __typename: 'LogoStyle', containerStyle: unknown, imageContainer: unknown, imageStyle: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null, reference: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null, reference: string | null } | null } | null } | null } | null, offers: Array<{ __typename: 'offerData', header: string | null, dealCategory: string | null, availability: string | null, offerLogo: { __typename: 'OfferLogo', logo: string | null, text: string | null } | null, availabilityInfo: { __typename: 'Availability', label: string | null, color: string | null, icon: string | null, isActive: boolean | null } | null } | null> | null } | null } | null, mediaFiles: Array<{ __typename: 'MediaFile', type: string | null, url: string | null } | null> | null, tag: { __typename: 'TagData', label: string | null, trackingId: string | null, customTextStyle: unknown, position: { __typename: 'PositionStyle', x: number | null, y: number | null } | null, textStyle: { __typename: 'TextStyle', variant: string | null, color: string | null } | null, containerStyle: { __typename: 'ContainerStyle', backgroundColor: string | null, borderColor: string | null, paddingTop: number | null, paddingHorizontal: number | null, borderWidth: number | null, borderRadius: number | null } | null } | null } | null, cta: { __typename: 'Action', link: string | null } | null } | null }
     | null> | null, pageOffset: { __typename: 'PageOffset', nextOffset: string | null, widgetOffsetJson: unknown } | null } | null };


export const HomeListingDocument = gql`
    query homeListing($latitude: Float, $longitude: Float, $filters: JSON, $sort: String, $pageOffset: JSON, $isFiltered: Int) {
  homeListing(
    latitude: $latitude
    longitude: $longitude
    filters: $filters
    sort: $sort
    pageOffset: $pageOffset
    isFiltered: $isFiltered
  ) {
    data {
      ... on GridWidget_ImageInfoLayoutCard {
        type
        data {
          showListView
          showMore
          layout {
            rows
            columns
          }
          header {
            title
            subtitle
            imageId
            action {
              link
              text
            }
            headerStyle {
              paddingTop
              paddingBottom
              paddingLeft
              paddingRight
            }
            headerImageStyle {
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
          }
          data {
            id
            imageId
            impressionObjectValue
            clickObjectValue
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
              reference
            }
            height {
              value
              type
              reference
            }
          }
          widgetName
          impressionObjectValue
          layoutStyle {
            imageContainerStyle {
              marginTop
              marginBottom
              marginLeft
              marginRight
              backgroundColor
            }
            imageStyle {
              marginTop
              marginBottom
              marginLeft
              marginRight
            }
            itemSpacing {
              marginLeft
              marginRight
            }
            borderRadius {
              borderTopLeftRadius
              borderTopRightRadius
              borderBottomLeftRadius
              borderBottomRightRadius
            }
            firstItemSpacing
            adsFirstItemSpacing
          }
        }
      }
      ... on MervanYelvoRestaurant {
        type
        indexOfRxInListing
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
            badges {
              imageBadges {
                imageId
                description
              }
              textBadges {
                iconId
                description
                shortDescription
                fontColor
              }
              textExtendedBadges {
                iconId
                description
                shortDescription
                fontColor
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
            name
            id
            costForTwo
            rating {
              value
              countDescription
            }
            acceleratedTagStyle {
              backgroundColor
              titleColor
            }
            acceleratedTag
            cuisines
            locality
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
            mediaFiles {
              type
              url
            }
            isPromoted
            tag {
              label
              trackingId
              position {
                x
                y
              }
              textStyle {
                variant
                color
              }
              containerStyle {
                backgroundColor
                borderColor
                paddingTop
                paddingHorizontal
                borderWidth
                borderRadius
              }
              customTextStyle
            }
          }
          cta {
            link
          }
        }
      }
      ... on GridWidget_TextBoxV2 {
        type
        data {
          text
          headerStyling {
            titleStyle
            titleFontName
            showSeparator
          }
        }
      }
      ... on InlineViewFilterSortWidget {
        type
        data {
          filterParents {
            id
            label
            selectionType
            firstViewLength
            canSearch
            filters {
              id
              parentId
              label
              isSelected
              isQuickSelectable
              isDefaultSelection
              icon
              selectedIcon
            }
          }
          sort {
            id
            parentId
            label
            isSelected
            isDefaultSelection
          }
          easyFilters {
            id
            parentId
            label
            isSelected
            isQuickSelectable
            isDefaultSelection
            icon
            selectedIcon
          }
          selectedFilters
          selectedSortItem {
            defaultSelection
            key
            selected
            title
          }
          appliedFilterCount
        }
      }
    }
    pageOffset {
      nextOffset
      widgetOffsetJson
    }
  }
}
    ` as unknown as DocumentNode<HomeListingQuery, HomeListingQueryVariables>;