import type { InstalledUpiApp } from '@storefront/shell/host/BrenzoNativeModule';

/** The UPI apps on the preview's phone, each with a letter as its icon. */
export const UPI_APPS: InstalledUpiApp[] = [
  {
    label: 'Google Pay',
    packageName: 'com.google.android.apps.nbu.paisa.user',
    icon: letter('G', '#3c6fd1'),
  },
  { label: 'PhonePe', packageName: 'com.phonepe.app', icon: letter('P', '#6a3fa8') },
  { label: 'Paytm', packageName: 'net.one97.paytm', icon: letter('P', '#1b7fb5') },
  { label: 'BHIM UPI', packageName: 'in.org.npci.upiapp', icon: letter('B', '#2e8757') },
];

function letter(text: string, colour: string) {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 96;
  const context = canvas.getContext('2d');
  if (context) {
    context.fillStyle = colour;
    context.fillRect(0, 0, 96, 96);
    context.fillStyle = '#fff';
    context.font = '600 56px system-ui, sans-serif';
    context.textAlign = 'center';
    context.fillText(text, 48, 68);
  }
  return canvas.toDataURL('image/png').replace(/^.*,/, '');
}
