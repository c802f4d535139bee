import { RoundCheckIcon, RoundUncheckIcon } from '@fervola/design/icons';
import { GradientVariant, LinearGradient } from '@fervola/design/LinearGradient';
import { Text } from '@fervola/design/text/Text';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { memo, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

type Words = string | null;
type Plan = { planId?: Words; name?: Words; basePrice?: Words; finalPrice?: Words; pricePerMonth?: Words };
type Props = {
  yelvoPlanList?: readonly Plan[];
  activePlanId?: Words;
  addPlan: (planId: string) => void;
  closeModal: () => void;
};

const RUPEE = STRING_LABELS.INR_CURRENCY_SYMBOL;
const BALL = String.fromCodePoint(127882);

/** All membership plans, to put one into the cart. */
export const ChangePlanSheet = memo(function ChangePlanSheet({
  yelvoPlanList = [],
  activePlanId,
  addPlan,
  closeModal,
}: Props) {
  const { CHANGE_PLAN_HEADER, BUY_YELVO } = useUpdatedLocalization('PAYMENT.YELVOPLAN');
  const [activeIndex, setActiveIndex] = useState(() =>
    yelvoPlanList.findIndex(({ planId }) => planId === activePlanId),
  );
  const chosen = yelvoPlanList[activeIndex];

  function buy() {
    if (chosen?.planId) addPlan(chosen.planId);
    closeModal();
  }

  return (
    <View testID="changePlanContainer" style={styles.sheet}>
      <Text testID="changePlanHeader" variant="body_B2_Bold" textAlign="center" accessibilityRole="header">
        {`${BALL} ${CHANGE_PLAN_HEADER} ${BALL}`}
      </Text>
      <ScrollView
        testID="changePlanList"
        role="radiogroup"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.plans}
      >
        {yelvoPlanList.map((plan, index) => (
          <PlanOptionCard
            key={plan.planId}
            planInfoItem={plan}
            isActive={index === activeIndex}
            onPress={() => setActiveIndex(index)}
          />
        ))}
      </ScrollView>
      <Pressable testID="changePlanCta" accessibilityRole="button" onPress={buy}>
        <LinearGradient
          colors={GRADIENT_COLORS.buy_yelvo_cta}
          gradientType={GradientVariant.horizontal}
          style={styles.button}
        >
          <Text testID="titleTestID" variant="body_B1_Bold" color="text_Button_Primary">
            {BUY_YELVO}
          </Text>
          {!!chosen?.finalPrice && !!chosen.name && (
            <Text testID="subtitleTestID" variant="body_B3_Reg" color="text_Button_Primary">
              {`at ${RUPEE}${chosen.finalPrice} for ${chosen.name}`}
            </Text>
          )}
        </LinearGradient>
      </Pressable>
    </View>
  );
});

type CardProps = { planInfoItem: Plan; isActive: boolean; onPress: () => void };

function PlanOptionCard({ planInfoItem, isActive, onPress }: CardProps) {
  const { name, finalPrice, basePrice, pricePerMonth } = planInfoItem;
  const { PER_MONTH } = useUpdatedLocalization('PAYMENT.YELVOPLAN');
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isActive}
      onPress={onPress}
      style={[styles.plan, isActive && styles.active]}
    >
      <View style={styles.texts}>
        <Text variant="body_B2_Bold">{name}</Text>
        <View style={styles.prices}>
          <Text variant="header_H4_Black">{`${RUPEE}${finalPrice ?? ''}`}</Text>
          <Text variant="body_B2_Reg" color="text_Low_Emphasis" style={styles.struck}>
            {`${RUPEE}${basePrice ?? ''}`}
          </Text>
        </View>
        <Text variant="body_B3_Reg" color="rain">{`${RUPEE}${pricePerMonth ?? ''}${PER_MONTH}`}</Text>
      </View>
      {isActive ? <RoundCheckIcon /> : <RoundUncheckIcon />}
    </Pressable>
  );
}

const { light, custom } = COLORS;

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, padding: 22, backgroundColor: light.background_Secondary },
  plans: { gap: 16, paddingVertical: 20 },
  plan: {
    width: WINDOW_WIDTH - 44,
    minHeight: scaleSize(101),
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderWidth: 2,
    borderRadius: 16,
    borderColor: 'transparent',
    backgroundColor: light.background_Primary,
    boxShadow: '0px 2px 6px rgba(0,0,0,0.06)',
  },
  active: { borderColor: custom.border_red },
  texts: { flex: 1, gap: 4 },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  struck: { textDecorationLine: 'line-through' },
  button: { height: 58, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
});
