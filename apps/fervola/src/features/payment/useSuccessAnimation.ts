import { AppRoutes } from '@fervola/shell/AppRoutes';
import { SCREENS } from '@fervola/shell/enumerations';
import { resetNavigation } from '@fervola/shell/navigation';
import { useScreenBackButton } from '@fervola/shell/useBackButton';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useIsInFront } from '@platform/useIsInFront';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';

type Words = string | null;
type Options = {
  /** True until there is an answer, and after a failure. */
  loading: boolean;
  data: {
    totalBill?: Words;
    totalSavings?: Words;
    totalSavingsRaw?: number | null;
    /** The amount at which the savings begin to roll. */
    totalSavingsAnim?: Words;
    orderId?: string;
    sourceScreen?: string;
    dealCategory?: string;
    subpage?: string;
  };
  /** Shows the membership's text, with confetti even without savings. */
  showBottomTextAnim?: boolean;
};

const { DEAL_SUCCESS_ANIMATION, PAYMENT_SUCCESS_ANIMATION } = SCREENS;
const EXIT_AFTER = 1500;
const stay = () => {};

const to = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: NATIVE_DRIVER });

/** The short celebration after a payment, which ends on the payment's page. */
export function useSuccessAnimation({ loading, data, showBottomTextAnim = false }: Options) {
  const [popper, setPopper] = useState(false);
  const [startTicker, setStartTicker] = useState(false);
  const [amountToAnimate, setAmountToAnimate] = useState('0');
  const [values] = useState(() => ({
    paid: new Animated.Value(-500),
    amount: new Animated.Value(0),
    text: new Animated.Value(0),
    textScale: new Animated.Value(0),
    membership: new Animated.Value(0),
  }));
  useScreenBackButton(stay);

  const [isOver, setIsOver] = useState(false);
  const leave = useEffectEvent(() => {
    const { sourceScreen, orderId, dealCategory, subpage } = data;
    const isDeal = sourceScreen === DEAL_SUCCESS_ANIMATION;
    const route = isDeal
      ? {
          name: AppRoutes.BookedDealScreens.BookedDealDetail,
          params: { dealCategory, orderId, source: sourceScreen, subpage },
        }
      : {
          name: AppRoutes.PaymentScreens.PaymentSuccess,
          params: { orderId, source: sourceScreen === PAYMENT_SUCCESS_ANIMATION ? sourceScreen : null },
        };
    resetNavigation({ index: 0, routes: [route] });
  });
  // A link may have opened another screen: the payment's page opens once the diner is back.
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isOver && isInFront) leave();
  }, [isOver, isInFront]);

  const play = useEffectEvent(() => {
    const timers: ReturnType<typeof setTimeout>[] = [];
    const after = (wait: number, run: () => void) => timers.push(setTimeout(run, wait));
    const finish = (isFestive: boolean) => {
      if (isFestive) setPopper(true);
      after(EXIT_AFTER, () => setIsOver(true));
    };

    const showText = Animated.sequence([
      Animated.delay(2000),
      Animated.parallel([to(values.text, 1, 500), to(values.textScale, 1.04, 200)]),
    ]);
    const showAmount = to(values.amount, 1, 500);
    const drop = Animated.sequence([
      Animated.delay(1000),
      to(values.paid, 150, 500),
      ...(showBottomTextAnim ? [to(values.membership, 1, 500)] : []),
    ]);

    drop.start(({ finished }) => {
      if (!finished) return;
      if (!((data.totalSavingsRaw ?? 0) > 0)) {
        finish(showBottomTextAnim);
        return;
      }
      showAmount.start(({ finished: isShown }) => {
        if (!isShown) return;
        after(100, () => {
          setStartTicker(true);
          setAmountToAnimate(data.totalSavings ?? '');
          showText.start(({ finished: isRead }) => isRead && finish(true));
        });
      });
    });
    return () => {
      for (const timer of timers) clearTimeout(timer);
      for (const animation of [drop, showAmount, showText]) animation.stop();
    };
  });

  const { totalBill, totalSavingsAnim } = data;
  useEffect(() => {
    if (totalSavingsAnim != null) setAmountToAnimate(totalSavingsAnim);
  }, [totalSavingsAnim]);

  const canPlay = !!totalBill;
  useEffect(() => {
    if (loading) return;
    if (canPlay) return play();
    // There is nothing to celebrate with, and the back key is blocked, so the payment's page opens at once.
    setIsOver(true);
  }, [loading, canPlay]);

  /** `by` is the share of the value's way at which the element has arrived. */
  const slide = (value: Animated.Value, from: number, end: number, by = 1) => ({
    translateY: value.interpolate({
      inputRange: [0, by],
      outputRange: [from, end],
      extrapolateRight: 'clamp',
    }),
  });
  return {
    paidAmountAnim: { transform: [{ translateY: values.paid }] },
    savingsAmountAnim: { opacity: values.amount, transform: [slide(values.amount, 100, 0)] },
    savingsTextAnim: {
      opacity: values.text,
      transform: [slide(values.text, 100, 0, 0.8), { scale: values.textScale }],
    },
    yelvoMemberShipActiveAnim: {
      opacity: values.membership,
      transform: [slide(values.membership, 500, 250)],
    },
    amountToAnimate,
    startTicker,
    popper,
    stopPopperAnimation: () => setPopper(false),
    stopTickerAnimation: () => setStartTicker(false),
  };
}
