import { Surface } from '@storefront/design/layout/Surface';
import { Animated, StyleSheet, View } from 'react-native';
import type { CollapsibleHeader } from '../../useCollapsibleHeader';
import { BasicHeader } from './BasicHeader';

type Props = Pick<CollapsibleHeader, 'headerStyles' | 'scrolledUp' | 'headerShown'>;

const takePress = () => true;

/** The masthead's row again, above the feed, for a shopper who scrolls back up. */
export const CompactHeader = ({ headerStyles, scrolledUp, headerShown }: Props) => (
  <Animated.View style={[styles.pinned, headerStyles]}>
    {!scrolledUp && (
      <View testID="doriv-homepage-header" onStartShouldSetResponder={takePress}>
        {/* While the header is out of the window, its shadow must not reach in. */}
        <Surface color="color-basic-0" elevation={headerShown ? 4 : 0}>
          <BasicHeader />
        </Surface>
      </View>
    )}
  </Animated.View>
);

const styles = StyleSheet.create({ pinned: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } });
