import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Modal } from '@storefront/design/overlays/Modal';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { UserLoginFlow } from '@storefront/features/account/UserLoginFlow';
import { useShowCounter } from '@storefront/navigation/nudges/useShowCounter';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ShopFrontTimeContext } from '@storefront/shell/ShopFrontTimeContext';
import { use, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ConcentricCircle } from '../components/save-bar/ConcentricCircle';
import { useStoreInfo } from '../data/StoreContext';
import { OVERLAY_EVENTS } from './events';
import { useShowSaveDorivPopup } from './useShowSaveDorivPopup';

const COPIES = {
  TITLE: 'Loving our store?',
  SUBTITLE: 'Save our website now & visit us anytime on Brenzo app!',
  SAVE_BTN: 'Save the store',
  CANCEL_BTN: 'Skip now',
};
const COUNTER = 'app_nudge_closed';
const MAX_CLOSINGS = 5;
const CROSS_ICON_SIZE = 32;
const MAX_WIDTH = 536;

/** Asks a guest on the store's web page, once per run, to save the store. */
export function SaveKivoPopUp() {
  const { storeId } = useStoreInfo();
  const window = useWindowDimensions();
  const width = Math.min(MAX_WIDTH, window.width - 2 * SpacingValue['space-x-large']);
  const [canShowBookmark, countClosing] = useShowCounter(COUNTER, MAX_CLOSINGS);
  const isOpen = useShowSaveDorivPopup(canShowBookmark);
  const time = use(ShopFrontTimeContext);
  const [showLoginFlow, setShowLoginFlow] = useState(false);

  const close = () => {
    time?.setIsModalShown(true);
    countClosing();
  };
  return (
    <>
      <Modal
        showModal={isOpen}
        setShowModal={close}
        dismissOnPressingBackdrop
        modalStyles={{ modalBodyStyle: [styles.body, { width, maxWidth: width }] }}
        component={<ModalContent onClose={close} setShowLoginFlow={setShowLoginFlow} />}
      />
      <UserLoginFlow
        showLoginFlow={showLoginFlow}
        setShowLoginFlow={setShowLoginFlow}
        analyticsContext={{ entryPoint: 'save-kivo-popup', storeId }}
      />
    </>
  );
}

type ContentProps = { onClose: () => void; setShowLoginFlow: (isShown: boolean) => void };

function ModalContent({ onClose, setShowLoginFlow }: ContentProps) {
  const { storeId } = useStoreInfo();
  useEffect(
    () => Analytics.impressionEvent({ category: OVERLAY_EVENTS.SAVE_WEBSITE_POP_UP, context: { storeId } }),
    [storeId],
  );

  const cancel = () => {
    Analytics.clickEvent({ category: OVERLAY_EVENTS.SAVE_WEBSITE_POP_UP_CANCEL, context: { storeId } });
    onClose();
  };
  const save = () => {
    Analytics.clickEvent({ category: OVERLAY_EVENTS.SAVE_WEBSITE_POP_UP, context: { storeId } });
    setShowLoginFlow(true);
    onClose();
  };
  return (
    <View style={styles.content}>
      <View style={styles.cross}>
        <SvgIcon
          icon="CrossFilled"
          width={CROSS_ICON_SIZE}
          height={CROSS_ICON_SIZE}
          accessibilityLabel="Close"
          onPress={cancel}
        />
      </View>
      <ConcentricCircle icon="BookmarkFilled" circleSize={3} style={styles.emblem} />
      <Text category="h2" weight="bold" color="color-basic-75" role="heading" style={styles.text}>
        {COPIES.TITLE}
      </Text>
      <Text category="b2" color="color-basic-75" style={styles.text}>
        {COPIES.SUBTITLE}
      </Text>
      <Button size="large" onPress={save} style={styles.save}>
        {COPIES.SAVE_BTN}
      </Button>
      <Button color="tertiary" onPress={cancel}>
        <Text weight="bold" color="color-primary">
          {COPIES.CANCEL_BTN}
        </Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { borderRadius: 24, padding: SpacingValue['space-large'] },
  content: { alignItems: 'center', gap: 8 },
  cross: { alignSelf: 'flex-end' },
  emblem: { marginVertical: SpacingValue['space-large'] },
  text: { textAlign: 'center' },
  save: { alignSelf: 'stretch', marginTop: 16 },
});
