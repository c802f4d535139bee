/**
 * The fields of a chat message that the cards read. They come from the other participant, so any may be
 * missing.
 */
export type ChatMessage<Payload> = { payload?: Partial<Payload> | null };
