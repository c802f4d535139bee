import { Provider } from '@storefront/design/Provider';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { GalleryEntry } from './GalleryEntry';
import { SECTIONS } from './sections';

const query = new URLSearchParams(location.search);

/** `?app=gallery` lists the sections, `&section=…` shows one, `&entry=…` one entry alone, `&theme=dark` in the dark. */
export function Gallery() {
  const section = query.get('section');
  const [entries, setEntries] = useState<GalleryEntry[]>([]);

  useEffect(() => {
    if (section) SECTIONS[section]?.().then(setEntries);
  }, [section]);

  if (!section) {
    return Object.keys(SECTIONS).map(name => (
      <Text key={name} accessibilityRole="link" {...{ href: `?app=gallery&section=${name}` }}>
        {name}
      </Text>
    ));
  }

  const wanted = query.get('entry');
  return (
    <Provider theme={query.get('theme') ?? 'light'}>
      <Page>
        {entries
          .filter(({ id }) => !wanted || id === wanted)
          .map(({ id, title, Component }) => (
            <View key={id} testID={`gallery-${id}`} style={{ padding: 16, gap: 12 }}>
              <Text category="b3" weight="bold" color="medium" accessibilityRole="header">
                {title}
              </Text>
              <Component />
            </View>
          ))}
      </Page>
    </Provider>
  );
}

function Page({ children }: { children: ReactNode }) {
  const { value } = useTheme();
  return <ScrollView style={{ backgroundColor: value['color-background-primary'] }}>{children}</ScrollView>;
}
