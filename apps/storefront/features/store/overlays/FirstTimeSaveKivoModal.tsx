import { LinearGradient } from '@platform/LinearGradient';
import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Modal } from '@storefront/design/overlays/Modal';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { getBookmarkMeta, setBookmarkMeta } from '@storefront/features/account/data/bookmarkMeta';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { DORIV_ACTIVITY_PAGE } from '@storefront/shell/constants/addresses';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { useIsMobileWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStoreInfo } from '../data/StoreContext';
import { OVERLAY_EVENTS } from './events';

const COPIES = {
  HEADER_LINE1: 'Yay! You just saved',
  HEADER_LINE2: 'your first site on ',
  DORIV: 'doriv',
  SUBTITLE: "Follow the kivos icon on your Brenzo Home to keep a track of all of your kivos' activities",
  IS_BRENZO_APP_INSTALLED: 'P.S - Please ensure Brenzo App is installed on your device to view this.',
  OKAY_BUTTON_TEXT: 'Okay, awesome!',
  SHOW_IN_BRENZO_APP: 'Show me the site inside Brenzo App',
};
const DEFAULT_VALUES = {
  IMAGE_HEIGHT: 225,
  IMAGE_WIDTH: 300,
  UNLOCK_DORIV: '/static-assets/unlock-kivos',
  CROSS_ICON_SIZE: 32,
  MODAL_MAX_WIDTH: 450,
};
const GRADIENT = {
  DIVIDER_COLOR_GRADIENT: ['rgba(2, 6, 12, 0)', 'rgba(2, 6, 12, 0.3)', 'rgba(2, 6, 12, 0)'],
  START: { x: 0, y: 0 },
  END: { x: 2, y: 0 },
  HEIGHT: 1,
} as const;

/** Congratulates a shopper, once, who has just saved a store by logging in. */
export function FirstTimeSaveKivoModal() {
  const window = useWindowDimensions();
  const openLink = useLinking();
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    let isShown = true;
    getBookmarkMeta().then(hasSaved => isShown && setIsOpen(hasSaved));
    return () => {
      isShown = false;
    };
  }, []);

  const close = () => {
    setBookmarkMeta(false);
    setIsOpen(false);
  };
  const open = () => {
    openLink(DORIV_ACTIVITY_PAGE);
    close();
  };
  const { MODAL_MAX_WIDTH } = DEFAULT_VALUES;
  const width =
    window.width > MODAL_MAX_WIDTH ? MODAL_MAX_WIDTH : window.width - SpacingValue['space-xx-large'];
  return (
    <Modal
      showModal={isOpen}
      setShowModal={close}
      dismissOnPressingBackdrop
      modalStyles={{ modalBodyStyle: [styles.body, { width, maxWidth: width }] }}
      component={<ModalContent onClose={close} onOpen={open} />}
    />
  );
}

function ModalContent({ onClose, onOpen }: { onClose: () => void; onOpen: () => void }) {
  const storeId = useStoreInfo(false)?.storeId;
  const isMobileWeb = useIsMobileWeb();
  useEffect(
    () => Analytics.impressionEvent({ category: OVERLAY_EVENTS.KIVO_SITE_FAV_POP_UP, context: { storeId } }),
    [storeId],
  );

  const close = () => {
    Analytics.clickEvent({ category: OVERLAY_EVENTS.KIVO_SITE_FAV_POP_UP, context: { storeId } });
    onClose();
  };
  const open = () => {
    Analytics.clickEvent({ category: OVERLAY_EVENTS.SHOW_SITE_INSIDE_BRENZO, context: { storeId } });
    onOpen();
  };
  return (
    <ScrollView bounces={false} contentContainerStyle={styles.content}>
      <View style={styles.cross}>
        <SvgIcon
          icon="CrossFilled"
          width={DEFAULT_VALUES.CROSS_ICON_SIZE}
          height={DEFAULT_VALUES.CROSS_ICON_SIZE}
          accessibilityLabel="Close"
          onPress={close}
        />
      </View>
      <Text category="h2" weight="bold" role="heading" style={styles.text}>
        {`${COPIES.HEADER_LINE1}\n${COPIES.HEADER_LINE2}`}
        <Text category="h2" weight="bold" color="color-primary">
          {COPIES.DORIV}
        </Text>
      </Text>
      <Text category="b2" color="color-basic-75" style={styles.text}>
        {COPIES.SUBTITLE}
      </Text>
      <LinearGradient
        colors={GRADIENT.DIVIDER_COLOR_GRADIENT}
        start={GRADIENT.START}
        end={GRADIENT.END}
        style={styles.divider}
      />
      <Text category="b3" color="color-basic-45" style={styles.text}>
        {COPIES.IS_BRENZO_APP_INSTALLED}
      </Text>
      <CdnImage
        id={DEFAULT_VALUES.UNLOCK_DORIV}
        width={DEFAULT_VALUES.IMAGE_WIDTH}
        height={DEFAULT_VALUES.IMAGE_HEIGHT}
        style={styles.picture}
      />
      <Button size="large" onPress={close} style={styles.button}>
        {COPIES.OKAY_BUTTON_TEXT}
      </Button>
      {isMobileWeb && (
        <Button color="tertiary" onPress={open}>
          <Text weight="bold" color="color-primary">
            {COPIES.SHOW_IN_BRENZO_APP}
          </Text>
        </Button>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  body: { maxHeight: '100%', borderRadius: 20, padding: SpacingValue['space-large'] },
  content: { alignItems: 'center', gap: 12 },
  cross: { alignSelf: 'flex-end' },
  text: { textAlign: 'center' },
  divider: { alignSelf: 'stretch', height: GRADIENT.HEIGHT },
  picture: { maxWidth: '100%' },
  button: { alignSelf: 'stretch' },
});
