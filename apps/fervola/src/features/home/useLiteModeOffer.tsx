import { useReactiveVar } from '@apollo/client/react';
import { FervolaLiteModePopup } from '@fervola/components/FervolaLiteModePopup';
import { liteModePopupCheck } from '@fervola/graphql/clientState';
import { localizedString } from '@fervola/graphql/localization';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { setNetworkStrengthEvents } from '@fervola/shell/analytics/connectionQuality';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { type AnalyticsEvent, EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { LITE_MODE_EVENTS, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { CONNECTION_QUALITY, LITE_MODE_COUNTER } from '@fervola/shell/constants';
import { isFervolaLiteModelEnabled } from '@fervola/shell/host/hostBridge';
import { getCurrentRouteName, navigateToScreen } from '@fervola/shell/navigation';
import { isIOS } from '@fervola/shell/platformFlags';
import { useEffect, useRef } from 'react';

const { FV_HOME, LITE_MODE_POPUP } = LOG_SCREEN_NAME;
const { POOR, UNKNOWN } = CONNECTION_QUALITY;

const tellNetwork = (strength?: string) => {
  setNetworkStrengthEvents(EVENTS.NETWORK_STRENGTH, { screen: FV_HOME, payload: strength }, true);
};

function tellAnswer(answer: string, effect: string, click: AnalyticsEvent) {
  logNRCustomFervolaEvent(LITE_MODE_POPUP, answer, effect);
  const context = convertJsonToString({ network_strength: POOR });
  logClickEvent(click, { screen: FV_HOME, context });
}

function offer() {
  const texts = localizedString('NETWORK_POP_UP');
  BottomSheetUtils.openModal(
    <FervolaLiteModePopup
      title={texts.PAYBILL_TITLE}
      description={texts.PAYBILL_DESCRIPTION}
      primaryCtaText={texts.PAY_MY_BILL}
      secondaryCtaText={texts.JUST_EXPLORING_FERVOLA}
      handlePrimaryButtonPress={() => {
        BottomSheetUtils.closeModal();
        AppGlobals.isFervolaLiteMode = true;
        tellAnswer(
          LITE_MODE_EVENTS.LITE_POPUP_QUICK_PAY_CLICKED,
          LITE_MODE_EVENTS.PAY_BILL_LANDING_ENTER,
          EVENTS.LITE_CARD_PAY_BILL,
        );
        navigateToScreen(AppRoutes.PaymentScreens.PayBillLanding);
      }}
      handleSecondaryButtonPress={() => {
        BottomSheetUtils.closeModal();
        tellAnswer(
          LITE_MODE_EVENTS.LITE_POPUP_EXPLORING_CLICKED,
          LITE_MODE_EVENTS.LITE_MODE_EXIT,
          EVENTS.LITE_CARD_EXPLORE,
        );
      }}
    />,
    {
      onCrossPress() {
        AppGlobals.isFervolaLiteMode = false;
        tellAnswer(
          LITE_MODE_EVENTS.LITE_POPUP_CROSS_CLICKED,
          LITE_MODE_EVENTS.LITE_MODE_EXIT,
          EVENTS.LITE_CARD_CLOSE,
        );
      },
    },
  );
}

async function check() {
  if (AppGlobals.liteModeCounter >= LITE_MODE_COUNTER.MAX_VALUE) return tellNetwork();
  const screen = getCurrentRouteName();
  const isLite = await isFervolaLiteModelEnabled().catch(() => false);
  tellNetwork(isLite ? POOR : UNKNOWN);
  // Meanwhile a link may have opened another screen, where the diner may be paying already. An open sheet may
  // hold what they typed: the offer waits until they return to the app without one.
  if (!isLite || getCurrentRouteName() !== screen || BottomSheetUtils.isModalOpen()) return;
  AppGlobals.liteModeCounter += 1;
  offer();
}

/** Offers, once, to pay the bill in the short way when the network is poor. */
export function useLiteModeOffer() {
  const isWanted = useReactiveVar(liteModePopupCheck);
  const isFirst = useRef(isIOS);
  useEffect(() => {
    if (!isWanted && !isFirst.current) return;
    isFirst.current = false;
    check().finally(() => liteModePopupCheck(false));
  }, [isWanted]);
}
