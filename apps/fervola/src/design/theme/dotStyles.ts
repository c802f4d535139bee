import { StyleSheet } from 'react-native';
import { COLORS } from './colors';

const { light, custom } = COLORS;

/** The dots under a slider. */
export const sliderDotStyles = StyleSheet.create({
  dotHighlightedView: { height: 6, width: 6, backgroundColor: custom.orange, marginHorizontal: 3 },
  dotNormalView: {
    height: 4,
    width: 4,
    backgroundColor: light.border_Secondary,
    marginHorizontal: 3,
    marginTop: 1,
    alignSelf: 'center',
  },
  dotWhiteView: { height: 6, width: 6, backgroundColor: light.border_Secondary, marginHorizontal: 3 },
  dotDisabledView: { height: 6, width: 6, backgroundColor: light.text_Button_Disabled, marginHorizontal: 3 },
});

const pill = {
  height: 18,
  backgroundColor: custom.grey75,
  borderRadius: 10,
  justifyContent: 'center',
  alignItems: 'center',
} as const;

/** A pill that holds the page's number, among plain dots. */
export const indicatorDotStyles = StyleSheet.create({
  dotHighlightedView: { ...pill, width: 38 },
  dotHighlightedViewSmall: { ...pill, width: 33 },
  dotNormalView: {
    height: 7,
    width: 7,
    backgroundColor: custom.grey60,
    marginTop: 1,
    alignSelf: 'center',
    opacity: 0.5,
    borderRadius: 3.5,
  },
});
