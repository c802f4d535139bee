export const PHOTO_COPIES = {
  ENQUIRE: 'Make an enquiry',
  ENQUIRY_FOR: 'Enquiry for:',
  INSTAGRAM_PHOTO: 'Instagram photo',
  PLACEHOLDER: 'Please write your enquiry here',
  SEND: 'Send enquiry',
  EMPTY_TITLE: "We couldn't find any photos",
};

export const OVERVIEW_COPIES = {
  CLOSED: 'This store is not available anymore.\nIt has been permenantly closed by the seller.',
  RETURNS: 'Returns, refund and exchange policy',
  CANCELLATION: 'Cancellation policy',
  STORE_INFO: 'Store info',
  SEE_POLICY: 'See full policy',
  HIDE_POLICY: 'Hide full policy',
};
