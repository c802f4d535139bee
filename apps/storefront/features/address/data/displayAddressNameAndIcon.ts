import type { IconName } from '@storefront/design/icons/icons';
import type { SavedAddress } from './UserAddresses';

const ICONS = new Map<string, 'NewHome' | 'FriendsAndFamily' | 'Suitcase'>([
  ['home', 'NewHome'],
  ['friends and family', 'FriendsAndFamily'],
  ['work', 'Suitcase'],
]);

/** An address's name and icon: a tag takes precedence over the shopper's own annotation. */
export function displayAddressNameAndIcon(
  address: Partial<SavedAddress> | null | undefined,
  filled = false,
): { addressTag: string; icon: IconName } {
  const label = address?.tags?.[0] ?? address?.annotations?.[0];
  if (label === undefined) return { addressTag: address?.displayName || 'Other', icon: 'Navigation' };

  const icon = ICONS.get(label.toLowerCase()) ?? 'Navigation';
  return { addressTag: address?.displayName || label, icon: filled ? `${icon}Filled` : icon };
}
