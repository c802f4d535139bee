import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { CHANNEL_ICON_MAP, getProductDurationText } from '@storefront/features/product/data/serviceTexts';
import { VariantsLabelWithSize } from '@storefront/ui-kit/widgets/VariantsLabelWithSize';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { ProductRecord } from '../data/CatalogView';

/**
 * A product's variants; for one that isn't delivered, its file type, or the way and duration of the meeting.
 */
export function ProductFacts({ product, hideVariants }: { product: ProductRecord; hideVariants?: boolean }) {
  const { value } = useTheme();
  const { productType, variantDetails, digitalAssetInfo, serviceDeliveryChannels, productDuration } = product;
  const isService = productType === 'APPOINTMENT' || productType === 'PLAN';
  return (
    <>
      {!hideVariants && <VariantsLabelWithSize options={variantDetails?.options} />}
      {productType === 'DIGITAL' && digitalAssetInfo && <DigitalAssetInfo {...digitalAssetInfo} />}
      {isService && (
        <View style={styles.row}>
          <CommunicationChannel channels={serviceDeliveryChannels} showFirst />
          {serviceDeliveryChannels?.length ? (
            <View style={[styles.separator, { borderColor: value['color-basic-45'] }]} />
          ) : null}
          {productDuration && <ProductDuration {...productDuration} />}
        </View>
      )}
    </>
  );
}

type DigitalAssetProps = { type?: string; extension?: string };

export const DigitalAssetInfo = memo(function DigitalAssetInfo({ type, extension }: DigitalAssetProps) {
  return type && extension ? <Fact text={extension.toUpperCase()} style={styles.below} /> : null;
});

type ChannelProps = { channels?: readonly string[]; showFirst?: boolean };

export const CommunicationChannel = memo(function CommunicationChannel({
  channels = [],
  showFirst,
}: ChannelProps) {
  const names = channels.map(channel => CHANNEL_ICON_MAP[channel]?.text ?? channel);
  if (!names.length) return null;
  return <Fact text={showFirst ? names[0] : names.join(', ')} style={styles.capitalized} />;
});

type DurationProps = { unit?: string; value?: number };

export const ProductDuration = memo(function ProductDuration(duration: DurationProps) {
  const text = getProductDurationText(duration);
  return text ? <Fact text={text} style={styles.lowerCase} /> : null;
});

const Fact = ({ text, style }: { text?: string; style: StyleProp<TextStyle> }) => (
  <Text category="b3" weight="regular" color="low" numberOfLines={1} style={[styles.fact, style]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  separator: { height: 12, marginHorizontal: 4, borderLeftWidth: 0.5 },
  fact: { flexShrink: 1 },
  below: { marginTop: 2 },
  capitalized: { textTransform: 'capitalize' },
  lowerCase: { textTransform: 'lowercase' },
});
