import { AppGlobals } from '@fervola/shell/AppGlobals';
import { useEffect } from 'react';
import { type AppConfiguration, appConfigFallback } from './appConfigFallback';
import { proxyConfigVariable } from './clientState';
import { useAppConfigQuery } from './generated/appConfig';

/** A configuration without content has only nulls beside its type name. */
const hasContent = ({ __typename, ...members }: { __typename?: string }) =>
  Object.values(members).some(member => member != null);

/** The server's configuration as it is, or the built-in one until there is any. */
export function useAppConfig(version?: string): AppConfiguration {
  const { data } = useAppConfigQuery({ variables: { version } });
  const answer = data?.appConfig && hasContent(data.appConfig) ? (data.appConfig as AppConfiguration) : null;

  useEffect(() => {
    if (answer) AppGlobals.disabledNrEvents = answer.disabledNrEvents ?? [];
    proxyConfigVariable(answer ?? appConfigFallback);
  }, [answer]);

  return answer ?? appConfigFallback;
}
