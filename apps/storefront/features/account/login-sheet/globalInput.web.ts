import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { GLOBAL_DUMMY_INPUT_ID } from './constants';

const find = () => document.getElementById(GLOBAL_DUMMY_INPUT_ID);

/**
 * A browser closes its keyboard when no field has the focus. This hidden field keeps it open between the
 * press on a step's button and the next step's field.
 */
export function createGlobalInput() {
  if (!isPlatform('web') || find()) return;
  const input = document.createElement('input');
  input.id = GLOBAL_DUMMY_INPUT_ID;
  input.tabIndex = -1;
  input.setAttribute('aria-hidden', 'true');
  Object.assign(input.style, {
    position: 'absolute',
    top: '0',
    height: '0',
    margin: '0',
    padding: '0',
    border: '0',
    opacity: '0',
  });
  document.body.append(input);
}

export const focusOnGlobalInput = () => find()?.focus({ preventScroll: true });
