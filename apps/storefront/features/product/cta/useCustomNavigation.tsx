import { NavigationContext } from '@react-navigation/native';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use } from 'react';

const HandedNavigation = createContext<StorefrontNavigation | undefined>(undefined);

type Props = { navigation: StorefrontNavigation | undefined; children: ReactNode };

/** Hands a screen's navigation to what is drawn outside of all screens, such as a sheet. */
export const NavigationProvider = ({ navigation, children }: Props) => (
  <HandedNavigation value={navigation}>{children}</HandedNavigation>
);

export const useNavigationContext = () => use(HandedNavigation);

/** The navigation of the screen around, else the one handed over, if any. */
export function useCustomNavigation(): StorefrontNavigation | undefined {
  const ofScreen = use(NavigationContext) as unknown as StorefrontNavigation | undefined;
  const handed = useNavigationContext();
  return ofScreen ?? handed;
}
