import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Modal } from '@storefront/design/overlays/Modal';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { type ComponentType, use } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { CredentialContext, CredentialContextProvider } from './login-sheet/CredentialContext';
import { LoginSheet } from './login-sheet/LoginSheet';
import { NewUser } from './login-sheet/NewUser';
import { OtpScreen } from './login-sheet/OtpScreen';
import { PhoneNoInput } from './login-sheet/PhoneNoInput';
import type { StepProps } from './login-sheet/stepProps';

type Props = Pick<StepProps, 'analyticsContext'> & {
  showLoginFlow: boolean;
  setShowLoginFlow: (isShown: boolean) => void;
};

const MAX_WIDTH = 536;

/** Signs a shopper in, or up, without leaving the store. Needs a store in view. */
export function UserLoginFlow({ showLoginFlow, setShowLoginFlow, analyticsContext }: Props) {
  const window = useWindowDimensions();
  const close = () => setShowLoginFlow(false);
  const flow = (
    <CredentialContextProvider>
      <Step onClose={close} analyticsContext={analyticsContext} />
    </CredentialContextProvider>
  );

  if (useScreenSize() === ScreenSize.Large) {
    const width = Math.min(MAX_WIDTH, window.width - 2 * SpacingValue['space-x-large']);
    return (
      <Modal
        showModal={showLoginFlow}
        setShowModal={setShowLoginFlow}
        dismissOnPressingBackdrop
        modalStyles={{ modalBodyStyle: [styles.card, { width, maxWidth: width }] }}
        component={flow}
      />
    );
  }
  return (
    <LoginSheet open={showLoginFlow} onClose={close} maxHeight={500}>
      {flow}
    </LoginSheet>
  );
}

const STEPS: Record<string, ComponentType<StepProps> | undefined> = {
  PhoneNo: PhoneNoInput,
  OtpEnter: OtpScreen,
  NewUser,
};

function Step(props: StepProps) {
  const Current = STEPS[use(CredentialContext).screen];
  return Current && <Current {...props} />;
}

const styles = StyleSheet.create({
  card: { padding: 0, borderRadius: 16, overflow: 'hidden', maxHeight: '90%' },
});
