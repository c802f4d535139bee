import { openExternalWidget } from '@fervola/shell/host/hostBridge';
import { useIsInFront } from '@platform/useIsInFront';
import { useEffect, useRef } from 'react';

type Words = string | null;

type PopUp = {
  bannerType?: Words;
  cardType?: Words;
  position?: Words;
  url?: Words;
  cta?: object | null;
  backgroundTransparency?: boolean | null;
  horizontalMargin?: number | null;
  aspectRatio?: number | null;
  maxCount?: number | null;
  dismissible?: boolean | null;
  entityId?: Words;
  entityType?: Words;
  isFrequencyCappingEnabled?: boolean | null;
  autoCloseTime?: number | null;
  autoDismiss?: boolean | null;
  frequencyCapping?: object | null;
};

const BANNER_TYPES: Partial<Record<string, string>> = {
  BANNER_TYPE_WEBVIEW: 'WEBVIEW',
  BANNER_TYPE_IMAGE: 'IMAGE',
  BANNER_TYPE_VIDEO: 'VIDEO',
  BANNER_TYPE_LOTTIE: 'LOTTIE',
};
const CARD_TYPES: Partial<Record<string, string>> = {
  CARD_TYPE_HALF_CARD: 'HALF_CARD',
  CARD_TYPE_POPUP: 'POPUP',
  CARD_TYPE_FULL_SCREEN: 'FULL_SCREEN',
};
const CROSS_POSITIONS: Partial<Record<string, string>> = {
  CROSS_BUTTON_POSITION_TOP_RIGHT: 'TOP_RIGHT',
  CROSS_BUTTON_POSITION_TOP_LEFT: 'TOP_LEFT',
  CROSS_BUTTON_POSITION_INVALID: 'INVALID',
};

/** Has the host show the pop-up that came with the server's answer. */
export function useNativePopUpWidget({
  popUpWidget,
  screenName,
}: {
  popUpWidget?: PopUp | null;
  screenName: string;
}) {
  const isInFront = useIsInFront();
  const told = useRef<PopUp>(undefined);
  useEffect(() => {
    // The pop-up waits while another screen is in front.
    if (!isInFront || !popUpWidget || popUpWidget === told.current) return;
    told.current = popUpWidget;
    const bannerType = BANNER_TYPES[popUpWidget.bannerType ?? ''];
    const cardType = CARD_TYPES[popUpWidget.cardType ?? ''];
    if (!bannerType || !cardType) return;
    const { backgroundTransparency, aspectRatio, autoDismiss, horizontalMargin, ...given } = popUpWidget;
    openExternalWidget(
      {
        ...given,
        bannerType,
        cardType,
        position: CROSS_POSITIONS[popUpWidget.position ?? ''] ?? 'NONE',
        backgroundTransparency: backgroundTransparency ?? false,
        aspectRatio: aspectRatio ?? 1,
        autoDismiss: autoDismiss ?? true,
        horizontalMargin: horizontalMargin ?? 0,
        dismissible: given.dismissible ?? true,
        autoCloseTime: given.autoCloseTime ?? 0,
        isFrequencyCappingEnabled: given.isFrequencyCappingEnabled ?? false,
        maxCount: given.maxCount ?? 1,
      },
      screenName,
    );
  }, [popUpWidget, screenName, isInFront]);
}
