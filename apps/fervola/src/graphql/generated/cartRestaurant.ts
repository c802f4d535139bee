/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
import { gql } from '@apollo/client';
export type CartRestaurantQueryVariables = Exact<{
  restaurantId: string;
}>;


export type CartRestaurantQuery = { __typename: 'Query', cartRestaurant: { __typename: 'CartRestaurantResponse', status: number | null, code: number | null, message: string | null, data: { __typename: 'CartRestaurant', restaurant_id: number | null, restaurant_name: string | null, restaurant_address: string | null, restaurant_city: string | null, restaurant_locality: string | null, restaurant_display_area_name: string | null, restaurant_lat_long: string | null } | null } | null };


export const CartRestaurantDocument = gql`
    query cartRestaurant($restaurantId: String!) {
  cartRestaurant(restaurantId: $restaurantId) {
    status
    code
    message
    data {
      restaurant_id
      restaurant_name
      restaurant_address
      restaurant_city
      restaurant_locality
      restaurant_display_area_name
      restaurant_lat_long
    }
  }
}
    ` as unknown as DocumentNode<CartRestaurantQuery, CartRestaurantQueryVariables>;