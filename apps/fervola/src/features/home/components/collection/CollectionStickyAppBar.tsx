import { IconButton } from '@fervola/components/IconButton';
import { Icon, IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { isAndroid } from '@fervola/shell/platformFlags';
import { memo } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = {
  headerTitle: string;
  showStickyHeader: boolean;
  showStickyFilter: boolean;
  handleBackPress: () => void;
  onSearchTap: () => void;
  opacity: Animated.AnimatedInterpolation<number>;
};

/** The back button and the collection's name, shown once the picture has been scrolled away. */
export const CollectionStickyAppBar = memo(function CollectionStickyAppBar({
  headerTitle,
  showStickyHeader,
  showStickyFilter,
  handleBackPress,
  onSearchTap,
  opacity,
}: Props) {
  const { top } = useSafeAreaInsets();
  if (!showStickyHeader) return null;
  const place = { height: stickyBarHeight(top), paddingTop: Math.max(isAndroid ? 10 : 40, top) };
  return (
    <Animated.View style={[styles.bar, place, !showStickyFilter && styles.shadow, { opacity }]}>
      <IconButton
        type={IconType.arrowBack}
        size={20}
        accessibilityLabel="Back"
        handlePress={handleBackPress}
      />
      <Text
        testID="collectionLeftAppBarTitle"
        variant="body_B1_Med"
        accessibilityRole="header"
        numberOfLines={1}
        style={styles.title}
      >
        {headerTitle}
      </Text>
      <Pressable accessibilityRole="button" accessibilityLabel="Search" hitSlop={12} onPress={onSearchTap}>
        <Icon type={IconType.searchUnfilled} size={20} />
      </Pressable>
    </Animated.View>
  );
});

/** `top` is the safe area's upper inset. */
export const stickyBarHeight = (top: number) => Math.max(isAndroid ? 90 : 120, top + 50);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 3,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    backgroundColor: COLORS.light.background_Primary,
  },
  shadow: { elevation: 7, boxShadow: '0px 5px 7px rgba(0,0,0,0.1)' },
  title: { flex: 1 },
});
