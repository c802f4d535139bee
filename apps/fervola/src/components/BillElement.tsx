import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text, type TextProps } from '@fervola/design/text/Text';
import { getVariant } from '@fervola/design/utilities/getVariant';
import { memo } from 'react';
import { type ImageStyle, Pressable, StyleSheet, View } from 'react-native';
import { BillDivider } from './BillDivider';

type ServerTextStyle = { variant?: string | null; color?: string | null };

type Props = {
  leftText?: string | null;
  leftTextStyle?: (ServerTextStyle & { isUnderLine?: boolean | null; isClickable?: boolean | null }) | null;
  allowParserForLeftText?: boolean | null;
  leftTextParserDictionary?: TextProps['parserDictionary'];
  /** Stands before the label. */
  offerTitle?: string | null;
  offerUrl?: string | null;
  offerLogoStyle?: ImageStyle & { width?: number; height?: number };
  leftSubtext?: { text?: string | null; textColor?: string | null } | null;
  /** Used where `leftSubtext` has no text. */
  subtitle?: string | null;
  subtitleColor?: string | null;
  /** The diner pressed a label that the server made pressable. */
  toolTipClicked?: () => void;
  rightText?: string | null;
  rightTextStyle?: ServerTextStyle | null;
  strikeThroughAmount?: string | null;
  testID?: string;
};

/** One line of a bill: a label and its amount. */
export const BillElement = memo(function BillElement({
  leftText,
  leftTextStyle,
  allowParserForLeftText,
  leftTextParserDictionary,
  offerTitle,
  offerUrl,
  offerLogoStyle,
  leftSubtext,
  subtitle,
  subtitleColor,
  toolTipClicked,
  rightText,
  rightTextStyle,
  strikeThroughAmount,
  testID,
}: Props) {
  const explain = leftTextStyle?.isClickable ? toolTipClicked : undefined;
  const secondLine = leftSubtext?.text || subtitle;

  return (
    <View style={styles.line}>
      <View style={styles.left}>
        {!!offerUrl && (
          <ImageWithLoader
            imageUrl={formatCloudinaryUrl(offerUrl, offerLogoStyle?.width)}
            width={offerLogoStyle?.width}
            height={offerLogoStyle?.height}
            resizeMode="cover"
            customStyles={[styles.logo, offerLogoStyle]}
          />
        )}
        <Pressable
          accessibilityRole={explain && 'button'}
          disabled={!explain}
          onPress={explain}
          style={styles.label}
        >
          <Text
            variant={getVariant(leftTextStyle?.variant, 'body_B2_Med')}
            color={leftTextStyle?.color || 'text_Med_Emphasis'}
            numberOfLines={1}
            allowParser={allowParserForLeftText}
            parserDictionary={leftTextParserDictionary}
          >
            {offerTitle ? `${offerTitle} ${leftText ?? ''}` : leftText}
          </Text>
          {!!secondLine && (
            <Text
              variant="body_B2_Med"
              color={leftSubtext?.textColor || subtitleColor || 'positive'}
              style={styles.secondLine}
            >
              {secondLine}
            </Text>
          )}
          {leftTextStyle?.isUnderLine && <BillDivider dividerCustomStyle={styles.underline} />}
        </Pressable>
      </View>
      <View style={styles.right}>
        {!!strikeThroughAmount && (
          <Text testID={testID} variant="captionText" color="text_Button_Disabled" style={styles.struck}>
            {strikeThroughAmount}
          </Text>
        )}
        <Text
          testID={testID}
          variant={getVariant(rightTextStyle?.variant, 'body_B2_Bold')}
          color={rightTextStyle?.color || 'text_High_Emphasis'}
        >
          {rightText}
        </Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, marginVertical: 6 },
  left: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  logo: { marginRight: 4 },
  label: { flexShrink: 1 },
  secondLine: { fontSize: 12 },
  underline: { height: 1, borderStyle: 'dashed' },
  right: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  struck: { marginRight: 4, textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
});
