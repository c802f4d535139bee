import { ScreenModal } from '@fervola/design/ScreenModal';
import { SCREEN_HEIGHT, WINDOW_WIDTH } from '@fervola/shell/constants';
import { type ComponentProps, useCallback, useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Animated, type HostInstance, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon, IconType } from '../Icon';
import { Text } from '../text/Text';
import { COLORS } from '../theme/colors';
import { chipStyles } from './chipStyles';
import type { SelectionMap } from './Option';
import { placeList } from './placeList';
import { RadioGroup, type RadioOption } from './RadioGroup';

/** The width of the option list, and the chip's maximum width. */
export const DEFAULT_CHIP_WIDTH = 240;

type SortItem = { title?: string | null; selected?: boolean | null; defaultSelection?: boolean | null };

type Props<T extends RadioOption> = {
  dropdownList?: readonly T[] | null;
  isDropdownOpen?: boolean;
  onDropdownPress?: () => void;
  onDropdownClose?: () => void;
  onDropdownSelect?: (item: T) => void;
  closeOnOverlayClick?: boolean;
  /** May hold animated values. */
  chipStyle?: ComponentProps<typeof AnimatedTouchable>['style'];
  selectedFilters?: SelectionMap | null;
  selectedSortItem?: SortItem | null;
};

const AnimatedTouchable = Animated.createAnimatedComponent(TouchableOpacity);
const SCREEN = { width: WINDOW_WIDTH, height: SCREEN_HEIGHT };
const OFF_SCREEN = { x: -1000, y: -1000, h: 0 };

/** A chip over a list of options; the caller opens and closes the list. */
export function DropdownChip<T extends RadioOption>({
  dropdownList,
  isDropdownOpen = false,
  onDropdownPress,
  onDropdownClose,
  onDropdownSelect,
  closeOnOverlayClick,
  chipStyle,
  selectedFilters,
  selectedSortItem,
}: Props<T>) {
  const chip = useRef<HostInstance>(null);
  const [position, setPosition] = useState(OFF_SCREEN);
  const { dropDownHeight, onLayout } = useComponentHeight();
  const isSelected = !!selectedSortItem?.selected && !selectedSortItem.defaultSelection;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the chip may have moved since the list was last open.
  useEffect(() => {
    chip.current?.measure((_x, _y, _width, h, x, y) => setPosition({ x, y, h }));
  }, [isDropdownOpen]);

  return (
    <>
      <AnimatedTouchable
        ref={chip}
        testID="dropdownButton"
        accessibilityRole="button"
        aria-expanded={isDropdownOpen}
        onPress={onDropdownPress}
        style={[chipStyles.chip, isSelected && chipStyles.selected, styles.chip, chipStyle]}
      >
        <Text
          variant="body_B1_Med"
          color="text_High_Emphasis"
          numberOfLines={1}
          ellipsizeMode="tail"
          style={[chipStyles.label, styles.label]}
        >
          {selectedSortItem?.title}
        </Text>
        <Icon type={IconType.chevronDown} size={12} styles={styles.chevron} />
      </AnimatedTouchable>

      <ScreenModal
        testID="dropDownModal"
        // Without `statusBarTranslucent` it begins where the app does, and the chip is measured from there.
        transparent
        animationType="none"
        visible={isDropdownOpen}
        onRequestClose={onDropdownClose}
      >
        <Pressable
          // Otherwise a screen reader reads the whole list as one item.
          accessible={false}
          tabIndex={-1}
          onPress={closeOnOverlayClick ? onDropdownClose : undefined}
          style={styles.overlay}
        >
          <View
            testID="dropdown"
            onLayout={onLayout}
            style={[
              styles.list,
              placeList(position, { width: DEFAULT_CHIP_WIDTH, height: dropDownHeight }, SCREEN),
            ]}
          >
            <RadioGroup
              items={dropdownList}
              selectedFilterMap={selectedFilters}
              iconVariant={OPTION_VARIANTS}
              isIconRight={false}
              radioTextLines={1}
              customStyle={optionStyle}
              onItemPress={item => {
                onDropdownClose?.();
                onDropdownSelect?.(item);
              }}
            />
          </View>
        </Pressable>
      </ScreenModal>
    </>
  );
}

const OPTION_VARIANTS = { selected: 'body_B2_Med', unSelected: 'body_B1_Med' } as const;

const styles = StyleSheet.create({
  chip: { maxWidth: DEFAULT_CHIP_WIDTH, position: 'relative' },
  label: { marginRight: 8 },
  chevron: { marginBottom: 2 },
  overlay: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0)' },
  list: {
    position: 'absolute',
    width: DEFAULT_CHIP_WIDTH,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: COLORS.light.border_Secondary,
    backgroundColor: COLORS.light.background_Primary,
    shadowColor: '#02060c',
    shadowOffset: { width: 4, height: 8 },
    shadowOpacity: 0.08,
    shadowRadius: 12,
    elevation: 7,
  },
});

const optionStyle = StyleSheet.create({
  radioGroup: { margin: 12 },
  radio: { marginBottom: 10 },
  radioSvgIconLeft: { marginLeft: 'auto' },
});

function useComponentHeight() {
  const [dropDownHeight, setDropDownHeight] = useState(0);
  const onLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setDropDownHeight(nativeEvent.layout.height),
    [],
  );
  return { dropDownHeight, onLayout };
}
