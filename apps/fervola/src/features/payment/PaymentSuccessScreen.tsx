import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvStatusBar } from '@fervola/components/FvStatusBar';
import { IconButton } from '@fervola/components/IconButton';
import { PageSpinner } from '@fervola/components/PageSpinner';
import { SmartList } from '@fervola/components/SmartList';
import { IconType } from '@fervola/design/Icon';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { ApolloContext } from '@fervola/graphql/ApolloContext';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
import { usePaymentSuccessQuery } from '@fervola/graphql/generated/paymentSuccess';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { hasSucceeded, pushRecentPaymentInfoToStore } from '@fervola/graphql/recentPayment';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { setNetworkStrengthEvents } from '@fervola/shell/analytics/connectionQuality';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LITE_MODE_EVENTS, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { WIDGET_TYPE } from '@fervola/shell/enumerations';
import { resetNavigationToHome } from '@fervola/shell/navigation';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { Picture } from '@platform/Picture';
import { useContext, useEffect, useEffectEvent } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { BillDetailsCard } from './BillDetailsCard';
import { SuccessTolqBenefitCard, SuccessYelvoBenefitCard } from './components/SuccessBenefitCards';
import { FooterSection } from './FooterSection';
import { type PaidOrder, reportPurchase } from './logic/paymentSuccess';
import { SuccessBanner } from './SuccessBanner';

type Props = { route: { params?: { orderId?: string; source?: string | null } } };

const { PAYMENT_SUCCESS } = LOG_SCREEN_NAME;
const { LITE_MODE_PAYMENT_SUCCESS, LITE_MODE_PAYMENT_SUCCESS_ERROR } = LITE_MODE_EVENTS;
/** The home's shortcut to the last payment. */
const SHORTCUT = 'paymentShortcut';

