import { NavigationContext } from '@react-navigation/native';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use } from 'react';

const HandedNavigation = createContext<StorefrontNavigation | undefined>(undefined);

type Props = { navigation: StorefrontNavigation | undefined; children: ReactNode };

/** Provides a screen's navigation to components outside of all screens, such as a sheet. */
export const NavigationProvider = ({ navigation, children }: Props) => (
  <HandedNavigation value={navigation}>{children}</HandedNavigation>
);

export const useNavigationContext = () => use(HandedNavigation);

/** The navigation of the surrounding screen, otherwise the provided one, if any. */
export function useCustomNavigation(): StorefrontNavigation | undefined {
  const ofScreen = use(NavigationContext) as unknown as StorefrontNavigation | undefined;
  const handed = useNavigationContext();
  return ofScreen ?? handed;
}
