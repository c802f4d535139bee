import { Provider } from '@storefront/design/Provider';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { settings } from '../settings';

type Props = { children: ReactNode };

export function StorefrontFrame({ children }: Props) {
  return (
    <Provider theme={settings.theme}>
      <Page>{children}</Page>
    </Provider>
  );
}

function Page({ children }: Props) {
  const { value } = useTheme();
  return <View style={{ padding: 16, backgroundColor: value['color-background-primary'] }}>{children}</View>;
}
