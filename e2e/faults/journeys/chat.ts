import type { Journey } from '../Journey.ts';
import { AT_GATEWAY, buysCart } from './checkout.ts';
import { back, button, byTestId, field, fill, inTurn, press, scrollTo, storefront, text } from './steps.ts';

const CHAT = 'brenzo://doriv/chat';
const FIELD = field('Start typing your message');

/** The seller's offer leads to the cart once that holds the product. */
const BUY = text(/^(Buy Now|View Cart)/);

const ask = (words: string) => inTurn(fill(field('Your query'), words), press(button('Send message')));

export const CHATS: Journey[] = [
  {
    name: 'chat: write to a seller from the list',
    open: storefront('brenzo://doriv/chat'),
    steps: [
      { sees: text('Kiln & Co') },
      { does: press(text('Kiln & Co')), sees: FIELD },
      {
        does: inTurn(fill(FIELD, 'From ten on'), press(button('Send'))),
        sees: text('Of course. Anything else?'),
      },
    ],
    lies: /No chats yet/,
  },
  {
    name: 'chat: ask about a product on its page',
    open: storefront('brenzo://doriv/products/191101/carved-to-order'),
    steps: [
      { sees: text('Need help deciding?') },
      { does: press(button('Chat')), sees: text('What is your enquiry?') },
      {
        does: inTurn(
          fill(field('Input your enquiry here'), 'Do you carve names?'),
          press(button('Submit query')),
        ),
        sees: text('Do you carve names?'),
      },
    ],
  },
  {
    name: 'chat: ask about a product, and order what the seller offers',
    open: storefront('brenzo://doriv/products/199001/the-open-larder'),
    other: 'brenzo://doriv/products/120602/leaf-and-kettle',
    steps: [
      { sees: button('Chat') },
      { does: press(button('Chat')), sees: text('What is your enquiry?') },
      {
        does: inTurn(
          fill(field('Input your enquiry here'), 'Is it very hot?'),
          press(button('Submit query')),
        ),
        sees: BUY,
      },
      { does: press(BUY), sees: text('Bill Details') },
      ...buysCart,
    ],
    sound: {
      ...AT_GATEWAY,
      'POST /realtime/publish/local/local/0/*/0': { '*': 'the question is sent again by itself' },
    },
  },
  {
    name: 'chat: ask about a product of the feed',
    open: storefront(),
    steps: [
      { sees: text('Your orders') },
      {
        does: inTurn(scrollTo(byTestId('chat-cta')), press(byTestId('chat-cta'))),
        sees: button('Send message'),
      },
      { does: ask('Is there a larger one?'), sees: text('Is there a larger one?') },
    ],
  },
  {
    name: 'chat: ask about a story',
    open: storefront('brenzo://doriv/store/kiln-and-co'),
    steps: [
      { sees: button('New in') },
      { does: press(button('New in')), sees: text('Have questions? Chat with us') },
      { does: press(text('Have questions? Chat with us')), sees: button('Send message') },
      { does: ask('Which glaze is it?'), sees: text('OPEN CHAT') },
    ],
  },
  {
    name: 'chat: buy what the seller offers',
    open: storefront(`${CHAT}/1911`),
    steps: [
      { sees: text('Which one do you like?') },
      { does: press(button('Buy Now - ₹1,840')), sees: text('Bill Details') },
      { does: back, sees: text('View Cart') },
    ],
  },
  {
    name: 'chat: block a seller and unblock them',
    open: storefront(`${CHAT}/1001`),
    steps: [
      { sees: button('More') },
      { does: inTurn(press(button('More')), press(text('Block chat'))), sees: button('Block') },
      { does: press(button('Block')), sees: text('Unblock to chat') },
      { does: press(text('Unblock to chat')), sees: button('Unblock') },
      { does: press(button('Unblock')), sees: FIELD },
    ],
  },
];