/** The page of a bill that has been paid. */
export function PaymentSuccessScreen({ route: { params = {} } }: Props) {
  const { orderId, source } = params;
  const { isLoggedIn, logIn } = useContext(ApolloContext);
  const { data, loading, error, refetch } = usePaymentSuccessQuery({
    variables: { orderId },
    notifyOnNetworkStatusChange: true,
  });
  const { data: order, successWidget } = data?.paymentSuccess ?? {};
  usePageLoadLogging(PAYMENT_SUCCESS, data, error);

  const report = useEffectEvent(() => {
    if (AppGlobals.isFervolaLiteMode) logNRCustomFervolaEvent(PAYMENT_SUCCESS, LITE_MODE_PAYMENT_SUCCESS);
    setNetworkStrengthEvents(EVENTS.LITE_MODE, { screen: PAYMENT_SUCCESS });
    // Lite mode was for this payment on a slow network: the app goes on as usual.
    AppGlobals.isFervolaLiteMode = false;
    if (!order) return;
    if (source !== SHORTCUT && proxyConfigVariable()?.showPaymentShortcut) keep(order);
    reportPurchase(order);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each answer.
  useEffect(() => report(), [data]);
  useEffect(() => {
    setNetworkStrengthEvents(EVENTS.NETWORK_STRENGTH, { screen: PAYMENT_SUCCESS }, true);
  }, []);

  if (loading) return <PageSpinner />;
  if (error || !successWidget?.length)
    return (
      <FailedPage
        isPaid={hasSucceeded(orderId)}
        retry={() => (isLoggedIn() ? refetch().catch(() => {}) : logIn())}
      />
    );

  function close() {
    logClickEvent(EVENTS.CLOSE_CLICK, { screen: PAYMENT_SUCCESS });
    resetNavigationToHome();
  }

  return (
    <View style={styles.page}>
      <FvStatusBar backgroundColor={COLORS.custom.fade_grey} barStyle={STATUS_BAR_STYLE.DARK_CONTENT} />
      <SmartList
        dataList={successWidget.filter(name => name !== null)}
        dependencies={[data]}
        renderItem={({ item }) => <PaymentSuccessWidget widgetCard={item} order={order} close={close} />}
        parentContainerStyle={styles.list}
        ListFooterComponent={<View style={styles.underFooter} />}
      />
      <FooterSection orderJobId={orderId} usageScreen={PAYMENT_SUCCESS} sourceScreen={source} />
    </View>
  );
}

function keep({ orderId, restaurantInfo }: PaidOrder) {
  pushRecentPaymentInfoToStore({
    orderId: orderId ?? undefined,
    restaurantId: String(restaurantInfo?.restaurant_id ?? ''),
    restaurantName: restaurantInfo?.restaurant_name ?? undefined,
    locality: restaurantInfo?.restaurant_address ?? undefined,
    timestamp: Date.now(),
    webViewUrl: '',
  });
}

function FailedPage({ isPaid, retry }: { isPaid: boolean; retry: () => void }) {
  const { ERROR_DESCRIPTION_SUCCESS_SCREEN } = useUpdatedLocalization('ERROR');
  useEffect(() => {
    if (AppGlobals.isFervolaLiteMode)
      logNRCustomFervolaEvent(PAYMENT_SUCCESS, LITE_MODE_PAYMENT_SUCCESS_ERROR);
  }, []);
  return (
    <>
      <FvStatusBar barStyle={STATUS_BAR_STYLE.DARK_CONTENT} />
      <ErrorComponent
        hasBackButton
        handleBackClick={resetNavigationToHome}
        description={isPaid ? ERROR_DESCRIPTION_SUCCESS_SCREEN : undefined}
        handleClick={retry}
      />
    </>
  );
}

type WidgetProps = { widgetCard: string; order?: PaidOrder | null; close: () => void };

function PaymentSuccessWidget({ widgetCard, order, close }: WidgetProps) {
  const texts = useUpdatedLocalization('PAYMENT.PAYMENT-SUCCESS');
  const { cartInfo: cart, restaurantInfo: restaurant, orderId } = order ?? {};
  switch (widgetCard) {
    case WIDGET_TYPE.SuccessHeaderWidget:
      return (
        <View style={styles.header}>
          {!!cart?.successHeader?.headerImage?.link && (
            <Picture
              source={{ uri: cart.successHeader.headerImage.link }}
              style={(cart.successHeader.headerImage.styles as StyleProp<ImageStyle>) ?? styles.headerImage}
            />
          )}
          <IconButton
            type={IconType.close}
            size={12}
            accessibilityLabel="Close"
            handlePress={close}
            customStyle={styles.close}
          />
          <Text variant="header_H2" textAlign="center" accessibilityRole="header">
            {restaurant?.restaurant_name}
          </Text>
          <Text variant="body_B2_Reg" textAlign="center">
            {restaurant?.restaurant_address}
          </Text>
        </View>
      );
    case WIDGET_TYPE.SuccessCenterWidget:
      return (
        <View style={styles.banner}>
          <SuccessBanner
            totalAmount={cart?.totalBill}
            titleText={`${texts.INR_CURRENCY_SYMBOL}${cart?.paidAmount ?? ''} ${texts.PAYMENT_PAID_BY_YOU}`}
            background_image={cart?.images?.background_image ?? ''}
            subscriptionValue={cart?.isDealOrder ? undefined : cart?.subscription?.finalPrice}
            orderJobId={orderId}
            tip={cart?.tip ?? ''}
            customImageBgStyle={styles.bannerImage}
          />
        </View>
      );
    case WIDGET_TYPE.YelvoBenefitBillDetailWidget:
      return <PaidBill order={order} />;
    default:
      return null;
  }
}

function PaidBill({ order }: Pick<WidgetProps, 'order'>) {
  const { PAYMENT_BILL_SUCCESS } = useUpdatedLocalization('PAYMENT.PAYMENT-SUCCESS');
  const { cartInfo: cart, orderId } = order ?? {};
  const { savingsText, totalSavings, totalSavingsRaw, images, showGradientBenefitCard } = cart ?? {};
  const logoStyles = cart?.yelvoLogoStyle as { pamentScreenYelvoStyle?: { height?: number } } | null;
  const hasCard = !!showGradientBenefitCard || (!!savingsText && !!totalSavingsRaw);
  return (
    <View>
      {hasCard && !showGradientBenefitCard && (
        <SuccessYelvoBenefitCard
          savingsValue={totalSavings}
          successAnimationData={cart?.successAnimationData}
          userStatus={cart?.userStatus}
          yelvoLogoStyle={logoStyles?.pamentScreenYelvoStyle}
          yelvoLogoUrl={images?.yelvo_logo}
        />
      )}
      {showGradientBenefitCard && (
        <SuccessTolqBenefitCard
          gradientImage={images?.deal_gradient}
          logo={images?.deal_image}
          savingsValue={totalSavings}
          savingsText={savingsText}
        />
      )}
      <View style={!savingsText?.title && styles.higher}>
        <ImageWithLoader
          imageUrl={formatCloudinaryUrl(images?.paid_image, STAMP)}
          width={STAMP}
          height={STAMP}
          containerStyle={styles.stamp}
        />
        <BillDetailsCard
          containerStyle={styles.bill}
          orderId={orderId}
          totalBillAmount={cart?.totalBill ?? ''}
          tip={cart?.tip}
          cashback={cart?.cashback}
          billEntries={cart?.billEntries}
          payHeading={PAYMENT_BILL_SUCCESS || STRING_LABELS.PAYMENT_BILL_SUCCESS}
        />
      </View>
    </View>
  );
}

const STAMP = 160;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.custom.fade_grey },
  list: { justifyContent: 'center' },
  // Room for the bar, and for the help sheet, which is as high as a keyboard.
  underFooter: { height: 450 },
  header: { paddingTop: 50, gap: 4 },
  headerImage: { position: 'absolute', top: 0, width: '100%', height: 250 },
  close: { alignSelf: 'flex-end', marginRight: 20 },
  banner: { marginTop: 20 },
  bannerImage: { height: 450 },
  higher: { marginTop: -100, elevation: 20 },
  stamp: { position: 'absolute', right: 0, top: -30, width: 150, height: 150 },
  bill: { marginTop: 40, alignItems: 'center' },
});
