import { renderScreen } from '@storefront/testing/renderScreen';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { fireEvent, screen } from '@testing-library/react-native';

jest.mock('@platform/MapView', () => ({ MapView: 'MapView', Marker: 'Marker' }));
jest.mock('@platform/position', () => ({
  requestPositionPermission: async () => 'granted',
  readPosition: async () => ({ coords: { latitude: 18.5, longitude: 73.8 } }),
}));

async function fillIn(fields: Record<string, string>) {
  for (const [id, text] of Object.entries(fields)) {
    await fireEvent.changeText(await screen.findByTestId(id), text);
  }
}

const refused = (errors: Record<string, string>) => {
  const answer = refusal(400, 'Please check the address');
  answer.envelope.errors = errors;
  return answer;
};

it('says what the server has against an address', async () => {
  const { answers } = serveConsumer({
    'GET /address/recommend': [{ formatted_address: 'FC Road, Pune' }],
    'POST /users/addresses': refused({ tag: 'You have a Home already' }),
  });
  // As after a reload: without a place, the form can't be the first step.
  await renderScreen('Address', { screen: 'AddressForm' });
  await fireEvent.press(await screen.findByText('Use my current location via GPS'));
  await screen.findByText('FC Road, Pune');
  await fireEvent.press(screen.getByText('Select & Proceed'));
  const save = await screen.findByRole('button', { name: 'Save Address' });
  await fillIn({ 'complete-address': '12 B', city: 'Pune', state: 'Maharashtra', pincode: '41100' });
  await fillIn({ 'address-label': 'Home' });
  expect(save).toBeDisabled();
  await fillIn({ pincode: '411001' });

  await fireEvent.press(save);
  expect(await screen.findByText('You have a Home already')).toBeTruthy();
  await fillIn({ 'address-label': 'Flat' });
  expect(screen.queryByText('You have a Home already')).toBeNull();

  // The form has no field for this error.
  answers['POST /users/addresses'] = refused({ lat: 'Out of range' });
  await fireEvent.press(save);
  expect(await screen.findByText('Please check the address')).toBeTruthy();
});
