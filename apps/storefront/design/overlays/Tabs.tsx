import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { spacePress } from '@platform/spacePress';
import { Children, isValidElement, type ReactElement, type ReactNode, useEffect } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnimatedValue } from '../layout/useAnimatedValue';
import { useLayout } from '../layout/useLayout';
import { Text } from '../text/Text';
import { useTheme } from '../theme/useTheme';
import { Tab } from './Tab';

type Props = {
  index: number;
  onIndexChange: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  /** `Tab`s; anything else is left out. */
  children?: ReactNode;
};

const SLIDE_MS = 200;

/** A bar of tabs in equal parts, with a line that slides under the selected one. */
export function Tabs({ index, onIndexChange, style, children }: Props) {
  const { value } = useTheme();
  const [{ width }, onLayout] = useLayout();
  const tabs = Children.toArray(children).filter(
    (child): child is ReactElement<Parameters<typeof Tab>[0]> => isValidElement(child) && child.type === Tab,
  );
  const position = useAnimatedValue(index);

  useEffect(() => {
    const motion = Animated.timing(position, {
      toValue: index,
      duration: SLIDE_MS,
      useNativeDriver: NATIVE_DRIVER,
    });
    motion.start();
    return () => motion.stop();
  }, [position, index]);

  const tabWidth = width / (tabs.length || 1);
  const translateX = Animated.multiply(position, tabWidth);
  return (
    <View
      role="tablist"
      onLayout={onLayout}
      style={[styles.bar, { borderBottomColor: value['color-basic-15'] }, style]}
    >
      {tabs.map(({ key, props: { title, icon, testID } }, tabIndex) => {
        const isSelected = tabIndex === index;
        const select = () => onIndexChange(tabIndex);
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={isSelected}
            testID={testID}
            onPress={select}
            {...spacePress(select)}
            style={styles.tab}
          >
            {icon}
            <Text
              category="btn4"
              weight={isSelected ? 'bold' : 'medium'}
              color={isSelected ? 'primary' : 'medium'}
              numberOfLines={1}
              style={styles.title}
            >
              {title}
            </Text>
          </Pressable>
        );
      })}
      <Animated.View
        style={[
          styles.line,
          { width: tabWidth, backgroundColor: value['color-primary'], transform: [{ translateX }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1 },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 8,
  },
  title: { flexShrink: 1 },
  line: { position: 'absolute', left: 0, bottom: -1, height: 2 },
});
