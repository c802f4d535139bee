import {
  ButtonChip,
  CheckboxGroup,
  DropdownChip,
  Icon,
  IconType,
  InlineChip,
  RadioGroup,
  Text,
  VerticalNavigation,
} from '@fervola/design';
import { StyledInlineChip } from '@fervola/design/controls/StyledInlineChip';
import { GradientVariant, LinearGradient } from '@fervola/design/LinearGradient';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { commonStyles } from '@fervola/design/theme/commonStyles';
import { indicatorDotStyles, sliderDotStyles } from '@fervola/design/theme/dotStyles';
import { BaseTheme, LIGHT_THEME } from '@fervola/design/theme/theme';
import { ThemeProvider } from '@foundation/theme/ThemeProvider';
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { GalleryEntry } from './GalleryEntry';

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

export function Frame({ children }: { children: ReactNode }) {
  return (
    <SafeAreaInsetsContext value={NO_INSETS}>
      <ThemeProvider theme={BaseTheme} colorMode={LIGHT_THEME}>
        <View style={[commonStyles.p16, commonStyles.backgroundPrimary, { gap: 12 }]}>{children}</View>
      </ThemeProvider>
    </SafeAreaInsetsContext>
  );
}

const VARIANTS = [
  'header_H2',
  'header_H4_Black',
  'header_H5',
  'subheader_S1_Reg',
  'body_B1_Med',
  'body_B2_Reg',
  'body_B3_Reg',
  'discount_Header_H2',
  'discount_Subheader_S1',
  'V2.heading2.neutral.black',
  'V1.body.B3.Bold',
  'captionText',
] as const;

function Texts() {
  return VARIANTS.map(variant => (
    <Text key={variant} variant={variant} numberOfLines={1}>
      {`${variant} · Flat 20% off on ₹1,250`}
    </Text>
  ));
}

const HIGHLIGHT = {
  em: { tag: Text, props: { variant: 'body_B2_Bold', color: 'primary' } },
  default: { tag: Text },
};
const TERMS =
  '<ol><li>Valid on the total bill, taxes and service charge included, at this restaurant only</li><li>Not valid on 31 December</li></ol>';

function Markup() {
  return (
    <>
      <Text allowParser variant="body_B2_Reg">
        {'Save <em>20%</em> today, <u>every day</u> till <i>midnight</i>'}
      </Text>
      <Text allowParser variant="body_B2_Reg" parserDictionary={HIGHLIGHT}>
        {'Save <em>20%</em> with a colour of the screen’s own'}
      </Text>
      <Text allowParser>{TERMS}</Text>
      <Text allowParser>{TERMS.replaceAll('ol>', 'ul>')}</Text>
    </>
  );
}

function Gradients() {
  return (
    <>
      <View style={[commonStyles.row, commonStyles.wrap, { gap: 8 }]}>
        {Object.entries(GRADIENT_COLORS).map(([name, colors]) => (
          <LinearGradient
            key={name}
            colors={colors}
            style={[
              commonStyles.cornerSmall_x,
              commonStyles.bw1,
              commonStyles.borderTertiary,
              { width: 76, height: 56, backgroundColor: '#9FB7C9' },
            ]}
          />
        ))}
      </View>
      <LinearGradient
        colors={GRADIENT_COLORS.primary}
        gradientType={GradientVariant.horizontal}
        angle={279.24}
        style={[commonStyles.cornerSmall_x, commonStyles.p10]}
      >
        <Text color="text_inverse_Highest_Emphasis">At an angle of 279.24°</Text>
      </LinearGradient>
    </>
  );
}

