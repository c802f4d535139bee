export const ADD_ADDRESS_COPIES = {
  ADD: 'Add your delivery address',
  SEARCH: 'Search for your delivery address',
  DETAILS: 'Enter address details',
};

export const MODAL_BODY_COPIES = {
  unserviceable: 'Unserviceable',
  chooseAddress: 'Choose a delivery address',
  addNewAddress: 'Add New Address',
};

export const MANAGE_DELIVERY_TEXT = 'will manage delivery and send tracking updates for the selected address';
