export type WebPage = { readonly address: string; load: (address: string) => void };

/** The page that a store's own web site draws the app in; null wherever the phone app runs. */
export const webPage = null as WebPage | null;
