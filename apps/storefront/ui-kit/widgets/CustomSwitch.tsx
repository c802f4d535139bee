import { spacePress } from '@platform/spacePress';
import { Stack } from '@storefront/design/layout/Stack';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { memo, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

export enum SelectedOption {
  Option1 = 1,
  Option2 = 2,
}

type Props = {
  option1: string;
  option2: string;
  /** The option that is selected at first; later the switch keeps its own state. */
  selectedOption?: SelectedOption;
  onSelectSwitch: (option: SelectedOption) => void;
};

/** Two options side by side, one of them selected. */
export const CustomSwitch = memo(function CustomSwitch({
  option1,
  option2,
  selectedOption = SelectedOption.Option1,
  onSelectSwitch,
}: Props) {
  const { value } = useTheme();
  const [selected, setSelected] = useState(selectedOption);
  const ground = value['color-basic-15'];

  const half = (option: SelectedOption, label: string) => {
    const isSelected = selected === option;
    const select = () => {
      setSelected(option);
      onSelectSwitch(option);
    };
    return (
      <Pressable
        role="radio"
        aria-checked={isSelected}
        onPress={select}
        {...spacePress(select)}
        style={[styles.half, { backgroundColor: isSelected ? value['color-basic-0'] : ground }]}
      >
        <Text
          category="b2"
          weight={isSelected ? 'bold' : 'regular'}
          color={isSelected ? 'color-primary-400' : 'color-basic-60'}
          numberOfLines={1}
        >
          {label}
        </Text>
      </Pressable>
    );
  };

  return (
    <Stack
      direction="row"
      alignItems="center"
      role="radiogroup"
      style={[styles.frame, { borderColor: ground, backgroundColor: ground }]}
    >
      {half(SelectedOption.Option1, option1)}
      {half(SelectedOption.Option2, option2)}
    </Stack>
  );
});

const styles = StyleSheet.create({
  frame: { width: '100%', height: 37, borderWidth: 1, borderRadius: 10, padding: 2 },
  half: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 10,
  },
});
