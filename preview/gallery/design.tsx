import { ICONS } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Box } from '@storefront/design/layout/Box';
import { Container } from '@storefront/design/layout/Container';
import { Stack } from '@storefront/design/layout/Stack';
import { Surface } from '@storefront/design/layout/Surface';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Provider } from '@storefront/design/Provider';
import { Text } from '@storefront/design/text/Text';
import { TYPE_RAMP, type TypeCategory } from '@storefront/design/text/typeRamp';
import { generateTheme } from '@storefront/design/theme/generateTheme';
import { ROLES } from '@storefront/design/theme/palette';
import { ThemeRegistry } from '@storefront/design/theme/ThemeRegistry';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ComponentType } from 'react';
import type { GalleryEntry } from './GalleryEntry';

ThemeRegistry.add('teal-store', generateTheme({ primaryColor: '0B7A75' }, 'light'));

/** The same content in several themes: the default ones, and one made of a store's colour. */
function inThemes(Content: ComponentType, themes = ['light', 'dark', 'teal-store']) {
  return () =>
    themes.map(theme => (
      <Provider key={theme} theme={theme}>
        <Page Content={Content} />
      </Provider>
    ));
}

function Page({ Content }: { Content: ComponentType }) {
  const { value } = useTheme();
  return (
    <Box
      gap="space-medium"
      ph="space-medium"
      pv="space-large"
      style={{ backgroundColor: value['color-background-primary'] }}
    >
      <Content />
    </Box>
  );
}

const Icons = () => (
  <Box direction="row" style={{ flexWrap: 'wrap' }}>
    {Object.entries(ICONS).map(([icon, drawing]) => (
      <Box key={icon} alignItems="center" gap="space-x-small" pv="space-small" style={{ width: 110 }}>
        <Box direction="row" alignItems="center" gap="space-small">
          <SvgIcon icon={icon} width={drawing?.box ? 60 : 40} height={40} />
          <SvgIcon icon={icon} width={16} height={16} />
        </Box>
        <Text category="b4" numberOfLines={1}>
          {icon}
        </Text>
      </Box>
    ))}
  </Box>
);

const EMPHASES = [
  'highest',
  'high',
  'medium',
  'low',
  'lowest',
  'primary',
  'critical',
  'warning',
  'success',
] as const;

const Texts = () => (
  <>
    {(Object.keys(TYPE_RAMP) as TypeCategory[]).map(category => (
      <Box key={category} direction="row" gap="space-medium" alignItems="baseline">
        <Text category={category}>{`${category} regular`}</Text>
        <Text category={category} weight="medium">
          medium
        </Text>
        <Text category={category} weight="bold">
          bold
        </Text>
      </Box>
    ))}
    <Text>
      {'A text '}
      <Text weight="bold" color="highest">
        within a text
      </Text>
      {' runs on in the same line and breaks where the line ends.'}
    </Text>
    {EMPHASES.map(color => (
      <Text key={color} color={color}>
        {color}
      </Text>
    ))}
  </>
);

const SHADES = ['25', '50', '100', '200', '300', '400', '500', '600', '700', '800', '900'] as const;
const BASICS = ['0', '5', '15', '30', '45', '60', '75', '100'] as const;

function Palette() {
  const { value } = useTheme();
  const rows = [
    { name: 'basic', colors: BASICS.map(step => [step, value[`color-basic-${step}`]]) },
    { name: 'basic-alpha', colors: BASICS.map(step => [step, value[`color-basic-alpha-${step}`]]) },
    ...ROLES.map(name => ({ name, colors: SHADES.map(shade => [shade, value[`color-${name}-${shade}`]]) })),
  ];
  return rows.map(({ name, colors }) => (
    <Stack key={name} spacing="space-xx-small">
      <Text category="b3">{name}</Text>
      <Box direction="row">
        {colors.map(([shade, backgroundColor]) => (
          <Box key={shade} flex={1} style={{ height: 32, backgroundColor }} />
        ))}
      </Box>
    </Stack>
  ));
}

const Surfaces = () => (
  <Box direction="row" gap="space-x-large" style={{ flexWrap: 'wrap' }}>
    {[0, 1, 2, 4, 8, 16, 24].map(elevation => (
      <Surface key={elevation} elevation={elevation} style={{ padding: 20, borderRadius: 12 }}>
        <Text>{elevation}</Text>
      </Surface>
    ))}
  </Box>
);

function Layout() {
  const size = useScreenSize();
  return (
    <Container style={{ backgroundColor: '#FAEBE9' }}>
      <Stack spacing="space-small" dividerSpacing="space-small" divider={<Rule />}>
        <Text>{`The page column on a screen of size "${size}"`}</Text>
        <Stack direction="row" spacing={{ lg: 32, default: 8 }}>
          {['one', 'two', 'three'].map(name => (
            <Box key={name} ph="space-medium" pv="space-x-small" style={{ backgroundColor: '#FFFFFF' }}>
              <Text>{name}</Text>
            </Box>
          ))}
        </Stack>
        <Text>below the second rule</Text>
      </Stack>
    </Container>
  );
}

const Rule = () => <Box style={{ height: 1, backgroundColor: '#C93220' }} />;

export const ENTRIES: GalleryEntry[] = [
  { id: 'icons', title: 'SvgIcon', Component: inThemes(Icons, ['light']) },
  { id: 'texts', title: 'Text', Component: inThemes(Texts) },
  { id: 'palette', title: 'Theme colours', Component: inThemes(Palette) },
  { id: 'surfaces', title: 'Surface', Component: inThemes(Surfaces, ['light', 'dark']) },
  { id: 'layout', title: 'Container, Stack, Box', Component: inThemes(Layout, ['light']) },
];
