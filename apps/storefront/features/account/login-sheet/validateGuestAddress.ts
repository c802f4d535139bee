const MESSAGES = {
  address: 'Please enter your address',
  city: 'Please enter your city',
  state: 'Please enter your state',
  pincode: 'Please enter your pincode',
};

type Field = keyof typeof MESSAGES;

/** The hint for each field of a delivery address that is still empty. */
export const validateGuestAddress = (
  address: Partial<Record<Field, string | null>>,
): Partial<Record<Field, string>> =>
  Object.fromEntries(Object.entries(MESSAGES).filter(([field]) => !address[field as Field]));
