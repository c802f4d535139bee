import { useOnMount } from '@platform/useOnMount';
import { Provider } from '@storefront/design/Provider';
import { StoreNavigationRoutes } from '@storefront/navigation/store/StoreNavigationRoutes';
import { type ComponentProps, memo } from 'react';
import { useStoreInfo } from '../data/StoreContext';
import { StoreDeletedErrorSnackbarContextProvider } from '../data/StoreDeletedErrorSnackbarContext';
import { StoreDeliveryInfoSnackbarContextProvider } from '../data/StoreDeliveryInfoSnackbarContext';
import { useApplyStoreTheme } from '../useApplyStoreTheme';

type Props = ComponentProps<typeof StoreNavigationRoutes>;

/** The store in view in its own colours, with its own navigation. */
export const StoreContent = memo(function StoreContent({ onReady, children, ...rest }: Props) {
  const { slug, settings } = useStoreInfo();
  const theme = useApplyStoreTheme(slug, settings.brandColor);

  useOnMount(() => onReady?.());

  return (
    <Provider theme={theme}>
      <StoreDeletedErrorSnackbarContextProvider>
        <StoreDeliveryInfoSnackbarContextProvider>
          <StoreNavigationRoutes onReady={onReady} {...rest}>
            {children}
          </StoreNavigationRoutes>
        </StoreDeliveryInfoSnackbarContextProvider>
      </StoreDeletedErrorSnackbarContextProvider>
    </Provider>
  );
});