function Dots() {
  return (
    <>
      <View style={commonStyles.row}>
        <View style={sliderDotStyles.dotHighlightedView} />
        <View style={sliderDotStyles.dotNormalView} />
        <View style={sliderDotStyles.dotNormalView} />
        <View style={sliderDotStyles.dotDisabledView} />
        <View style={sliderDotStyles.dotWhiteView} />
      </View>
      <View style={[commonStyles.row, commonStyles.alignItemsCenter, { gap: 4 }]}>
        <View style={indicatorDotStyles.dotHighlightedViewSmall}>
          <Text variant="captionText" color="text_inverse_Highest_Emphasis">
            2/8
          </Text>
        </View>
        <View style={indicatorDotStyles.dotNormalView} />
        <View style={indicatorDotStyles.dotNormalView} />
      </View>
      <View style={[commonStyles.row, { gap: 16, flexWrap: 'wrap' }]}>
        {(['boxShadow', 'boxShadow2', 'boxShadow3'] as const).map(name => (
          <View key={name} style={[commonStyles[name], commonStyles.cornerSmall, commonStyles.p16]}>
            <Text>{name}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

const SORTS = [
  { id: 'relevance', parentId: 'sort', label: 'Relevance (Default)' },
  { id: 'rating', parentId: 'sort', label: 'Rating' },
  { id: 'distance', parentId: 'sort', label: 'Distance, from the place that you chose on the map' },
];
const VEG_FIRST = { id: 'veg', parentId: 'sort', label: 'Pure Veg <icon> first' };

const Leaf = () => (
  <View style={{ width: 12, height: 12, borderRadius: 6, backgroundColor: COLORS.light.positive }} />
);

/** The element that a screen draws in every row; here it shows only where the label has an icon. */
const OptionLeaf = ({ item }: { item?: { label?: string | null } }) =>
  item?.label?.includes('<icon>') ? <Leaf /> : null;

function Radios() {
  const [chosen, setChosen] = useState('rating');
  const list = {
    items: SORTS,
    selectedFilterMap: { sort: { [chosen]: true } },
    onItemPress: ({ id }: (typeof SORTS)[number]) => setChosen(id),
    leftComponent: <OptionLeaf />,
  };
  return (
    <>
      <RadioGroup {...list} items={[...SORTS, VEG_FIRST]} />
      <RadioGroup
        {...list}
        isIconRight={false}
        radioTextLines={1}
        customStyle={{ radioSvgIconLeft: { marginLeft: 'auto' } }}
      />
    </>
  );
}

const CUISINES = [
  'North Indian',
  'Chinese',
  'Thai <icon>',
  'Coastal and Konkani seafood of the west coast',
].map(label => ({ id: label, parentId: 'cuisines', label }));

function useChoices(first: string) {
  const [chosen, setChosen] = useState<Record<string, boolean>>({ [first]: true });
  const toggle = (id: string) => setChosen({ ...chosen, [id]: !chosen[id] });
  return [chosen, toggle] as const;
}

function Checkboxes() {
  const [cuisines, toggle] = useChoices('Chinese');
  return (
    <CheckboxGroup
      items={CUISINES}
      selectedFilterMap={{ cuisines }}
      leftComponent={<OptionLeaf />}
      onItemPress={({ id }) => toggle(id)}
    />
  );
}

const Badge = ({ children }: { children: ReactNode }) => (
  <View
    style={[
      commonStyles.centerAlign,
      { width: 18, height: 18, borderRadius: 9, backgroundColor: COLORS.light.primary },
    ]}
  >
    <Text variant="captionText" color="text_Button_Primary">
      {children}
    </Text>
  </View>
);

function FilterBar() {
  const [isOpen, setIsOpen] = useState(false);
  const [sort, setSort] = useState(SORTS[0]);
  const [chosen, toggle] = useChoices('Rated 4+');
  const count = Object.values(chosen).filter(Boolean).length;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ gap: 8 }}>
      <ButtonChip
        label="Filters"
        isSelected={count > 0}
        leftIcon={count > 0 && <Badge>{count}</Badge>}
        rightIcon={<Icon type={IconType.filter} size={16} />}
        onPress={() => {}}
      />
      <DropdownChip
        dropdownList={SORTS}
        isDropdownOpen={isOpen}
        onDropdownPress={() => setIsOpen(true)}
        onDropdownClose={() => setIsOpen(false)}
        onDropdownSelect={setSort}
        closeOnOverlayClick
        selectedFilters={sort && { sort: { [sort.id]: true } }}
        selectedSortItem={sort && { title: sort.label, selected: true, defaultSelection: sort === SORTS[0] }}
      />
      {['Rated 4+', 'Pure Veg <icon>', 'Book a table'].map(label => (
        <InlineChip
          key={label}
          label={label}
          isSelected={chosen[label]}
          leftIcon={<Leaf />}
          onPress={toggle}
        />
      ))}
    </ScrollView>
  );
}

function Chips() {
  return (
    <View style={[commonStyles.row, commonStyles.wrap, { gap: 8 }]}>
      <InlineChip
        label="Tab"
        isSelected
        isBaseChip
        customStyle={{ paddingVertical: 5, textVariant: 'body_B3_Med' }}
      />
      <InlineChip
        label="Coloured"
        customStyle={{
          unselectedBgColor: '#FFF0E8',
          unselectedBorderColor: '#FF5200',
          unselectedTextColor: '#FF5200',
        }}
      />
      <StyledInlineChip>
        <Text>Frame</Text>
        <Icon type={IconType.chevronDown} size={12} styles={commonStyles.ml4} />
      </StyledInlineChip>
      <ButtonChip label="A recent search that is far too long for any phone of today, however wide" />
    </View>
  );
}

const CATEGORIES = [
  { id: 'quick', label: 'Quick Selection' },
  { id: 'sort', label: 'Sort', anyFilterSelected: true },
  { id: 'cuisines', label: 'Cuisines and specialities of the house', anyFilterSelected: true },
];

function FilterBox() {
  const [selected, setSelected] = useState<string | number>('cuisines');
  return (
    <View style={{ marginHorizontal: -16 }}>
      <VerticalNavigation
        items={CATEGORIES}
        selectedItemID={selected}
        onChangeSelectedItem={(_index, id) => setSelected(id)}
        content={selected === 'sort' ? <Radios /> : <Checkboxes />}
      />
    </View>
  );
}

export const ENTRIES: GalleryEntry[] = [
  { id: 'texts', title: 'Texts', Component: Texts },
  { id: 'markup', title: 'Markup', Component: Markup },
  { id: 'gradients', title: 'Gradients', Component: Gradients },
  { id: 'dots', title: 'Dots and shadows', Component: Dots },
  { id: 'filter-bar', title: 'Filter bar', Component: FilterBar },
  { id: 'chips', title: 'Chips', Component: Chips },
  { id: 'radios', title: 'Radio group', Component: Radios },
  { id: 'checkboxes', title: 'Checkbox group', Component: Checkboxes },
  { id: 'filter-box', title: 'Vertical navigation', Component: FilterBox },
];
