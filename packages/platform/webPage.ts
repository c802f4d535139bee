export type WebPage = {
  readonly address: string;
  load: (address: string) => void;
  /** Downloads a file without leaving the page. */
  download: (address: string) => void;
  /** Calls `listener` when the shopper turns to another app or tab; returns the function that stops it. */
  onHidden: (listener: () => void) => () => void;
  /** Calls `listener` with what another tab of this site stores under `key`. */
  onStoredElsewhere: (key: string, listener: (stored: string | null) => void) => void;
};

/** The web page of a store's own site in which the app runs; null in the phone app. */
export const webPage = null as WebPage | null;
