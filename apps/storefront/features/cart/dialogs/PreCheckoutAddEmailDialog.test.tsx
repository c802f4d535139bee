import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { StoreContext } from '@storefront/features/store/data/StoreContext';
import { StoreEntity } from '@storefront/features/store/data/StoreDetail';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { PreCheckoutAddEmailDialog } from './PreCheckoutAddEmailDialog';

it('goes on once the address is saved, and stays with what was typed when it is not', async () => {
  const { answers } = serveConsumer({ 'POST /user/profile': refusal(400, 'This address is taken') });
  const steps: string[] = [];
  await renderWithTheme(
    <StoreContext value={{ store: StoreEntity.complete({ storeId: '42', name: 'Lune' } as never) }}>
      <PreCheckoutAddEmailDialog
        canShowDialog
        onPressContinue={() => steps.push('continue')}
        onCloseDialog={() => steps.push('close')}
      />
    </StoreContext>,
  );
  const field = screen.getByLabelText('Enter Email address');
  await fireEvent.changeText(field, ' meera @example.com ');
  await fireEvent.press(screen.getByText('Save & Continue'));
  await screen.findByText('This address is taken');
  expect(steps).toEqual([]);

  answers['POST /user/profile'] = {};
  await fireEvent.press(screen.getByText('Save & Continue'));
  await waitFor(() => expect(steps).toEqual(['continue', 'close']));
});
