import { memo } from 'react';
import { SearchWidget, type SearchWidgetProps } from './components/search-bar/SearchWidget';
import { SearchInput, type SearchInputProps } from './SearchInput';
import type { WidgetRecord } from './widgets/widgetRecord';

type Props = {
  widgetDetails?: WidgetRecord<{ isInputEnabled?: boolean }>;
  searchInputProps?: SearchInputProps;
  homeScreenSearchWidgetProps?: SearchWidgetProps;
};

/** The search box, to type into or only to press. */
export const SearchBarWidget = memo(function SearchBarWidget({
  widgetDetails,
  searchInputProps,
  homeScreenSearchWidgetProps,
}: Props) {
  if (searchInputProps) return <SearchInput {...searchInputProps} />;
  if (!homeScreenSearchWidgetProps || widgetDetails?.data?.isInputEnabled) return null;
  return <SearchWidget {...homeScreenSearchWidgetProps} />;
});
