export const TEST_IDS = {
  pay_now: 'pay_now',
  cart_section: 'cart_section',
  cart_item_image: 'cart_item_image',
  item_nudge_count: 'item_nudge_count',
};
