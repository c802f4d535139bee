export type WebPage = {
  readonly address: string;
  load: (address: string) => void;
  /** Saves a file, while the page stays. */
  download: (address: string) => void;
  /** Tells when the shopper turns to another app or tab; returns the function that stops it. */
  onHidden: (listener: () => void) => () => void;
};

/** The page that a store's own web site draws the app in; null wherever the phone app runs. */
export const webPage = null as WebPage | null;
