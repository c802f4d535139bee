import { pathOf } from '@platform/HttpClient';
import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import { Provider } from '@storefront/design/Provider';
import { StoreContext } from '@storefront/features/store/data/StoreContext';
import type { StoreRecord } from '@storefront/features/store/data/StoreDetail';
import { AppStateContainer } from '@storefront/shell/app-state/AppStateContainer';
import { Session } from '@storefront/shell/Session';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { getBookmarkMeta, setBookmarkMeta } from '../data/bookmarkMeta';
import { UserLoginFlow } from '../UserLoginFlow';
import { OTPInput } from './OTPInput';
import { useOtpStep } from './useOtpStep';

const store = { storeId: '7', slug: 'lamp-house', name: 'Lamp House' } as StoreRecord;
const answers: Record<string, object> = { cart: { data: {} } };
const request = jest
  .spyOn(network, 'send')
  .mockImplementation(async ({ url }) =>
    answer({ statusCode: 0, ...answers[pathOf(url).split('/').at(-1) ?? ''] }),
  );
const asked = (path: string) =>
  request.mock.calls.map(([sent]) => sent).filter(({ url }) => pathOf(url).endsWith(path));

const openSheet = () =>
  render(
    <AppStateContainer>
      <Provider>
        <StoreContext value={{ store }}>
          <UserLoginFlow showLoginFlow setShowLoginFlow={() => {}} analyticsContext={{}} />
        </StoreContext>
      </Provider>
    </AppStateContainer>,
  );

beforeEach(async () => {
  request.mockClear();
  await setBookmarkMeta(false);
  Session.getInstance().tid = 'before';
});

it('signs a new number up, and says that the store is saved only when that worked', async () => {
  answers['login-check'] = { data: { registered: false } };
  answers.signup = { statusCode: 500, statusMessage: 'Not today' };
  await openSheet();
  await fireEvent.changeText(screen.getByLabelText('Enter your phone number'), '98765 43210');
  await fireEvent.press(screen.getByLabelText('Send OTP'));
  expect(Session.getInstance().tid).toBe('');

  await fireEvent.changeText(screen.getByLabelText('Name'), 'Asha   Rao');
  await fireEvent.changeText(screen.getByLabelText('Email address'), 'asha@mail.example');
  await fireEvent.press(screen.getByLabelText('Create Account'));
  expect(await screen.findByText('Not today')).toBeTruthy();
  expect(await getBookmarkMeta()).toBe(false);

  answers.signup = { data: { customer_id: 7 } };
  await fireEvent.press(screen.getByLabelText('Create Account'));
  await fireEvent.press(screen.getByLabelText('Create Account'));
  expect(await getBookmarkMeta()).toBe(true);
  expect(asked('/signup')).toHaveLength(2);
  expect(JSON.parse(String(asked('/signup')[1]?.body))).toMatchObject({
    mobile: '9876543210',
    name: 'Asha Rao',
  });
});

it('signs a known number in and has the store saved', async () => {
  answers['login-check'] = { data: { registered: true } };
  answers['sms-otp'] = { statusCode: 429, statusMessage: 'Too many codes for today' };
  answers['verify-otp'] = { tid: 'after', data: { customer_id: 42, token: 'token', name: 'Meera' } };
  answers['lamp-house'] = { data: store };
  await openSheet();
  await fireEvent.changeText(screen.getByLabelText('Enter your phone number'), '9876543210');
  await fireEvent.press(screen.getByLabelText('Send OTP'));
  expect(await screen.findByText('Too many codes for today')).toBeTruthy();

  await fireEvent.changeText(screen.getByLabelText('Please enter OTP 1/6'), '123456');
  await fireEvent.press(screen.getByLabelText('Proceed'));
  expect(Session.getInstance()).toMatchObject({ userId: '42', token: 'token', tid: 'after' });
  expect(await getBookmarkMeta()).toBe(true);
  expect(asked('/lamp-house')[0]?.url).toMatch(/\?sendWAnoticationForBookmark=true$/);
});

it('offers another code when nobody knows whether the server has taken the first', async () => {
  answers['login-check'] = { data: { registered: true } };
  answers['sms-otp'] = {};
  answers['verify-otp'] = { statusCode: 500 };
  await openSheet();
  await fireEvent.changeText(screen.getByLabelText('Enter your phone number'), '9876543210');
  await fireEvent.press(screen.getByLabelText('Send OTP'));
  await fireEvent.changeText(screen.getByLabelText('Please enter OTP 1/6'), '123456');
  await fireEvent.press(screen.getByLabelText('Proceed'));

  await fireEvent.press(await screen.findByText('Re-send'));
  expect(asked('/sms-otp')).toHaveLength(2);
  expect(screen.getByLabelText('Please enter OTP 1/6')).toHaveProp('value', '');
});

it('counts on while the shopper reads the message in another app, where timers stand still', async () => {
  answers['sms-otp'] = {};
  jest.useFakeTimers();
  const { result } = await renderHook(() => useOtpStep('9876543210', async () => {}));
  jest.setSystemTime(Date.now() + 19_000);
  await act(async () => jest.advanceTimersByTime(1000));
  expect(result.current.secondsLeft).toBe(10);
  jest.useRealTimers();
});

it('sends the code to the number that was looked up, whatever was typed meanwhile', async () => {
  let reply = () => {};
  request.mockImplementationOnce(
    () =>
      new Promise(resolve => {
        reply = () => resolve(answer({ statusCode: 0, data: { registered: true } }));
      }),
  );
  await openSheet();
  const field = screen.getByLabelText('Enter your phone number');
  await fireEvent.changeText(field, '9876543210');
  await fireEvent.press(screen.getByLabelText('Send OTP'));
  await fireEvent.changeText(field, '987');
  await act(async () => reply());
  expect(asked('/sms-otp').map(({ url }) => url)).toEqual([expect.stringMatching(/mobile=9876543210$/)]);
});

it('reports the code as its boxes are filled, left out and emptied', async () => {
  const onChange = jest.fn();
  await render(<OTPInput otpLength={4} onChange={onChange} />);
  const type = async (box: number, text: string) => {
    await fireEvent.changeText(screen.getByLabelText(`Please enter OTP ${box}/4`), text);
    return onChange.mock.lastCall[0];
  };
  expect(await type(1, '1')).toBe('1');
  expect(await type(3, '3')).toBe('13');
  expect(await type(2, 'x')).toBe('13');
  expect(await type(2, '2')).toBe('123');
  expect(await type(1, '')).toBe('23');
  expect(await type(1, '98 765')).toBe('9876');
});
