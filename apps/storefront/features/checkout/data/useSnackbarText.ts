import { useCallback, useState } from 'react';

/** What a snackbar over the cart says, until the shopper dismisses it. */
export function useSnackbarText() {
  const [errorText, setErrorText] = useState<string | null>(null);
  return {
    errorText: errorText ?? '',
    canShowSnackbar: errorText !== null,
    triggerError: useCallback((text = '') => setErrorText(text), []),
    dismissSnackbar: useCallback(() => setErrorText(null), []),
  };
}
