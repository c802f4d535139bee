/** Puts the bill into the header of the guest checkout, once there are bills. */
export const GuestCheckoutHeader = () => null;
