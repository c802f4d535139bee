import { type ChatMessage, SYSTEM_MESSAGE_PUBLISHER } from './ChatMessage';

const isDigit = (character: string | undefined) => /^\d$/.test(character ?? '');

/** Whether `id` contains `part` without cutting a number in two: "12" isn't part of "customer-4123". */
function isMadeOf(id: string, part: string) {
  for (let at = id.indexOf(part); at >= 0; at = id.indexOf(part, at + 1)) {
    const cutsBefore = isDigit(part[0]) && isDigit(id[at - 1]);
    const cutsAfter = isDigit(part.at(-1)) && isDigit(id[at + part.length]);
    if (!cutsBefore && !cutsAfter) return true;
  }
  return false;
}

/** The user's own messages, and those that the chat service wrote on the user's behalf. */
export function isOwnMessage({ publisher, payload }: ChatMessage, own: string | null) {
  if (!own) return false;
  if (publisher !== SYSTEM_MESSAGE_PUBLISHER) return publisher === own;
  return typeof payload.senderId === 'string' && payload.senderId !== '' && isMadeOf(own, payload.senderId);
}
