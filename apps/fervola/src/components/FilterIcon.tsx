import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import type { FilterOption } from './filterSelection';

/** `OptionLabel` adds `item` and `isSelected` to the element that it draws for an option. */
type Props = { item?: Pick<FilterOption, 'icon' | 'selectedIcon'>; isSelected?: boolean; width: number };

/** A filter's own picture; nothing for one that has none. */
export const FilterIcon = ({ item, isSelected, width }: Props) =>
  item?.icon ? (
    <ImageWithLoader
      imageUrl={formatCloudinaryUrl(isSelected ? item.selectedIcon : item.icon, width)}
      width={width}
      height={20}
      resizeMode="contain"
      showLoader
    />
  ) : null;
