import type { Page } from 'playwright';

/** What the shopper has in hand while an answer is held. */
export type Scene = {
  page: Page;
  /** Waits until a screen has come or gone, on a busy machine too. */
  settle: () => Promise<unknown>;
  /** The link of the same screen for something else. */
  other: string;
  /** Takes the steps up to this one again, as whoever comes back by the same way. */
  comeBack: () => Promise<unknown>;
  /** Tells the services of something that happens elsewhere. */
  elsewhere: (path: string) => Promise<unknown>;
};

export type Interruption = {
  /** Happens while an answer is held; this comes right after. */
  meanwhile: (scene: Scene) => Promise<unknown>;
  /** Where the journey goes on: "other" for the other link, "nowhere" where it can't be expected to arrive. */
  leadsTo?: 'other' | 'nowhere';
  /** Makes sense only with something in a cart of the storefront. */
  needsCart?: boolean;
};

const back = (page: Page) => page.evaluate(() => window.preview?.back());
const follow = (page: Page, link: string) => page.evaluate(url => window.preview?.openLink(url), link);
const leave = (page: Page) => page.evaluate(() => window.preview?.background());
const resume = (page: Page) => page.evaluate(() => window.preview?.foreground());
export const INTERRUPTIONS = {
  /** The phone's back key, and the same way again. */
  back: {
    async meanwhile({ page, settle, comeBack }) {
      await back(page);
      await settle();
      await comeBack();
    },
  },
  /** A look at something else of the same kind, and back. */
  aside: {
    async meanwhile({ page, settle, other }) {
      await follow(page, other);
      await settle();
      await back(page);
      await settle();
    },
  },
  /** Something else of the same kind instead: the journey is made with that. */
  instead: {
    leadsTo: 'other',
    async meanwhile({ page, settle, other }) {
      await follow(page, other);
      await settle();
    },
  },
  /** Another app for a moment. */
  away: {
    async meanwhile({ page, settle }) {
      await leave(page);
      await settle();
      await resume(page);
    },
  },
  /** The same, and the session has ended meanwhile. */
  signedOut: {
    leadsTo: 'nowhere',
    async meanwhile({ page, settle }) {
      await leave(page);
      await page.evaluate(() => window.preview?.endSession());
      await settle();
      await resume(page);
      await settle();
    },
  },
  /** The shopper's other phone takes one more of what is in the cart. */
  otherPhone: {
    needsCart: true,
    meanwhile: ({ elsewhere }) => elsewhere('/other-phone'),
  },
} satisfies Record<string, Interruption>;
