import { enterDigits } from './enterDigits';
import { isValidEmail } from './REGEX';

it.each([
  ['asha.rao@mail.example', true],
  ['Asha-99+doriv@Mail.example.co', true],
  ['"asha rao"@mail.example', true],
  ['asha@[192.168.10.1]', true],
  ['asha..rao@mail.example', false],
  ['asha@mail', false],
  ['asha@mail.e', false],
  ['asha@[192.168.1]', false],
  ['asha rao@mail.example', false],
  [' asha@mail.example', false],
  ['asha@mail.example, ', false],
  ['asha@mäil.example', false],
  ['', false],
])('%s is an e-mail address: %s', (text, isValid) => {
  expect(isValidEmail(text)).toBe(isValid);
});

it.each([
  ['takes a digit', '98765', '9876', '98765'],
  ['takes a pasted number with blanks', ' 98765 43210\n', '', '9876543210'],
  ['refuses a letter anywhere', '98a765', '98765', '98765'],
  ['refuses what is no number', '+91 98765', '', ''],
  ['can be emptied', ' ', '9', ''],
  ['cuts what is too long', '98765432101', '', '9876543210'],
  ['changes nothing in a full field', '98715432106', '9876543210', '9876543210'],
])('a field of ten digits %s', (_, typed, held, result) => {
  expect(enterDigits(typed, held, 10)).toBe(result);
});
