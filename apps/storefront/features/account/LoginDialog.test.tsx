import { Provider } from '@storefront/design/Provider';
import { pressBack } from '@storefront/design/testing/pressBack';
import type { StoreRecord } from '@storefront/features/store/data/StoreDetail';
import { AppStateContainer } from '@storefront/shell/app-state/AppStateContainer';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { ToastProvider } from '@storefront/ui-kit/feedback/ToastProvider';
import { DialogOutlet, useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type LoginRequest, loginDialog } from './data/loginDialog';
import { LoginDialog } from './LoginDialog';

const NEW_NUMBER = { 'GET /auth/login-check': { registered: false } };

let open: ReturnType<typeof useOpenDialog<LoginRequest>>;
const Screen = () => {
  open = useOpenDialog(loginDialog);
  return null;
};

const start = async (request: LoginRequest = { store: null }) => {
  await render(
    <AppStateContainer>
      <Provider>
        <ToastProvider>
          <Screen />
          <DialogOutlet of={loginDialog} Dialog={LoginDialog} />
        </ToastProvider>
      </Provider>
    </AppStateContainer>,
  );
  await act(() => open(request));
};
afterEach(() => act(() => loginDialog.close()));

it('says for which store the shopper logs in', async () => {
  await start({ store: { storeId: '7', slug: 'lamp-house', name: 'Lamp House' } as StoreRecord });
  expect(screen.getByText('Login or Signup to continue to Lamp House Ravirurev on Brenzo')).toBeTruthy();
});

it('goes on to the code when the sign-up is answered without data', async () => {
  serveConsumer({ ...NEW_NUMBER, 'POST /auth/signup': null, 'GET /auth/sms-otp': null });
  await start();
  await fireEvent.changeText(screen.getByLabelText('Phone Number'), '9000000001');
  await fireEvent.press(screen.getByLabelText('Continue'));
  await fireEvent.changeText(await screen.findByLabelText('Email address'), 'asha@mail.example');
  await fireEvent.changeText(screen.getByLabelText('Name'), 'Asha');

  await fireEvent.press(screen.getByLabelText('Verify details'));
  expect(await screen.findByText('sent to 9000000001.')).toBeTruthy();
});

it('goes back by the phone’s key step by step, then closes', async () => {
  serveConsumer(NEW_NUMBER);
  await start();
  await fireEvent.changeText(screen.getByLabelText('Phone Number'), '9000000001');
  await fireEvent.press(screen.getByLabelText('Continue'));
  expect(await screen.findByText('Create Account')).toBeTruthy();

  await pressBack();
  expect(screen.queryByText('Create Account')).toBeNull();
  expect(screen.getByLabelText('Phone Number').props.value).toBe('9000000001');
  await pressBack();
  expect(screen.queryByLabelText('Phone Number')).toBeNull();
});
