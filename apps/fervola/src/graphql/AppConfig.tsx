import { Toast } from '@fervola/components/Toast';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { toastRef } from '@fervola/shell/toast';
import { useEffect } from 'react';
import { setIsLanguageUpdated } from './clientState';
import { setDefaultTranslations } from './localization';
import { useAppConfig } from './useAppConfig';

type Props = { version?: string };

/** Applies the server's configuration to the whole app, and holds what every screen shows things through. */
export function AppConfig({ version }: Props) {
  const { disabledScreens, localization } = useAppConfig(version);

  useEffect(() => {
    AppGlobals.disabledScreens = disabledScreens ?? undefined;
    if (!localization) return;
    setDefaultTranslations(localization);
    setIsLanguageUpdated(true);
  }, [disabledScreens, localization]);

  return <Toast ref={toastRef} />;
}
