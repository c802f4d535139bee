/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type BuyDealLandingQueryVariables = Exact<{
  restaurantId?: string | null | undefined;
  ticketId?: string | null | undefined;
  date?: string | null | undefined;
  datesCount?: number | null | undefined;
  subPage?: string | null | undefined;
}>;


export type BuyDealLandingQuery = { __typename: 'Query', buyDealLanding: { __typename: 'BuyDealLandingResponse', assets: unknown, dealCategory: string | null, data: Array<
      | { __typename: 'BuyDealWidget', type: string | null, data: { __typename: 'DealDatesData', title: string | null, slotTitle: string | null, initialSlotsNo: number | null, dates: Array<{ __typename: 'DealDate', day: string | null, date: string | null, availableInventoryCount: number | null, inventorySoldOut: string | null, time: string | null, subtext: string | null, slotGroups: Array<{ __typename: 'SlotGroup', title: string | null, subtitle: string | null, id: number | null, isSlotExpanded: boolean | null, availableInventoryCount: number | null, availableInventoryText: string | null, slots: Array<{ __typename: 'DealSlot', id: string | null, time: string | null, slotTime: string | null, availableInventoryCount: number | null, ticketIdCtx: unknown, subText: string | null, reminderNote: { __typename: 'ReminderNote', title: string | null, text: string | null } | null, genderRatioDetail: { __typename: 'GenderRatioDetail', title: string | null, subtitle: string | null } | null } | null> | null } | null> | null } | null> | null } | null, slotGroupData: Array<{ __typename: 'SlotGroupDataConst', title: string | null, icon: string | null } | null> | null }
      | { __typename: 'CombinedTicketListingInfo', type: string | null, data: { __typename: 'CombinedTicketListingData', header: { __typename: 'DealHeaderStyling', title: string | null } | null, footer: { __typename: 'CombinedTicketFooter', text: string | null } | null, ticketListings: Array<{ __typename: 'CombinedTicketListing', ticketDetails: unknown, header: { __typename: 'DealHeaderStyling', title: string | null, imageId: string | null, headerStyling: { __typename: 'DealHeaderStylingColor', titleColor: string | null } | null } | null, footer: { __typename: 'CombinedTicketFooter', text: string | null, cta: { __typename: 'CtaAction', link: string | null } | null } | null } | null> | null } | null }
      | { __typename: 'DealNote', type: string | null, data: { __typename: 'DealNoteData', thingsToRemember: { __typename: 'DealTnc', title: string | null, texts: Array<string | null> | null } | null, tnc: { __typename: 'DealNoteTnc', title: string | null, subtitle: string | null } | null } | null }
      | { __typename: 'MervanYelvoRestaurantShortInfo', type: string | null, data: { __typename: 'ShortInfoTitle', title: string | null, subtitle: string | null } | null }
      | { __typename: 'TicketDetail', type: string | null, data: { __typename: 'TicketDetailData', dealPrice: number | null, displayFee: string | null, strikethroughFee: string | null, offer: { __typename: 'TicketOffer', title: string | null, header: { __typename: 'TicketOfferHeader', title: string | null, imageId: string | null, subtitle: string | null, action: { __typename: 'Action', link: string | null } | null, style: { __typename: 'Style', width: { __typename: 'Width', value: number | null, type: string | null } | null, height: { __typename: 'Height', value: number | null, type: string | null } | null } | null } | null, cta: { __typename: 'CtaAction', link: string | null, text: string | null } | null } | null, minMaxCover: { __typename: 'MinMaxCover', min: number | null, max: number | null } | null, menuImages: { __typename: 'MenuMedia', title: string | null, description: string | null, mediaCards: Array<{ __typename: 'MediaCards', files: Array<{ __typename: 'MediaFile', type: string | null, description: string | null, url: string | null } | null> | null } | null> | null } | null } | null }
     | null> | null, payCta: { __typename: 'Action', text: string | null, cta: { __typename: 'CtaAction', link: string | null } | null } | null } | null };


export const BuyDealLandingDocument = gql`
    query buyDealLanding($restaurantId: String, $ticketId: String, $date: String, $datesCount: Int, $subPage: String) {
  buyDealLanding(
    restaurantId: $restaurantId
    ticketId: $ticketId
    date: $date
    datesCount: $datesCount
    subPage: $subPage
  ) {
    data {
      ... on MervanYelvoRestaurantShortInfo {
        type
        data {
          title
          subtitle
        }
      }
      ... on TicketDetail {
        type
        data {
          offer {
            header {
              title
              imageId
              subtitle
              action {
                link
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
            title
            cta {
              link
              text
            }
          }
          dealPrice
          displayFee
          strikethroughFee
          minMaxCover {
            min
            max
          }
          menuImages {
            title
            description
            mediaCards {
              files {
                type
                description
                url
              }
            }
          }
        }
      }
      ... on DealNote {
        type
        data {
          thingsToRemember {
            title
            texts
          }
          tnc {
            title
            subtitle
          }
        }
      }
      ... on BuyDealWidget {
        type
        data {
          title
          slotTitle
          initialSlotsNo
          dates {
            day
            date
            availableInventoryCount
            inventorySoldOut
            time
            subtext
            slotGroups {
              title
              subtitle
              id
              isSlotExpanded
              availableInventoryCount
              availableInventoryText
              slots {
                id
                time
                slotTime
                availableInventoryCount
                reminderNote {
                  title
                  text
                }
                genderRatioDetail {
                  title
                  subtitle
                }
                ticketIdCtx
                subText
              }
            }
          }
        }
        slotGroupData {
          title
          icon
        }
      }
      ... on CombinedTicketListingInfo {
        type
        data {
          header {
            title
          }
          footer {
            text
          }
          ticketListings {
            header {
              title
              imageId
              headerStyling {
                titleColor
              }
            }
            footer {
              text
              cta {
                link
              }
            }
            ticketDetails
          }
        }
      }
    }
    payCta {
      text
      cta {
        link
      }
    }
    assets
    dealCategory
  }
}
    ` as unknown as DocumentNode<BuyDealLandingQuery, BuyDealLandingQueryVariables>;