import { LinearGradient } from '@platform/LinearGradient';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useDownloadFile } from '@storefront/features/orders/data/useDownloadFile';
import {
  type DigitalAssetInfo,
  getOrderColor,
  getTextsByProductType,
  MEET_JOIN_BUTTON_TEXT,
  type ProductType,
  useItemsGist,
  type WidgetOrderItem,
} from '@storefront/features/orders/data/widgetOrderTexts';
import { STORE_BRAND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { PressableCard } from '../PressableCard';
import { useCtaHandler } from '../useCtaHandler';
import type { CtaRecord } from '../widgetRecord';
import { orderLogo } from './orderLogo';

const COPIES = { DOWNLOAD: 'Download', VIEW_LINK: 'View Link' };

export type OrderCard = {
  id: string;
  slug?: string;
  cta?: CtaRecord;
  status?: string;
  subStatus?: string;
  orderType?: ProductType;
  storeName?: string;
  brandImage?: string;
  items?: WidgetOrderItem[];
  appointmentLink?: string;
  cancellationReason?: string;
};

type Props = {
  cta?: CtaRecord;
  slug?: string;
  item: OrderCard;
  /** The card's place among the orders. */
  index: number;
  digitalAssetInfo?: DigitalAssetInfo;
  sendImpressionEvent?: (isVisible: boolean, index: number) => void;
  sendClickEvent?: (index: number) => void;
  sendDownloadClickEvent?: (index: number) => void;
  sendJoinClickEvent?: (index: number) => void;
};

export const DEFAULTS = {
  CARD_HEIGHT: 90,
  CARD_WIDTH: 140,
  GRADIENT_COLORS: ['#F2F3F3', 'rgba(246, 247, 247, 0.00)'],
} as const;

const ACTION = 'order-action';
const UNPAID = /^(TXN|PAYMENT)_/;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

/** An order: its store and products, its state, and its one button. */
export const TrackWidgetCard = memo(function TrackWidgetCard({
  cta,
  slug,
  item,
  index,
  digitalAssetInfo,
  sendImpressionEvent,
  sendClickEvent,
  sendDownloadClickEvent,
  sendJoinClickEvent,
}: Props) {
  const { value } = useTheme();
  const openCta = useCtaHandler();
  const openLink = useLinking();
  const download = useDownloadFile();
  const gist = useItemsGist(item.items);
  const { status, subStatus = '', orderType = 'PHYSICAL', storeName = '', appointmentLink } = item;
  if (!status) return null;

  const { title, description } = getTextsByProductType({
    storeName,
    cancellationReason: item.cancellationReason,
    productType: orderType,
    subStatus,
  });
  const color = getOrderColor(status, subStatus);
  const outline = { borderColor: value['color-basic-alpha-15'] };

  let action: { label: string; press: () => void } | undefined;
  if (orderType === 'DIGITAL' && digitalAssetInfo && !UNPAID.test(subStatus)) {
    action = {
      label: digitalAssetInfo.type === 'ASSET' ? COPIES.DOWNLOAD : COPIES.VIEW_LINK,
      press() {
        download(digitalAssetInfo);
        sendDownloadClickEvent?.(index);
      },
    };
  } else if (orderType === 'APPOINTMENT' && appointmentLink && status === 'ACTIVE') {
    action = {
      label: MEET_JOIN_BUTTON_TEXT,
      press() {
        openLink(appointmentLink);
        sendJoinClickEvent?.(index);
      },
    };
  }

  const open = () => {
    if (!cta) return;
    sendClickEvent?.(index);
    openCta({ link: cta.link, type: cta.type }, slug);
  };

  return (
    <InView onChange={isVisible => sendImpressionEvent?.(isVisible, index)}>
      <PressableCard
        onPress={open}
        // Screen readers take the card as one element, so the button is offered as its action.
        accessibilityActions={action && [{ name: ACTION, label: action.label }]}
        onAccessibilityAction={({ nativeEvent }) => nativeEvent.actionName === ACTION && action?.press()}
        style={[styles.card, outline, { backgroundColor: value['color-basic-0'] }]}
      >
        <LinearGradient colors={DEFAULTS.GRADIENT_COLORS} start={LEFT} end={RIGHT} style={styles.band}>
          <View style={styles.texts}>
            <Text category="b1" weight="bold" color="text_Highest_Emphasis" numberOfLines={1}>
              {storeName}
            </Text>
            <Text category="b3" color="text_Low_Emphasis" numberOfLines={1}>
              {gist}
            </Text>
          </View>
          <CdnImage
            {...orderLogo(item.brandImage)}
            fallbackId={STORE_BRAND_FALLBACK}
            style={[styles.logo, outline]}
          />
        </LinearGradient>
        <View style={styles.band}>
          <View style={styles.texts}>
            <View style={styles.status}>
              <Text category="s1" weight="bold" color={color} numberOfLines={1} style={styles.title}>
                {title}
              </Text>
              <SvgIcon icon="ChevronRight" width={16} height={16} color={color} />
            </View>
            <Text category="b3" color="text_Low_Emphasis" numberOfLines={1}>
              {description}
            </Text>
          </View>
          {action && <ActionButton label={action.label} onPress={action.press} />}
        </View>
      </PressableCard>
    </InView>
  );
});

function ActionButton({ label, onPress }: { label: string; onPress: () => void }) {
  const { value } = useTheme();
  return (
    <Pressable
      accessibilityRole="link"
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => [
        styles.action,
        { backgroundColor: value.positive },
        pressed && { opacity: 0.8 },
      ]}
    >
      <Text category="b3" weight="bold" color="color-basic-0">
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 20, overflow: 'hidden' },
  band: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  texts: { flex: 1, gap: 2 },
  logo: { borderWidth: 1, borderRadius: 10 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  title: { flexShrink: 1 },
  action: { minHeight: 36, borderRadius: 18, paddingHorizontal: 16, justifyContent: 'center' },
});
