import { askForHomeAhead } from '@fervola/features/home/data/homeAhead';
import { ApolloContextProvider } from '@fervola/graphql/ApolloContextProvider';
import type { HostProps } from '@fervola/shell/HostProps';
import { fromHost } from '@fervola/shell/host/fromHost';
import { useImport } from '@platform/useImport';
import type { ComponentProps } from 'react';
import type { Screens } from './Screens';

/** Kept out of the start's own file, so that the server is asked while the screens are still being read. */
const readScreens = () => import('./Screens');

const opensHome = ({ deeplinkInfo, mervanFlags }: HostProps) =>
  !mervanFlags?.isHomePageNativeEnabled && (!deeplinkInfo || deeplinkInfo.includes('home'));

/** The root that the host opens. */
export function FervolaApp(props: HostProps) {
  const host = fromHost(props);
  const { deeplinkInfo, ...session } = host;
  return (
    <ApolloContextProvider {...session} onStart={opensHome(host) ? askForHomeAhead : undefined}>
      <Drawn
        deeplinkInfo={deeplinkInfo}
        xpEnabled={host.mervanFlags?.isHomePageNativeEnabled}
        version={host.brenzoHeaders?.appVersion}
      />
    </ApolloContextProvider>
  );
}

function Drawn(props: ComponentProps<typeof Screens>) {
  const module = useImport(readScreens);
  return module && <module.Screens {...props} />;
}
