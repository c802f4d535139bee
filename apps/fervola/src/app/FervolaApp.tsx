import { askForHomeAhead } from '@fervola/features/home/data/homeAhead';
import { ApolloContextProvider } from '@fervola/graphql/ApolloContextProvider';
import type { HostProps } from '@fervola/shell/HostProps';
import { fromHost } from '@fervola/shell/host/fromHost';
import { useOpening } from '@fervola/shell/openings';
import { useImport } from '@platform/useImport';
import { OuterScreenContext } from '@platform/useIsInFront';
import { useLastBackListener } from '@platform/useLastBackListener';
import type { ComponentProps } from 'react';
import type { Screens } from './Screens';

/** Kept out of the start's own file, so that the server is asked while the screens are still being read. */
const readScreens = () => import('./Screens');

const opensHome = ({ deeplinkInfo, mervanFlags }: HostProps) =>
  !mervanFlags?.isHomePageNativeEnabled && (!deeplinkInfo || deeplinkInfo.includes('home'));

/** The root that the host opens. */
export function FervolaApp(props: HostProps) {
  useLastBackListener();
  const host = fromHost(props);
  const { deeplinkInfo, ...session } = host;
  return (
    <OuterScreenContext value={useOpening()}>
      <ApolloContextProvider {...session} onStart={opensHome(host) ? askForHomeAhead : undefined}>
        <Drawn
          deeplinkInfo={deeplinkInfo}
          xpEnabled={host.mervanFlags?.isHomePageNativeEnabled}
          version={host.brenzoHeaders?.appVersion}
        />
      </ApolloContextProvider>
    </OuterScreenContext>
  );
}

function Drawn(props: ComponentProps<typeof Screens>) {
  const module = useImport(readScreens);
  return module && <module.Screens {...props} />;
}
