import type { ApplyFilters } from '@fervola/components/filterSelection';
import type { SmartListViewState } from '@fervola/components/SmartListViewStates';
import type { HomeBaseQuery } from '@fervola/graphql/generated/homeBase';
import type { HomeListingQuery } from '@fervola/graphql/generated/homeListing';
import type { HostLocation } from '@fervola/shell/host/MervanYelvoNativeModule';
import type { HomeTheme, MembershipCta } from '../components/feed/HomeLocationHeader';

type Items<List> = List extends readonly (infer Item)[] ? NonNullable<Item> : never;
export type HomeBase = NonNullable<HomeBaseQuery['homeBase']>;
export type HomeListing = NonNullable<HomeListingQuery['homeListing']>;
type ServerRow = Exclude<
  Items<HomeBase['data']> | Items<HomeListing['data']>,
  { __typename: 'SearchBar' | 'LocationHeader' }
>;

/** The rows that the home makes itself. */
type OwnRow =
  | {
      __typename: 'LocationHeader';
      data: {
        hideBackButton: boolean;
        brenzoYelvoCta?: MembershipCta | null;
        location: Partial<HostLocation>;
        theme?: HomeTheme | null;
      };
    }
  | {
      __typename: 'SearchBar';
      data: {
        isHeaderSticky: boolean;
        showStickyFilter: boolean;
        homeListingLoading: boolean;
        subheaderData?: FilterRow;
      };
    }
  | { __typename: 'FailedWidgets'; data: { retry: () => void } };

export type HomeRow = ServerRow | OwnRow;
export type RowOf<Name extends HomeRow['__typename']> = Extract<HomeRow, { __typename: Name }>;
type FilterRow = RowOf<'InlineViewFilterSortWidget'>;

export type HomeRowProps<Row = HomeRow> = {
  widgetCard: Row;
  index: number;
  applyHomeListingFilters: ApplyFilters;
  isInViewport: boolean;
  viewState?: SmartListViewState;
  showStickyFilter?: boolean;
  hasListing: boolean;
  /** The position of the heading above the row. */
  headingPosition: number;
  journeyId?: string | null;
};

export const isFilterRow = (row: HomeRow): row is FilterRow =>
  row.__typename === 'InlineViewFilterSortWidget';
export const isRestaurantRow = (row?: HomeRow): row is RowOf<'MervanYelvoRestaurant'> =>
  row?.__typename === 'MervanYelvoRestaurant';

/** For each row the position, from 1, of the heading above it; 0 where there is none. */
export function headingPositions(rows: readonly HomeRow[]) {
  let position = 0;
  return rows.map((row, index) => {
    if (row.__typename === 'GridWidget_TextBoxV2') position = index + 1;
    return position;
  });
}
