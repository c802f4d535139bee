import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useStoreInfo } from './data/StoreContext';

/** Sets the browser tab's title on a page of the store in view. */
export function useStorePageTitle() {
  const { name } = useStoreInfo();
  return (title = '') =>
    isPlatform('web') && name ? `${name} | ${title === 'Shop' ? 'Home' : title}` : title;
}
