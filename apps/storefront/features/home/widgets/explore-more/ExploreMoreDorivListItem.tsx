import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { StyleSheet } from 'react-native';
import { HOME_EVENTS } from '../../events';
import { StorePicture } from '../StorePicture';

export type ExploredStore = { id: string; backgroundImage?: string; enabled?: boolean };

type Props = { exploreMoreItem: ExploredStore; index: number; widgetId: string; totalItems: number };

/** One picture of the stack; the last one lies on top, the first ones fade. */
export function ExploreMoreDorivListItem({ exploreMoreItem: store, index, widgetId, totalItems }: Props) {
  const { value } = useTheme();
  const place = totalItems - index;
  return (
    <InView
      onChange={isSeen =>
        isSeen &&
        Analytics.impressionEvent({
          category: HOME_EVENTS.EXPLORED_STORE,
          label: store.id,
          context: widgetId,
          value: index,
        })
      }
      style={[
        styles.frame,
        { borderColor: value['color-basic-0'], backgroundColor: value['color-basic-0'] },
        index > 0 && styles.over,
      ]}
    >
      <StorePicture
        store={store}
        {...SIZE}
        style={[
          styles.picture,
          { backgroundColor: value['color-basic-5'], opacity: Math.min(1, 3 / (place + 1)) },
        ]}
      />
    </InView>
  );
}

const SIZE = { width: 38, height: 42 };

const styles = StyleSheet.create({
  frame: { ...SIZE, borderWidth: 2, borderRadius: 8 },
  over: { marginLeft: -19 },
  picture: { width: 34, height: 38, borderRadius: 6 },
});
