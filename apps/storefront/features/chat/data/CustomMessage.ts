/** The kinds of message that the storefront adds to the chat's own. */
export const CustomMessageTypes = { IMAGE_ENQUIRE: 'imageEnquire' } as const;

type Payloads = {
  /** A question about a picture of the store's. */
  imageEnquire: { text: string; imageUrl: string; storeId: string };
};

export type CustomMessage<Type extends keyof Payloads = keyof Payloads> = {
  type: Type;
  payload: Payloads[Type];
  id: string;
  /** In milliseconds. */
  timestamp: number;
};
