/** Something that the code relies on doesn't hold. */
export class AssertionError extends Error {
  override readonly name = 'AssertionError';
}
