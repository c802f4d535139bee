import { useCallback, useState } from 'react';

/** The text of a snackbar over the cart, until the shopper dismisses it. */
export function useSnackbarText() {
  const [errorText, setErrorText] = useState<string | null>(null);
  return {
    errorText: errorText ?? '',
    canShowSnackbar: errorText !== null,
    triggerError: useCallback((text = '') => setErrorText(text), []),
    dismissSnackbar: useCallback(() => setErrorText(null), []),
  };
}
