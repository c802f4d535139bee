import { useEscapeKey } from '@platform/useEscapeKey';
import { useHardwareBack } from '@platform/useHardwareBack';
import { useIsFocused } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Overlay } from '@storefront/design/overlays/Overlay';
import { Portal } from '@storefront/design/Portal';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { AnimatedView } from '@storefront/ui-kit/overlays/AnimatedView';
import { memo, useEffect, useState } from 'react';
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_HEIGHT, NAV_BAR_HEIGHT_DEFAULT } from '../../constants';
import { useGetProductCategories } from '../../data/useGetProductCategories';
import { SF_ANALYTICS_EVENT_NAMES } from '../../events';
import type { CatalogSection } from '../../logic/catalogSections';

type Props = {
  /** Called with the section's id. */
  onPressItem?: (id: string) => void;
  /** The store's nav bar shows below the header, and takes up space. */
  navBarShown?: boolean;
};

const BUTTON = { category: SF_ANALYTICS_EVENT_NAMES.CATEGORY_DROPDOWN };

/** The menu of all sections of the catalogue. */
export const ShopBrowse = memo(function ShopBrowse({ onPressItem, navBarShown }: Props) {
  const { value } = useTheme();
  const { width } = useWindowDimensions();
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState<string>();
  useEffect(() => Analytics.impressionEvent(BUTTON), []);
  if (!isFocused) return null;

  const open = () => {
    Analytics.clickEvent(BUTTON);
    setIsOpen(true);
  };
  const choose = (id: string) => {
    setIsOpen(false);
    setChosen(id);
    Analytics.clickEvent({
      category: SF_ANALYTICS_EVENT_NAMES.CATEGORY_DROPDOWN_OPTION_CLICK,
      context: { selectedCategory: id },
    });
    onPressItem?.(id);
  };

  return (
    <View pointerEvents="box-none" style={styles.row}>
      <Pressable
        accessibilityRole="button"
        testID={BUTTON.category}
        onPress={open}
        style={({ pressed }) => [
          styles.button,
          {
            minWidth: Math.min(144, 0.38 * width),
            backgroundColor: value[pressed ? 'color-basic-100' : 'color-basic-75'],
          },
        ]}
      >
        <Text category="b1" color="color-basic-0">
          Categories
        </Text>
        <SvgIcon icon="ChevronDown" width={20} height={20} color="color-basic-0" />
      </Pressable>
      {isOpen && (
        <Portal isModal>
          <SectionList
            chosen={chosen}
            onChoose={choose}
            onClose={() => setIsOpen(false)}
            navBarShown={navBarShown}
          />
        </Portal>
      )}
    </View>
  );
});

type ListProps = Pick<Props, 'navBarShown'> & {
  chosen?: string;
  onChoose: (id: string) => void;
  onClose: () => void;
};

function SectionList({ chosen, onChoose, onClose, navBarShown }: ListProps) {
  const { value } = useTheme();
  const window = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const sections = useGetProductCategories();
  useHardwareBack(onClose);
  useEscapeKey(onClose);

  const renderSection = ({ item: { id, name } }: { item: CatalogSection }) => (
    <Pressable
      accessibilityRole="button"
      hitSlop={{ top: 16, bottom: 16 }}
      onPress={() => onChoose(id)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Text
        category="b2"
        weight={id === chosen ? 'bold' : 'regular'}
        color="color-basic-0"
        numberOfLines={1}
        style={styles.centred}
      >
        {name}
      </Text>
    </Pressable>
  );
  return (
    <>
      <Overlay backgroundColor="primary" onPress={onClose} />
      <AnimatedView
        xOrigin="center"
        duration={100}
        style={[
          styles.panel,
          {
            top: top + HEADER_HEIGHT + 12 + (navBarShown ? NAV_BAR_HEIGHT_DEFAULT : 0),
            width: Math.max(240, Math.min(300, window.width / 2)),
            maxHeight: Math.floor(0.7 * window.height),
            backgroundColor: value['color-basic-75'],
          },
        ]}
      >
        <FlatList
          data={sections}
          keyExtractor={({ id }) => id}
          renderItem={renderSection}
          ListHeaderComponent={Heading}
          ItemSeparatorComponent={Rule}
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      </AnimatedView>
    </>
  );
}

const Heading = () => (
  <Text category="b3" weight="regular" color="color-basic-0" style={[styles.centred, styles.heading]}>
    Explore Categories
  </Text>
);

function Rule() {
  const { value } = useTheme();
  return <View style={[styles.rule, { backgroundColor: value['color-basic-100'] }]} />;
}

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 30,
  },
  panel: { position: 'absolute', alignSelf: 'center', borderRadius: 24, overflow: 'hidden' },
  list: { padding: 16 },
  heading: { textTransform: 'uppercase', marginBottom: 32 },
  centred: { textAlign: 'center' },
  pressed: { opacity: 0.6 },
  rule: { height: 1, marginVertical: 16, opacity: 0.3 },
});
