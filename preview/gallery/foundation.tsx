import { Button } from '@foundation/buttons/Button';
import { FullWidthButton } from '@foundation/buttons/FullWidthButton';
import { TextButton } from '@foundation/buttons/TextButton';
import { GenericIcon } from '@foundation/icons/GenericIcon';
import { Text } from '@foundation/text/Text';
import { BaseTheme, type ColorMode } from '@foundation/theme/BaseTheme';
import { ThemeProvider, useTheme } from '@foundation/theme/ThemeProvider';
import type { TextVariant } from '@foundation/theme/typography';
import { Circle, Svg } from '@platform/Svg';
import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import type { GalleryEntry } from './GalleryEntry';

/** The same content in both colour modes, one below the other. */
function inBothModes(Content: ComponentType) {
  return () =>
    (['light', 'dark'] satisfies ColorMode[]).map(mode => (
      <ThemeProvider key={mode} theme={BaseTheme} colorMode={mode}>
        <View style={{ gap: 12, padding: 16, backgroundColor: BaseTheme.colors[mode].background_Primary }}>
          <Content />
        </View>
      </ThemeProvider>
    ));
}

const VARIANTS = ['primary', 'positive', 'secondary', 'tertiary'];

function Buttons() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  return (
    <>
      <Text>{`Accepted presses: ${presses}`}</Text>
      {VARIANTS.map(variant => (
        <Button key={variant} variant={variant} onPress={press}>
          {variant}
        </Button>
      ))}
      <Button isDisabled onPress={press}>
        disabled
      </Button>
      <Button buttonSize="small" onPress={press}>
        small
      </Button>
      <Button buttonSize="large" onPress={press}>
        large
      </Button>
      <Button variant="primaryWithDelayedLoading" onPress={press}>
        presses itself
      </Button>
      <Button variant="secondary" onPress={press}>
        a long label that finds no room on one line takes a second one
      </Button>
    </>
  );
}

const FullWidthButtons = () => (
  <>
    {VARIANTS.map(variant => (
      <FullWidthButton key={variant} variant={variant} subLabel="with a second line">
        {variant}
      </FullWidthButton>
    ))}
    <FullWidthButton outlinedIcon={<GenericIcon Icon={Ring} strokeColor="text_Button_Primary" />}>
      with an icon and a label too long for one line
    </FullWidthButton>
    <FullWidthButton isDisabled>disabled</FullWidthButton>
  </>
);

const TextButtons = () => (
  <>
    <TextButton buttonSize="medium">medium</TextButton>
    <TextButton>small</TextButton>
    <TextButton isDisabled>disabled</TextButton>
  </>
);

const Texts = () => (
  <>
    {(Object.keys(BaseTheme.typography) as TextVariant[]).map(variant => (
      <Text key={variant} variant={variant} color="text_Highest_Emphasis">
        {variant}
      </Text>
    ))}
  </>
);

function Colors() {
  const { colors } = useTheme();
  return Object.entries(colors).map(([name, backgroundColor]) => (
    <View key={name} style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
      <View
        style={{
          width: 40,
          height: 24,
          borderRadius: 4,
          borderWidth: 1,
          borderColor: colors.border_Tertiary,
          backgroundColor,
        }}
      />
      <Text>{name}</Text>
    </View>
  ));
}

const Ring = ({ strokeColor, fillColor }: { strokeColor?: string; fillColor?: string }) => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Circle cx={12} cy={12} r={8} stroke={strokeColor} strokeWidth={4} fill={fillColor} />
  </Svg>
);

export const ENTRIES: GalleryEntry[] = [
  { id: 'foundation-buttons', title: 'Button', Component: inBothModes(Buttons) },
  { id: 'foundation-full-width-buttons', title: 'FullWidthButton', Component: inBothModes(FullWidthButtons) },
  { id: 'foundation-text-buttons', title: 'TextButton', Component: inBothModes(TextButtons) },
  { id: 'foundation-texts', title: 'Text', Component: inBothModes(Texts) },
  { id: 'foundation-colors', title: 'Colours', Component: inBothModes(Colors) },
];
