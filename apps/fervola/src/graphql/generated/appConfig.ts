/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type AppConfigQueryVariables = Exact<{
  version?: string | null | undefined;
}>;


export type AppConfigQuery = { __typename: 'Query', appConfig: { __typename: 'AppConfigResponse', assets: unknown, disabledScreens: unknown, localization: unknown, isFilterSticky: boolean | null, dlsColorMapping: unknown, isFavouriteEnabled: boolean | null, rxAutoScrollEnabled: boolean | null, disabledNrEvents: Array<string | null> | null, offersAutoScroll: boolean | null, durationForShortcut: number | null, showPaymentShortcut: boolean | null, searchDebounceValue: number | null, searchNativeDeeplink: string | null, minRxCustomerDistance: number | null } | null };


export const AppConfigDocument = gql`
    query appConfig($version: String) {
  appConfig(version: $version) {
    assets
    disabledScreens
    localization
    isFilterSticky
    dlsColorMapping
    isFavouriteEnabled
    rxAutoScrollEnabled
    disabledNrEvents
    offersAutoScroll
    durationForShortcut
    showPaymentShortcut
    searchDebounceValue
    searchNativeDeeplink
    minRxCustomerDistance
  }
}
    ` as unknown as DocumentNode<AppConfigQuery, AppConfigQueryVariables>;