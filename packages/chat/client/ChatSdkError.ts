/** Any failure between the app and the chat's services. */
export class ChatSdkError extends Error {
  override readonly name = 'ChatSdkError';
}
