import { Text } from '@storefront/design/text/Text';
import { memo, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useLinking } from '../feedback/useLinking';
import { CdnImage } from '../media/CdnImage';
import { type Line, type Run, richTextOf } from './richText';

type Props = {
  /** HTML or plain text. */
  html?: string;
  bodyStyle?: StyleProp<TextStyle>;
};

/** Draws a seller's text in the storefront's fonts. */
export const RenderHTMLCommon = memo(function RenderHTMLCommon({ html = '', bodyStyle }: Props) {
  const lines = useMemo(() => richTextOf(html), [html]);
  if (!html) return null;
  return (
    <View>
      {lines.map((line, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines of one text never move
        <DrawnLine key={at} {...line} bodyStyle={bodyStyle} />
      ))}
    </View>
  );
});

const PICTURE_SIZE = 240;

function DrawnLine({ runs, isHeading, marker, depth, picture, bodyStyle }: Line & Pick<Props, 'bodyStyle'>) {
  if (picture) return <DrawnPicture id={picture} />;
  const words = (
    <Text
      category="b2"
      weight={isHeading ? 'bold' : 'regular'}
      accessibilityRole={isHeading ? 'header' : undefined}
      style={[isHeading && styles.heading, bodyStyle, depth > 0 && styles.entry]}
    >
      {runs.map((run, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: as above
        <DrawnRun key={at} {...run} />
      ))}
    </Text>
  );
  if (!depth) return words;
  return (
    <View style={[styles.row, { paddingLeft: (depth - 1) * INDENT }]}>
      <Text category="b2" style={[styles.marker, bodyStyle]}>
        {marker}
      </Text>
      {words}
    </View>
  );
}

/** A picture that fails to load leaves no gap. */
function DrawnPicture({ id }: { id: string }) {
  const [isBroken, setIsBroken] = useState(false);
  if (isBroken) return null;
  return (
    <CdnImage
      id={id}
      width={PICTURE_SIZE}
      height={PICTURE_SIZE}
      resizeMode="cover"
      onError={() => setIsBroken(true)}
      style={styles.picture}
    />
  );
}

function DrawnRun({ text, marks, link }: Run) {
  const openLink = useLinking();
  const has = (mark: Run['marks'][number]) => marks.includes(mark);
  const decoration = [(link || has('underlined')) && 'underline', has('struck') && 'line-through'];
  if (!marks.length && !link) return text;
  return (
    <Text
      category="b2"
      weight={has('bold') ? 'bold' : undefined}
      color={link ? 'text_Button_Secondary' : undefined}
      accessibilityRole={link ? 'link' : undefined}
      onPress={link ? () => openLink(link) : undefined}
      style={{
        fontStyle: has('italic') ? 'italic' : 'normal',
        textDecorationLine: (decoration.filter(Boolean).join(' ') ||
          'none') as TextStyle['textDecorationLine'],
      }}
    >
      {text}
    </Text>
  );
}

const INDENT = 20;

const styles = StyleSheet.create({
  heading: { marginBottom: 4 },
  row: { flexDirection: 'row' },
  marker: { minWidth: INDENT },
  entry: { flex: 1, minWidth: 0 },
  picture: { alignSelf: 'center', marginVertical: 20, borderRadius: 8 },
});
