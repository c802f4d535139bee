import { platformOS } from '@platform/platformOS';
import { Text } from '@storefront/design/text/Text';
import { type ComponentProps, useState } from 'react';
import { Pressable, type StyleProp, type TextStyle } from 'react-native';
import { cutText } from '../format/cutText';

type TextProps = ComponentProps<typeof Text>;

type Props = {
  text: string;
  /** The number of characters shown at first. */
  maxLengthCount?: number;
  textProps?: TextProps;
  textStyle?: StyleProp<TextStyle>;
  collapsedText?: string;
  expandedText?: string;
  /** Props of the label that expands the text. */
  expandedTextProps?: TextProps;
  /** Props of the label that collapses it again. */
  collapsedTextProps?: TextProps;
  handleToggle?: (expanded: boolean) => void;
  /** Keeps a long text cut, without a label to expand it. */
  canHideCTA?: boolean;
};

export const TRIPLE_DOT = '...';
export const TEST_IDS = {
  CONTENT_ID: 'content-id',
  EXPANDED: 'expanded-state',
  TOGGLE_TEXT: 'toggle-text',
  PRESSABLE: 'pressable',
};

/** Each platform places a pressable inside a text a little above the baseline, by another distance. */
const BELOW_LINE = { web: -4, android: -5, ios: -2 }[platformOS];

export function ReadMoreText({
  text,
  maxLengthCount = Number.POSITIVE_INFINITY,
  textProps,
  textStyle,
  collapsedText = 'read more',
  expandedText = 'show less',
  expandedTextProps,
  collapsedTextProps,
  handleToggle,
  canHideCTA = false,
}: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  const isLong = text.length > maxLengthCount;
  const look = { ...textProps, style: [textProps?.style, textStyle] };

  const toggle = () => {
    handleToggle?.(!isExpanded);
    setIsExpanded(!isExpanded);
  };

  return (
    <Text {...look}>
      <Text {...look} testID={TEST_IDS.CONTENT_ID}>
        {isLong && !isExpanded ? cutText(text, maxLengthCount) : text}
      </Text>
      {isLong && !isExpanded && (
        <Text {...look} testID={TEST_IDS.EXPANDED}>
          {TRIPLE_DOT}
        </Text>
      )}
      {/* Outside the pressable, which would otherwise start a wrapped line with the space. */}
      {isLong && !canHideCTA && ' '}
      {isLong && !canHideCTA && (
        <Pressable
          accessibilityRole="button"
          hitSlop={{ right: 4, bottom: 8, top: 4 }}
          onPress={toggle}
          testID={TEST_IDS.PRESSABLE}
        >
          <Text
            {...(isExpanded ? collapsedTextProps : expandedTextProps)}
            testID={TEST_IDS.TOGGLE_TEXT}
            style={[
              { marginBottom: BELOW_LINE },
              (isExpanded ? collapsedTextProps : expandedTextProps)?.style,
            ]}
          >
            {isExpanded ? expandedText : collapsedText}
          </Text>
        </Pressable>
      )}
    </Text>
  );
}
