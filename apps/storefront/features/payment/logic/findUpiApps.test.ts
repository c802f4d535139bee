import { NativeModules } from 'react-native';
import { findUpiApps, getFormattedTitle } from './findUpiApps';

const GPAY = { label: 'Google Pay', packageName: 'com.google.android.apps.nbu.paisa.user', icon: 'g' };
const PHONEPE = { label: 'PhonePe', packageName: 'COM.phonepe.app', icon: 'p' };
const CRED = { label: 'Cred', packageName: 'com.dreamplug.androidapp', icon: 'c' };
const BHIM = { label: 'BHIM', packageName: 'in.org.npci.upiapp', icon: 'b' };
const GAME = { label: 'Paytm Game', packageName: 'com.example.game', icon: 'x' };

afterEach(() => {
  delete NativeModules.BrenzoRNModule;
});

const cases = [
  {
    name: 'the best known first, and none that only takes links',
    installed: [CRED, PHONEPE, GAME, GPAY, BHIM],
    shown: ['Google Pay', 'PhonePe', 'BHIM', 'Cred', 'CUSTOM_UPI'],
  },
  { name: 'a typed UPI id where there is no app', installed: [GAME], shown: ['CUSTOM_UPI'] },
];

it.each(cases)('offers $name', async ({ installed, shown }) => {
  NativeModules.BrenzoRNModule = { getAllUpiIntentAppsInstalledOnDevice: async () => installed };
  expect((await findUpiApps()).map(({ label }) => label)).toEqual(shown);
});

it('offers a typed UPI id where the host lists nothing', async () => {
  expect((await findUpiApps()).map(({ label }) => label)).toContain('CUSTOM_UPI');
});

it.each([
  ['google pay', 'Google Pay'],
  ['bhim upi', 'Bhim UPI'],
])('calls "%s" "%s"', (label, title) => {
  expect(getFormattedTitle(label)).toBe(title);
});
