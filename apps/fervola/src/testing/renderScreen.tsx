import './host';

import { FervolaApp } from '@fervola/app/FervolaApp';
import { graphQLCache } from '@fervola/graphql/graphQLCache';
import type { HostProps } from '@fervola/shell/HostProps';
import { render } from '@testing-library/react-native';

/** Opens the dining-out app with a link, as after a fresh start. Call `serveGraphQL` first. */
export async function renderScreen(link: string, props: HostProps = {}) {
  await graphQLCache.reset();
  return render(
    <FervolaApp buildConfig={{ mervanProxyUrl: 'http://server/' }} deeplinkInfo={link} {...props} />,
  );
}
