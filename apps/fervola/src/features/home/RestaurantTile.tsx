import { useReactiveVar } from '@apollo/client/react';
import { searchRxXp } from '@fervola/graphql/clientState';
import { RX_TILE_V2_ASPECT_RATIO, SEARCH_RX_XP } from '@fervola/shell/constants';
import { memo } from 'react';
import { RestaurantTileV1 } from './components/tile/RestaurantTileV1';
import { RestaurantTileV2 } from './components/tile/RestaurantTileV2';
import type { RestaurantTileProps } from './logic/restaurantTile';

const SECOND_LAYOUT: string[] = [SEARCH_RX_XP.RN_NEW, SEARCH_RX_XP.NATIVE_NEW];

/** A restaurant in any list, in the layout that the running experiment chooses. */
export const RestaurantTile = memo(function RestaurantTile(props: RestaurantTileProps) {
  const layout = useReactiveVar(searchRxXp);
  if (!SECOND_LAYOUT.includes(layout)) return <RestaurantTileV1 {...props} />;
  const ratio = props.info.mediaStyle?.aspectRatio || RX_TILE_V2_ASPECT_RATIO;
  return <RestaurantTileV2 {...props} imageAspectRatio={ratio} />;
});
