import { useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import type { GalleryEntry } from './GalleryEntry';
import { SECTIONS } from './sections';

const query = new URLSearchParams(location.search);

/** `?app=gallery` lists the sections, `&section=…` shows one, `&entry=…` one entry alone. */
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
    <ScrollView>
      {entries
        .filter(({ id }) => !wanted || id === wanted)
        .map(({ id, title, Component }) => (
          <View key={id} testID={`gallery-${id}`} style={{ padding: 16 }}>
            <Text accessibilityRole="header">{title}</Text>
            <Component />
          </View>
        ))}
    </ScrollView>
  );
}
