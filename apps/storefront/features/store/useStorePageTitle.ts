import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useStoreInfo } from './data/StoreContext';

/** What a browser's tab says of a page of the store in view. */
export function useStorePageTitle() {
  const { name } = useStoreInfo();
  return (title = '') =>
    isPlatform('web') && name ? `${name} | ${title === 'Shop' ? 'Home' : title}` : title;
}
