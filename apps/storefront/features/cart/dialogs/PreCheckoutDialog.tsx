import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { TERMS_AND_CONDITIONS_URL } from '@storefront/shell/constants/addresses';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { CartViewData } from '../data/CartView';
import { CART_SCREEN_EVENTS } from '../events';
import { SheetWithPicture, type SheetWithPictureProps } from './SheetWithPicture';

type BodyProps = { onPressContinue: () => void; cartId: string; cartType?: CartViewData['cartType'] };

type Props = BodyProps & {
  showDialog: boolean;
  closeDialog: () => void;
  onLayout?: SheetWithPictureProps['onLayout'];
};

/** Tells the shopper which details the seller gets, before the first step towards an order. */
export const PreCheckoutDialog = ({ showDialog, closeDialog, onLayout, ...body }: Props) => (
  <SheetWithPicture
    open={showDialog}
    onClose={closeDialog}
    onLayout={onLayout}
    picture={{ id: 'doriv/consumer_checkout_dialog', widest: 197, share: 0.53 }}
  >
    <DialogBody {...body} />
  </SheetWithPicture>
);

function DialogBody({ onPressContinue, cartId, cartType = 'PHYSICAL' }: BodyProps) {
  const { name } = useStoreInfo();
  const openLink = useLinking();

  useEffect(() => {
    Analytics.impressionEvent({ category: CART_SCREEN_EVENTS.TERMS, label: cartId });
    Analytics.impressionEvent({ category: CART_SCREEN_EVENTS.CONSENT, label: cartId });
  }, [cartId]);

  const openTerms = () => {
    Analytics.clickEvent({ category: CART_SCREEN_EVENTS.TERMS, label: cartId });
    openLink(TERMS_AND_CONDITIONS_URL);
  };
  const proceed = () => {
    Analytics.clickEvent({ category: CART_SCREEN_EVENTS.CONSENT, label: cartId });
    onPressContinue();
  };
  const details = `name, phone number and ${cartType === 'PHYSICAL' ? '' : 'email'}`;
  return (
    <>
      <Text category="h5" weight="bold" style={styles.text}>
        {`This order will be delivered by ${name}`}
      </Text>
      <SvgIcon icon="Squiggle" width={60} height={4} />
      <Text category="b2" color="medium" style={styles.text}>
        {`${name} would need your ${details} address to deliver this order. Brenzo Doriv does not share any other personal information.`}
      </Text>
      <Text category="b2" color="medium" style={styles.text}>
        For further details check out{' '}
        <Text category="b2" color="medium" role="link" onPress={openTerms} style={styles.link}>
          terms and conditions
        </Text>
      </Text>
      <Button onPress={proceed} style={styles.button}>
        I understand, continue
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  button: { alignSelf: 'stretch' },
});
