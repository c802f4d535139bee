import { LinearGradient } from '@platform/LinearGradient';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { hexToRGB } from '@storefront/design/theme/hexToRGB';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { RenderHTMLCommon } from '@storefront/ui-kit/rich-text/RenderHTMLCommon';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CHANNEL_ICON_MAP, DEFAULT_CHANNEL_ICON, getProductDurationText } from '../../data/serviceTexts';
import { ARD_EVENTS } from '../../events';
import { Section } from './Section';

type Props = { product: ProductRecord };

const PRODUCT_DETAILS_TITLE: Record<string, string> = {
  DIGITAL: 'What will you get?',
  PLAN: 'Plan Details',
  APPOINTMENT: 'Meeting Details',
};

const BREAKDOWN_TITLE: Record<string, string> = {
  PLAN: 'Plan breakdown',
  APPOINTMENT: 'Meeting breakdown',
};

/** Explains what a shopper gets who buys something that isn't delivered. */
export function HowItWorks({ product }: Props) {
  const { value } = useTheme();
  const { storeId } = useStoreInfo();
  const { id: productId, name, productType = '' } = product;
  const { digitalAssetInfo, productDuration, serviceDeliveryChannels, serviceDeliveryInfo } = product;
  const context = { storeId, productId };
  const duration = getProductDurationText(productDuration);
  const isService = productType in BREAKDOWN_TITLE;

  const blocks: Record<string, ReactNode> = {
    asset: digitalAssetInfo?.type && (
      <Text category="b2">
        {'You will receive a '}
        <Text category="b2" weight="bold">
          {digitalAssetInfo.extension || digitalAssetInfo.type}
        </Text>
        {` of ${name} once your payment is done`}
      </Text>
    ),
    duration:
      duration &&
      (isService ? (
        <Labelled label="Duration">
          <Text category="b2" weight="bold" color="high">
            {duration}
          </Text>
        </Labelled>
      ) : (
        <Text category="b2" color="medium">
          {duration}
        </Text>
      )),
    channels: serviceDeliveryChannels?.length ? (
      <Labelled label="Communication Channels">
        <View style={styles.channels}>
          {serviceDeliveryChannels.map(channel => (
            <Channel key={channel} channel={channel} />
          ))}
        </View>
      </Labelled>
    ) : null,
    breakdown: isService && serviceDeliveryInfo && (
      <Labelled label={BREAKDOWN_TITLE[productType] ?? ''}>
        <RenderHTMLCommon html={serviceDeliveryInfo} />
      </Labelled>
    ),
  };
  return (
    <Section
      title={PRODUCT_DETAILS_TITLE[productType] ?? 'Details'}
      testID="show-it-works"
      onPress={() => Analytics.clickEvent({ category: ARD_EVENTS.HOW_IT_WORKS, context })}
    >
      <InView
        // Logged as a view of the details.
        onChange={isInView =>
          isInView && Analytics.impressionEvent({ category: ARD_EVENTS.DETAILS, context })
        }
        style={styles.blocks}
      >
        {Object.entries(blocks)
          .filter(([, block]) => block)
          .map(([key, block], at) => (
            <Fragment key={key}>
              {at > 0 && <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />}
              {block}
            </Fragment>
          ))}
      </InView>
    </Section>
  );
}

const Labelled = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.labelled}>
    <Text category="b2" color="low" numberOfLines={1}>
      {label}
    </Text>
    {children}
  </View>
);

function Channel({ channel }: { channel: string }) {
  const { value } = useTheme();
  const { text, icon } = CHANNEL_ICON_MAP[channel.toUpperCase()] ?? {
    text: channel,
    icon: DEFAULT_CHANNEL_ICON,
  };
  const { red, green, blue } = hexToRGB(value['color-primary-25']);
  const tint = (opacity: number) => `rgba(${red}, ${green}, ${blue}, ${opacity})`;
  return (
    <LinearGradient
      colors={[tint(0), tint(1)]}
      start={{ x: 1, y: 1 }}
      end={{ x: 0.1, y: 1 }}
      style={styles.channel}
    >
      <SvgIcon icon={icon} width={16} height={16} color={value.background_Button_Primary} />
      <Text category="b2" weight="medium">
        {text}
      </Text>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 16, marginTop: 16 },
  line: { marginTop: 0 },
  labelled: { gap: 8 },
  channels: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  channel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopLeftRadius: 32,
    borderBottomLeftRadius: 32,
  },
});
