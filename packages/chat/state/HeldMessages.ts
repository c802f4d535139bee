import type { ChatMessage } from './ChatMessage';

const PARTS = 256;

/** The part for an id, which is always the same. */
function partOf(id: string) {
  let hash = 0;
  for (let at = 0; at < id.length; at += 1) hash = (31 * hash + id.charCodeAt(at)) | 0;
  return hash & (PARTS - 1);
}

/**
 * The messages of a conversation by their ids; never changed in place. Adding one copies only a small part of
 * them, so the cost doesn't grow with their number.
 */
export class HeldMessages {
  static readonly NONE = new HeldMessages([]);

  private constructor(private readonly parts: readonly (ReadonlyMap<string, ChatMessage> | undefined)[]) {}

  get(id: string): ChatMessage | undefined {
    return this.parts[partOf(id)]?.get(id);
  }

  with(message: ChatMessage): HeldMessages {
    const part = partOf(message.id);
    const parts = Array.from({ length: PARTS }, (_, at) => this.parts[at]);
    parts[part] = new Map(parts[part]).set(message.id, message);
    return new HeldMessages(parts);
  }
}
