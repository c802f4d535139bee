import { Dimensions, StyleSheet, Text, TextInput, type TextProps, type TextStyle } from 'react-native';

type Drawn = { render: (props: TextProps, ref: unknown) => unknown };

/** Enlarges all texts, as the phone's own setting does. React Native Web knows of none. */
export function setTextSize(scale: number) {
  const tell = () => {
    for (const name of ['window', 'screen'] as const) Dimensions.get(name).fontScale = scale;
  };
  tell();
  Dimensions.addEventListener('change', tell);

  for (const component of [Text, TextInput] as unknown as Drawn[]) {
    const { render } = component;
    component.render = (props, ref) =>
      render({ ...props, style: [props.style, enlarged(props, scale)] }, ref);
  }
}

function enlarged({ allowFontScaling = true, maxFontSizeMultiplier, style }: TextProps, scale: number) {
  if (!allowFontScaling) return null;
  const by = Math.min(scale, maxFontSizeMultiplier || scale);
  const { fontSize, lineHeight, letterSpacing }: TextStyle = StyleSheet.flatten(style) ?? {};
  return {
    ...(fontSize && { fontSize: fontSize * by }),
    ...(lineHeight && { lineHeight: lineHeight * by }),
    ...(letterSpacing && { letterSpacing: letterSpacing * by }),
  };
}
