import { BillDivider } from '@fervola/components/BillDivider';
import { Icon, IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { launchDeeplink, launchUlmarV3LandingPage } from '@fervola/shell/host/hostBridge';
import { isAndroid } from '@fervola/shell/platformFlags';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { useOnMount } from '@platform/useOnMount';
import { Pressable, StyleSheet, View } from 'react-native';
import type { BillCart } from '../data/Cart';
import { ChangePlanSheet } from './ChangePlanSheet';
import { RemovePlanSheet } from './RemovePlanSheet';

type CartData = NonNullable<BillCart['data']>;
type Props = {
  planTitle: string;
  planSubTitle?: string | null;
  userStatus?: string | null;
  isAdded: boolean;
  subscriptionInfo: CartData['subscription'];
  removePlanComm: CartData['removePlanComm'];
  /** Without an id, removes the plan. */
  togglePlan: (planId: string) => void;
};

const { PAYMENT_CART } = LOG_SCREEN_NAME;
const SHEET = {
  animationType: 'slide',
  isCrossVisible: false,
  customStyles: { childContainer: { padding: 0 } },
} as const;

const priced = (price?: string | null) => (price ? `${STRING_LABELS.INR_CURRENCY_SYMBOL}${price}` : '');

/** The plan in the cart, or the one that could be added. */
export function YelvoPlanRow({
  planTitle,
  planSubTitle,
  userStatus,
  isAdded,
  subscriptionInfo,
  removePlanComm,
  togglePlan,
}: Props) {
  const { ADD, REMOVE } = useUpdatedLocalization('PAYMENT.YELVOPLAN');
  const { name, planId, cta, basePrice, finalPrice, displayCta, applicablePlans } = subscriptionInfo ?? {};
  const plans = applicablePlans?.filter(plan => plan !== null) ?? [];
  const planPrice = priced(finalPrice);
  const context = convertJsonToString({
    title: planTitle,
    subtitle: planSubTitle ?? '',
    ctaText: cta?.text ?? undefined,
    planId: planId ?? undefined,
    planName: name ?? undefined,
    planPrice,
    userUlmarStatus: userStatus ?? '',
  });

  useOnMount(() => {
    logImpression(EVENTS.PLAN_NUDGE_VIEW, { screen: PAYMENT_CART, context });
  });

  const { closeModal } = BottomSheetUtils;

  function change() {
    if (plans.length) {
      BottomSheetUtils.openModal(
        <ChangePlanSheet
          yelvoPlanList={plans}
          activePlanId={planId}
          addPlan={togglePlan}
          closeModal={closeModal}
        />,
        SHEET,
      );
    } else if (cta?.link) {
      if (isAndroid) launchUlmarV3LandingPage(cta.link);
      else launchDeeplink(cta.link);
    }
    logClickEvent(EVENTS.PLAN_CHANGE, { screen: PAYMENT_CART, context });
  }

  function toggle() {
    if (!isAdded) {
      togglePlan(planId ?? '');
      logClickEvent(EVENTS.PLAN_NUDGE_ADD, { screen: PAYMENT_CART, context });
      return;
    }
    if (removePlanComm) {
      BottomSheetUtils.openModal(
        <RemovePlanSheet removePlanComm={removePlanComm} removePlan={togglePlan} closeModal={closeModal} />,
        SHEET,
      );
    } else {
      togglePlan('');
    }
    logClickEvent(EVENTS.YELVO_PLAN_REMOVE, { screen: PAYMENT_CART });
  }

  return (
    <>
      <BillDivider />
      <View style={styles.row}>
        <View style={styles.plan}>
          <Text variant="body_B2_Bold" numberOfLines={2}>
            {name}
          </Text>
          {displayCta && (
            <Pressable
              testID="changePlanHandler"
              accessibilityRole="button"
              hitSlop={10}
              onPress={change}
              style={styles.link}
            >
              <Text variant="body_B3_Med" color="primary" numberOfLines={1} style={styles.words}>
                {cta?.text}
              </Text>
              <Icon type={IconType.chevronRight} size={12} fillColor="primary" />
            </Pressable>
          )}
        </View>
        <Pressable
          testID="planAddedHandler"
          accessibilityRole="button"
          hitSlop={10}
          onPress={toggle}
          style={styles.button}
        >
          <Text variant="body_B2_Bold" color={isAdded ? 'text_Low_Emphasis' : 'positive'}>
            {(isAdded ? REMOVE : ADD).toUpperCase()}
          </Text>
        </Pressable>
        <View style={styles.prices}>
          {!!basePrice && (
            <Text testID="BASE_PRICE" variant="body_B3_Reg" color="text_Low_Emphasis" style={styles.struck}>
              {priced(basePrice)}
            </Text>
          )}
          <Text variant="body_B2_Bold">{planPrice}</Text>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { height: 80, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  plan: { flex: 1, gap: 4 },
  link: { flexDirection: 'row', alignItems: 'center' },
  words: { flexShrink: 1 },
  button: {
    width: 80,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.light.border_Secondary,
  },
  prices: { alignItems: 'flex-end' },
  struck: { textDecorationLine: 'line-through' },
});
