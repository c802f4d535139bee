import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { lazyScreen } from '@storefront/navigation/lazyScreen';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Order } from '../data/Order';
import { convertToReadableDateAndTime } from '../data/readableTimes';

const DISPLAY_COPIES = {
  MORE_HELP_TEXT: 'Need more help with your product?',
  QUERIES: 'For any queries, please chat with us',
  EXCHANGE: 'Return or Exchange',
  OUT_OF_TIME: 'Return window closed. Please chat with us for any clarifications.',
  POSSIBLE_TILL: 'Return/Exchange maybe possible till',
  REQUEST_RAISED: 'Return request raised on',
};

const ModalReturnSteps = lazyScreen(
  () => import('@storefront/features/returns-reviews/ModalReturnSteps'),
  'ModalReturnSteps',
);

type Props = { order: Order; refreshPage: () => void };

/** Help for a shopper who isn't satisfied with the delivery. */
export function InitiateReturn({ order, refreshPage }: Props) {
  const navigation = useNavigation<StorefrontNavigation>();
  const isDesktopWeb = useIsDesktopWeb();
  if (order.status !== 'DELIVERED' || !order.returnDetails) return null;
  if (isDesktopWeb) return <InitiateReturnDweb order={order} refreshPage={refreshPage} />;

  const route = order.items.length > 1 ? 'SelectReturnItems' : 'SelectReturnReason';
  return <HelpCard order={order} onReturn={() => navigation.navigate(route, { order })} />;
}

function InitiateReturnDweb({ order, refreshPage }: Props) {
  /** Undefined until it is first opened; after that the dialog stays mounted, to keep its step. */
  const [isOpen, setIsOpen] = useState<boolean>();
  const close = () => setIsOpen(false);
  return (
    <>
      <HelpCard order={order} onReturn={() => setIsOpen(true)} />
      {isOpen !== undefined && (
        <ModalReturnSteps
          order={order}
          showModal={isOpen}
          onClose={close}
          onReturnRequest={() => {
            close();
            refreshPage();
          }}
        />
      )}
    </>
  );
}

function HelpCard({ order, onReturn }: { order: Order; onReturn: () => void }) {
  const { value } = useTheme();
  const navigation = useNavigation<StorefrontNavigation>();
  const { returnDetails, storeDetails } = order;
  const { allowed = false, deadline } = returnDetails?.settings ?? {};
  const raisedAt = returnDetails?.order?.createdAt;
  let subtitle = DISPLAY_COPIES.OUT_OF_TIME;
  if (raisedAt) subtitle = `${DISPLAY_COPIES.REQUEST_RAISED} ${convertToReadableDateAndTime(raisedAt)}`;
  else if (allowed && deadline)
    subtitle = `${DISPLAY_COPIES.POSSIBLE_TILL} ${convertToReadableDateAndTime(deadline)}`;

  return (
    <Card style={styles.card}>
      <Text category="b1" weight="bold" role="heading">
        {DISPLAY_COPIES.MORE_HELP_TEXT}
      </Text>
      <DashBorderLine type="dotted" borderColor={value['color-basic-30']} style={styles.line} />
      <Row
        title={DISPLAY_COPIES.QUERIES}
        onPress={() => navigation.navigate('ChatConversation', { storeId: storeDetails.id })}
      />
      <Row title={DISPLAY_COPIES.EXCHANGE} subtitle={subtitle} disabled={!allowed} onPress={onReturn} />
    </Card>
  );
}

type RowProps = { title: string; subtitle?: string; disabled?: boolean; onPress: () => void };

const Row = ({ title, subtitle, disabled, onPress }: RowProps) => (
  <Pressable
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={[styles.row, disabled && styles.disabled]}
  >
    <View style={styles.texts}>
      <Text category="b2" weight="medium">
        {title}
      </Text>
      {subtitle && (
        <Text category="b3" color="medium">
          {subtitle}
        </Text>
      )}
    </View>
    <SvgIcon icon="ChevronRight" width={16} height={16} color="color-basic-60" />
  </Pressable>
);

const styles = StyleSheet.create({
  card: { gap: 16 },
  line: { marginTop: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disabled: { opacity: 0.5 },
  texts: { flex: 1, gap: 2 },
});
