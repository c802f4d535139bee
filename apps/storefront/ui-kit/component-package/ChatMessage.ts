/** What the cards read of a chat message; the other side wrote it, so any field may be missing. */
export type ChatMessage<Payload> = { payload?: Partial<Payload> | null };
