import { isValidPincode } from '@storefront/ui-kit/format/numbers';
import { removeSpaces } from '@storefront/ui-kit/forms/removeSpaces';
import type { AddressInProgress } from './AddressContext';
import { ADDRESS_FORM_CONSTS } from './constants';

/** The form's fields, by their names in an address. */
export const FIELDS = [
  'address',
  'landmark',
  'city',
  'state',
  'postalCode',
  'instructions',
  'annotation',
] as const;
export type Fields = Record<(typeof FIELDS)[number], string>;

const MANDATORY = ['address', 'annotation', 'city', 'state'] as const;

type Form = {
  fields: Fields;
  latitudeValue: number;
  longitudeValue: number;
  /** The saved address that the form changes. */
  item?: AddressInProgress;
};

/** Whether the button is disabled, and its label. */
export function useBtnState({ fields, latitudeValue, longitudeValue, item }: Form) {
  const { BUTTON } = ADDRESS_FORM_CONSTS;
  const isComplete =
    MANDATORY.every(name => removeSpaces(fields[name])) && isValidPincode(removeSpaces(fields.postalCode));
  const isUnchanged =
    item &&
    FIELDS.every(name => item[name] !== undefined && String(item[name]) === fields[name]) &&
    Number(item.lat) === latitudeValue &&
    Number(item.lng) === longitudeValue;
  return [!isComplete || Boolean(isUnchanged), item ? BUTTON.UPDATE_LABEL : BUTTON.ACTIVE_LABEL] as const;
}
