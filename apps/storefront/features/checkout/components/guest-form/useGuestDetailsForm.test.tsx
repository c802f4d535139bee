import { StoreContext } from '@storefront/features/store/data/StoreContext';
import type { StoreRecord } from '@storefront/features/store/data/StoreDetail';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { ToastContext } from '@storefront/ui-kit/feedback/useToast';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { type GuestDetailsForm, useGuestDetailsForm } from './useGuestDetailsForm';

const toast = [() => {}, () => {}] as const;
const Around = ({ children }: { children: ReactNode }) => (
  <ToastContext value={toast}>
    <StoreContext value={{ store: { storeId: '7' } as StoreRecord }}>{children}</StoreContext>
  </ToastContext>
);

const details = { city: 'Bengaluru', state: 'Karnataka', pincode: '560038', lat: 12.9, lng: 77.6 };

it.each<{ name: string; meanwhile: (form: GuestDetailsForm) => void; expected: object }>([
  { name: 'fill in the rest', meanwhile: () => {}, expected: { address: '12th Main', ...details } },
  {
    name: 'leave what was typed meanwhile',
    meanwhile(form) {
      form.change('address')('Flat 4, 12th Main');
      form.change('pincode')('560008');
    },
    expected: { ...details, address: 'Flat 4, 12th Main', pincode: '560008' },
  },
  {
    name: 'change nothing at another address',
    meanwhile: form => form.choosePlace('Sector 29'),
    expected: { address: 'Sector 29', city: '', state: '', pincode: '', lat: 0 },
  },
])('lets the late details of a suggestion $name', async ({ meanwhile, expected }) => {
  serveConsumer({});
  const { result } = await renderHook(() => useGuestDetailsForm({ onAccepted() {} }), { wrapper: Around });
  await act(() => {
    result.current.change('city')('Pune');
    result.current.choosePlace('12th Main');
  });
  await act(() => meanwhile(result.current));
  await act(() => result.current.completePlace('12th Main', details));
  expect(result.current.details).toMatchObject(expected);
});
