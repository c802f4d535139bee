import { Image, type ImageStyle, Text, type TextStyle, View } from 'react-native';

type Place = { left: number; top: number; width: number; height: number };

/** Texts, pictures and drawings with their places: what `npm run bench` has seen in an app. */
type BareContent = {
  texts: { text: string; place: Pick<Place, 'left' | 'top'>; style: TextStyle }[];
  pictures: { uri: string; place: Place; style: ImageStyle }[];
  drawings: { viewBox: string; fill?: string; shapes: string; place: Place }[];
};

declare global {
  interface Window {
    bareContent?: BareContent;
  }
}

/** Draws what an app draws, without the app: the measure of how fast a start can be. */
export function BarePage() {
  const { texts = [], pictures = [], drawings = [] } = window.bareContent ?? {};
  return (
    <View style={{ flex: 1 }}>
      {pictures.map(({ uri, place, style }, index) => (
        <Image
          // biome-ignore lint/suspicious/noArrayIndexKey: the page never changes
          key={index}
          source={{ uri }}
          style={[{ position: 'absolute', ...place }, style]}
        />
      ))}
      {drawings.map(({ viewBox, fill, shapes, place }, index) => (
        <svg
          // biome-ignore lint/suspicious/noArrayIndexKey: the page never changes
          key={index}
          viewBox={viewBox}
          fill={fill}
          style={{ position: 'absolute', ...place }}
          // biome-ignore lint/security/noDangerouslySetInnerHtml: the app's own shapes, read from its page
          dangerouslySetInnerHTML={{ __html: shapes }}
        />
      ))}
      {texts.map(({ text, place, style }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the page never changes
        <Text key={index} style={[{ position: 'absolute', ...place }, style]}>
          {text}
        </Text>
      ))}
    </View>
  );
}
