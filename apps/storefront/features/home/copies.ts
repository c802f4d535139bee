import type { IconName } from '@storefront/design/icons/icons';

type Story = { icon: IconName; title: string; text: string };

export const STORIES: Story[] = [
  {
    icon: 'Store',
    title: 'Small shops, one street',
    text: 'Potters, bakers, weavers and coffee roasters: each runs a site of their own, and all of them are here.',
  },
  {
    icon: 'HeartFilled',
    title: 'Keep the ones you love',
    text: 'Press the heart of a store, and it waits for you on this page.',
  },
  {
    icon: 'ChatActive',
    title: 'Talk to who makes it',
    text: 'Another colour, a name on the cake, a gift for tomorrow? Ask the seller in a chat.',
  },
];

export const COPIES = {
  EMPTY_TITLE: 'Nothing here yet',
  EMPTY_TEXT: 'The shops are still setting up. Have another look in a while.',
  CLOSE: 'Close',
  NEXT: 'Next',
  END: 'Start exploring',
  BACK: 'Back',
  ACCOUNT: 'Account',
  LOG_IN: 'Log in',
  SEARCH: 'Search for stores',
};

export const UNLOCKED_COPIES = {
  HEADING: 'Congratulations!',
  UNLOCKED: ' is now unlocked for you!',
  WHY: 'Why was it unlocked  ?',
  NAME: 'doriv',
  REASON: (storeName: string) => ` was unlocked for you because you interacted with ${storeName}'s kivo site`,
  ENTER: 'Awesome, take me in!',
};
