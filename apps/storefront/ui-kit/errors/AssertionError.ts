/** An assumption of the code is violated. */
export class AssertionError extends Error {
  override readonly name = 'AssertionError';
}
