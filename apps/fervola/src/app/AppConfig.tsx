import { BottomSheet } from '@fervola/components/BottomSheet';
import { Toast } from '@fervola/components/Toast';
import { isLanguageUpdatedVariable } from '@fervola/graphql/clientState';
import { setDefaultTranslations } from '@fervola/graphql/localization';
import { useAppConfig } from '@fervola/graphql/useAppConfig';
import { useSessionKey } from '@fervola/graphql/useSessionKey';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { bottomSheetRef } from '@fervola/shell/bottomSheet';
import { useSharedRef } from '@fervola/shell/openings';
import { toastRef } from '@fervola/shell/toast';
import { useEffect } from 'react';

type Props = { version?: string };

/**
 * Applies the server's configuration to the whole app, and holds the toast and the sheet that every screen
 * uses.
 */
export function AppConfig({ version }: Props) {
  const { disabledScreens, localization } = useAppConfig(version);

  useEffect(() => {
    AppGlobals.disabledScreens = disabledScreens ?? undefined;
    if (!localization) return;
    setDefaultTranslations(localization);
    isLanguageUpdatedVariable(true);
  }, [disabledScreens, localization]);

  return (
    <>
      <Toast ref={useSharedRef(toastRef)} />
      <BottomSheet key={useSessionKey()} ref={useSharedRef(bottomSheetRef)} />
    </>
  );
}
