import { AssertionError } from './AssertionError';

export function assert(condition: unknown, message = ''): asserts condition {
  if (!condition) throw new AssertionError(message);
}

export function assertIsDefined<Value>(value: Value): asserts value is NonNullable<Value> {
  assert(value != null, `Expected 'val' to be defined, but received ${value}`);
}

export function assertIsString(value: unknown): asserts value is string {
  assert(typeof value === 'string', 'Not a string!');
}
