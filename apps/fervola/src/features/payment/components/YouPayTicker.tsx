import { Celebration } from '@fervola/components/Celebration';
import { Currency, Ticker } from '@fervola/components/Ticker';
import { StarIcon } from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { FONT_CONSTANTS, PAYMENT_CONSTANT, SCREEN_WIDTH, WINDOW_WIDTH } from '@fervola/shell/constants';
import { ImageBackground } from '@platform/ImageBackground';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { Picture } from '@platform/Picture';
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { BillCart } from '../data/Cart';

type Header = NonNullable<NonNullable<BillCart['data']>['headerWidget']>;
type Props = {
  amounts: {
    originalAmount: string;
    discountedAmount?: string | null;
    originalAmountRaw?: number;
    discountedAmountRaw?: number | null;
    totalBillExcludingExtras?: string | null;
  };
  headerWidgetData?: Header | null;
};

const [RUPEE] = PAYMENT_CONSTANT.currencies;
const { animation_duration: DURATION } = PAYMENT_CONSTANT;
const SAVINGS_FADE = 800;

/** The amount to pay, into which the amount of the bill turns. */
export const YouPayTicker = memo(function YouPayTicker({ amounts, headerWidgetData }: Props) {
  const { originalAmount, discountedAmount, originalAmountRaw, discountedAmountRaw } = amounts;
  const { title, brenzoYelvoPlanText, fervolaMastHeadTextWidget, isTOLQOrder } = headerWidgetData ?? {};
  const [isCelebrating, setIsCelebrating] = useState(false);
  const [hasRolled, setHasRolled] = useState(false);
  const [shownAmount, setShownAmount] = useState(originalAmount);
  const { row, rise, bill, savings, startAnimation } = useYouPayAnimation();

  const isCheaper =
    typeof discountedAmountRaw === 'number' &&
    typeof originalAmountRaw === 'number' &&
    discountedAmountRaw < originalAmountRaw;
  const hasSaving = isCheaper || !!fervolaMastHeadTextWidget?.text;

  const roll = useEffectEvent(() => {
    setShownAmount(amounts.totalBillExcludingExtras ?? '');
    if (!hasSaving) return;
    setHasRolled(true);
    setIsCelebrating(true);
    startAnimation();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new price rolls in.
  useEffect(() => {
    const timer = setTimeout(roll, DURATION);
    return () => clearTimeout(timer);
  }, [discountedAmount]);
  useEffect(() => {
    if (brenzoYelvoPlanText) setIsCelebrating(true);
  }, [brenzoYelvoPlanText]);

  const color = !hasRolled ? ON_MASTHEAD : isTOLQOrder ? COLORS.light.primary_Sub : COLORS.custom.ticketGreen;
  const plan = !!brenzoYelvoPlanText && (
    <Text
      variant="body_B2_Med"
      color={COLORS.dark.text_Med_Emphasis}
      textAlign="center"
      style={hasSaving && styles.plan}
    >
      {brenzoYelvoPlanText}
    </Text>
  );
  const heading = (
    <Text testID="you-pay-text" variant="body_B1_Med" color={ON_MASTHEAD} textAlign="center">
      {title}
    </Text>
  );

  return (
    <View style={[styles.block, !hasSaving && styles.still]}>
      {isCelebrating && <Celebration onEnd={() => setIsCelebrating(false)} style={styles.celebration} />}
      {hasSaving ? (
        <>
          <Animated.View style={{ transform: [{ translateY: rise }] }}>
            {heading}
            <Animated.View style={{ opacity: bill }}>
              <Text color={ON_MASTHEAD} textAlign="center" style={styles.bill}>
                {`${RUPEE}${originalAmount}`}
              </Text>
            </Animated.View>
          </Animated.View>
          <Animated.View testID="ticker" style={[styles.ticker, { opacity: row }]}>
            <Ticker duration={DURATION} textStyle={{ fontSize: 60, color, ...HEAVY }}>
              <Currency rotateItems={PAYMENT_CONSTANT.currencies} />
              {shownAmount}
            </Ticker>
          </Animated.View>
          {plan}
          <Animated.View
            style={[
              styles.savings,
              {
                opacity: savings,
                transform: [
                  { translateY: savings.interpolate({ inputRange: [0, 1], outputRange: [-20, 0] }) },
                ],
              },
            ]}
          >
            <Savings data={headerWidgetData} />
          </Animated.View>
        </>
      ) : (
        <>
          {heading}
          <Text color={ON_MASTHEAD} textAlign="center" style={styles.amount}>
            {`${RUPEE}${discountedAmount ?? ''}`}
          </Text>
          {plan}
        </>
      )}
    </View>
  );
});

function Savings({ data }: { data?: Header | null }) {
  const { fervolaMastHeadTextWidget: line, savingsText, savingsTextEMColor, savingsImage } = data ?? {};
  const color = savingsTextEMColor || undefined;
  const tags = { em: { tag: Text, props: { variant: 'body_B2_Bold', style: { color } } } };
  return (
    <>
      {!!line?.text && (
        <View style={styles.starred}>
          <StarIcon />
          <Text variant="body_B2_Med" color={line.color || ON_MASTHEAD} allowParser parserDictionary={tags}>
            {line.text}
          </Text>
          <StarIcon />
        </View>
      )}
      {!!savingsText && (
        <ImageBackground
          source={{ uri: formatCloudinaryUrl(data?.popupSavingsBackgroundImage, SCREEN_WIDTH) }}
          resizeMode="stretch"
          imageStyle={styles.rounded}
          style={styles.strip}
        >
          {!!savingsImage && (
            <Picture
              source={{ uri: formatCloudinaryUrl(savingsImage, 0, 0, false, true) }}
              resizeMode="contain"
              style={styles.savingsImage}
            />
          )}
          <Text
            variant="body_B2_Med"
            color={color}
            numberOfLines={1}
            allowParser
            parserDictionary={tags}
            style={styles.savingsText}
          >
            {savingsText}
          </Text>
        </ImageBackground>
      )}
    </>
  );
}

const to = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: NATIVE_DRIVER });

/** The amount fades in; then the bill moves up and is struck through, and the savings slide down. */
function useYouPayAnimation() {
  const [row] = useState(() => new Animated.Value(0));
  const [rise] = useState(() => new Animated.Value(20));
  const [bill] = useState(() => new Animated.Value(0));
  const [savings] = useState(() => new Animated.Value(0));
  useEffect(() => to(row, 1, DURATION).start(), [row]);
  const startAnimation = () =>
    Animated.parallel([to(rise, 0, DURATION), to(bill, 1, DURATION), to(savings, 1, SAVINGS_FADE)]).start();
  return { row, rise, bill, savings, startAnimation };
}

const ON_MASTHEAD = COLORS.dark.text_Highest_Emphasis;
const HEAVY = { fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BLACK };

const styles = StyleSheet.create({
  block: { marginTop: 30 },
  still: { marginTop: 100 },
  celebration: { top: -5 },
  bill: {
    fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BOLD,
    fontSize: 24,
    lineHeight: 32,
    textDecorationLine: 'line-through',
  },
  ticker: { alignItems: 'center' },
  plan: { marginTop: -10 },
  amount: { fontSize: 60, lineHeight: 72, ...HEAVY },
  savings: { marginTop: 10, marginHorizontal: 16, marginBottom: 20 },
  starred: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 8, marginBottom: 10 },
  rounded: { borderRadius: 16 },
  strip: { height: 65, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: '8%' },
  savingsImage: { width: 40, height: 60 },
  savingsText: { flexShrink: 1, maxWidth: 0.8 * WINDOW_WIDTH },
});
