import { Provider } from '@storefront/design/Provider';
import { pressBack } from '@storefront/design/testing/pressBack';
import { StoreContext } from '@storefront/features/store/data/StoreContext';
import type { StoreRecord } from '@storefront/features/store/data/StoreDetail';
import { AppStateContainer } from '@storefront/shell/app-state/AppStateContainer';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { ToastProvider } from '@storefront/ui-kit/feedback/ToastProvider';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ContextType, use } from 'react';
import { AuthModalContext, AuthModalContextProvider } from './AuthModalContext';
import { AuthProvider } from './AuthProvider';

const NEW_NUMBER = { 'GET /auth/login-check': { registered: false } };

const store = { storeId: '7', slug: 'lamp-house', name: 'Lamp House' } as StoreRecord;

let card: ContextType<typeof AuthModalContext>;
const Reader = () => {
  card = use(AuthModalContext);
  return null;
};

const App = ({ isInStore }: { isInStore: boolean }) => (
  <AppStateContainer>
    <Provider>
      <ToastProvider>
        <AuthModalContextProvider>
          <Reader />
          <AuthProvider />
          {isInStore && (
            <StoreContext value={{ store }}>
              <AuthProvider />
            </StoreContext>
          )}
        </AuthModalContextProvider>
      </ToastProvider>
    </Provider>
  </AppStateContainer>
);

const purpose = () => screen.queryAllByText(/^Login or Signup/).map(({ children }) => children.join(''));

it('draws one login card, for the store while one is open', async () => {
  const { rerender } = await render(<App isInStore />);
  await act(() => card?.open());
  expect(purpose()).toEqual(['Login or Signup to continue to Lamp House Ravirurev on Brenzo']);

  await act(() => card?.close());
  await rerender(<App isInStore={false} />);
  await act(() => card?.open());
  expect(purpose()).toEqual(['Login or Signup to continue to']);
});

it('goes on to the code when the sign-up is answered without data', async () => {
  serveConsumer({ ...NEW_NUMBER, 'POST /auth/signup': null, 'GET /auth/sms-otp': null });
  await render(<App isInStore={false} />);
  await act(() => card?.open());
  await fireEvent.changeText(screen.getByLabelText('Phone Number'), '9000000001');
  await fireEvent.press(screen.getByLabelText('Continue'));
  await fireEvent.changeText(await screen.findByLabelText('Email address'), 'asha@mail.example');
  await fireEvent.changeText(screen.getByLabelText('Name'), 'Asha');

  await fireEvent.press(screen.getByLabelText('Verify details'));
  expect(await screen.findByText('sent to 9000000001.')).toBeTruthy();
});

it('goes back by the phone’s key step by step, then closes', async () => {
  serveConsumer(NEW_NUMBER);
  await render(<App isInStore={false} />);
  await act(() => card?.open());
  await fireEvent.changeText(screen.getByLabelText('Phone Number'), '9000000001');
  await fireEvent.press(screen.getByLabelText('Continue'));
  expect(await screen.findByText('Create Account')).toBeTruthy();

  await pressBack();
  expect(screen.queryByText('Create Account')).toBeNull();
  expect(screen.getByLabelText('Phone Number').props.value).toBe('9000000001');
  await pressBack();
  expect(card?.isOpen).toBe(false);
});
