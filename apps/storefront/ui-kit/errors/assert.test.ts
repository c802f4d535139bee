import { AssertionError } from './AssertionError';
import { assert, assertIsDefined, assertIsString } from './assert';

it.each([
  ['a false condition', () => assert(0), ''],
  ['a false condition with a text', () => assert('', 'No store'), 'No store'],
  ['null', () => assertIsDefined(null), "Expected 'val' to be defined, but received null"],
  ['a number for a text', () => assertIsString(5), 'Not a string!'],
])('refuses %s', (_, check, message) => {
  expect(check).toThrow(new AssertionError(message));
});
