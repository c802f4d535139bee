import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { StyleSheet } from 'react-native';
import type { FilterOption } from './filterSelection';

/** `OptionLabel` adds `item` and `isSelected` to the element that it draws for an option. */
type Props = { item?: Pick<FilterOption, 'icon' | 'selectedIcon'>; isSelected?: boolean; width: number };

/** A filter's own picture; nothing for one that has none. */
export const FilterIcon = ({ item, isSelected, width }: Props) =>
  item?.icon ? (
    <ImageWithLoader
      imageUrl={formatCloudinaryUrl(isSelected ? item.selectedIcon : item.icon, width)}
      width={width}
      customStyles={styles.icon}
      resizeMode="contain"
      showLoader
    />
  ) : null;

// Not the picture's own height, as a tall one would make its chip higher than the others.
const styles = StyleSheet.create({ icon: { height: 20 } });
