import { useIsShown } from '@platform/useIsShown';
import { Button } from '@storefront/design/controls/Button';
import { CheckBox } from '@storefront/design/controls/CheckBox';
import { Input } from '@storefront/design/controls/Input';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { saveDorivUserDataApi } from '@storefront/features/account/data/userAttributes';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { getErrorDescription } from '@storefront/ui-kit/errors/errorTexts';
import { isValidEmail } from '@storefront/ui-kit/forms/REGEX';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { ThreeDotsLoader } from '@storefront/ui-kit/loaders/ThreeDotsLoader';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CART_SCREEN_EVENTS } from '../events';
import { SheetWithPicture, type SheetWithPictureProps } from './SheetWithPicture';

type Props = {
  canShowDialog: boolean;
  onCloseDialog: () => void;
  onPressContinue: () => void;
  onLayout?: SheetWithPictureProps['onLayout'];
};

const COPIES = {
  ORDER_DELIVERY: 'This order will be delivered by',
  EMAIL_DETAILS: 'And, we’ll need your email to send',
  EMAIL_USAGE_DESCRIPTION: 'Use this email for all future orders on Doriv.',
  SAVE: 'Save & Continue',
  INVALID: 'Oops! This email ID is invalid',
  FAILED: 'Failed to update',
};

/** Asks for the e-mail address for news about the order, and stores it in the shopper's profile. */
export function PreCheckoutAddEmailDialog({
  canShowDialog,
  onCloseDialog,
  onPressContinue,
  onLayout,
}: Props) {
  const { value } = useTheme();
  return (
    <SheetWithPicture
      open={canShowDialog}
      onClose={onCloseDialog}
      onLayout={onLayout}
      overlayStyle={{ backgroundColor: value['color-basic-alpha-60'] }}
      picture={{ id: 'doriv/shopping_bag_and_letter', widest: 140, share: 0.37 }}
    >
      <DialogBody
        onPressContinue={() => {
          onPressContinue();
          onCloseDialog();
        }}
      />
    </SheetWithPicture>
  );
}

function DialogBody({ onPressContinue }: Pick<Props, 'onPressContinue'>) {
  const { name } = useStoreInfo();
  const [email, setEmail] = useState('');
  const [hint, setHint] = useState('');
  const [isChecked, setIsChecked] = useState(true);
  const isShown = useIsShown();

  const [save, isSaving] = useRun(async () => {
    try {
      await saveDorivUserDataApi({ email });
      // A shopper who has closed the sheet meanwhile doesn't want to go on.
      if (isShown()) onPressContinue();
    } catch (error) {
      Logger.recordError(error);
      setHint(getErrorDescription(error) ?? COPIES.FAILED);
    }
  });
  const toggle = (checked: boolean) => {
    Analytics.clickEvent({ category: CART_SCREEN_EVENTS.KEEP_EMAIL, context: { checked } });
    setIsChecked(checked);
  };
  return (
    <>
      <Text category="h5" weight="bold" style={styles.text}>
        {`${COPIES.ORDER_DELIVERY}\n`}
        <Text category="h5" weight="bold" color="color-primary">
          {name}
        </Text>
      </Text>
      <Text category="b2" color="medium" style={styles.text}>
        {COPIES.EMAIL_DETAILS}
        <Text category="b2" weight="bold" color="high">
          {' order updates!'}
        </Text>
      </Text>
      <Input
        label="Enter Email address"
        value={email}
        onChangeText={text => setEmail(text.replace(/\s/g, ''))}
        keyboardType="email-address"
        autoCorrect={false}
        autoCapitalize="none"
        spellCheck={false}
        autoFocus={!isPlatform('web')}
        hint={hint}
        error={hint !== ''}
        accessoryRight={
          hint !== '' && <SvgIcon icon="AlertCircle" width={18} height={18} color="color-negative" />
        }
        onFocus={() => setHint('')}
        onBlur={() => setHint(isValidEmail(email) ? '' : COPIES.INVALID)}
        style={styles.wide}
      />
      <CheckBox checked={isChecked} onChange={toggle}>
        {COPIES.EMAIL_USAGE_DESCRIPTION}
      </CheckBox>
      <Button onPress={save} disabled={!isValidEmail(email) || !isChecked || isSaving} style={styles.wide}>
        {isSaving ? <ThreeDotsLoader /> : COPIES.SAVE}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' }, wide: { alignSelf: 'stretch' } });
