import type { Page } from 'playwright';

/** What an interruption can use while an answer is delayed. */
export type Scene = {
  page: Page;
  /** Waits until a screen has opened or closed, on a busy machine, too. */
  settle: () => Promise<unknown>;
  /** The link that opens the same screen for something else. */
  other: string;
  /** Takes the steps up to this one on the page that the other link has opened, but orders nothing. */
  fillOther: () => Promise<unknown>;
  /** Lets the answer come already, and waits for the page that it leads to. */
  arrive: () => Promise<unknown>;
  /** Repeats the steps up to this one, as a shopper does who returns in the same way. */
  comeBack: () => Promise<unknown>;
  /** Tells the services of an event outside of the app. */
  elsewhere: (path: string) => Promise<unknown>;
};

export type Interruption = {
  /** Runs while the answer is delayed; the answer arrives right afterwards. */
  meanwhile: (scene: Scene) => Promise<unknown>;
  /** How the journey continues: "other" with the other link's page, "nowhere" if it can't be expected to. */
  leadsTo?: 'other' | 'nowhere';
  /** Only applies when there is something in a cart of the storefront. */
  needsCart?: boolean;
};

const back = (page: Page) => page.evaluate(() => window.preview?.back());
const follow = (page: Page, link: string) => page.evaluate(url => window.preview?.openLink(url), link);
const leave = (page: Page) => page.evaluate(() => window.preview?.background());
const resume = (page: Page) => page.evaluate(() => window.preview?.foreground());

/** Follows the link, and returns a function that tells whether the page left behind is in front again. */
async function leaveBy(page: Page, link: string, settle: Scene['settle']) {
  const views = await page.evaluateHandle(() => {
    const middle = document.elementsFromPoint(innerWidth / 2, innerHeight / 2);
    const shown = middle.find(one => one.closest('#root'));
    return [...document.querySelectorAll('#root *')].filter(one => one.contains(shown ?? null));
  });
  await follow(page, link);
  await settle();
  // The outermost view that is hidden now is the page; what it holds may change meanwhile.
  const left = await page.evaluateHandle(
    all => all.find(one => !one.checkVisibility({ visibilityProperty: true })),
    views,
  );
  return () => left.evaluate(one => !one?.isConnected || one.checkVisibility({ visibilityProperty: true }));
}

const MOST_PAGES = 8;

export const INTERRUPTIONS = {
  /** The shopper presses the back key, and returns in the same way. */
  back: {
    async meanwhile({ page, settle, comeBack }) {
      await back(page);
      await settle();
      await comeBack();
    },
  },
  /** The shopper looks at another page of the same kind, and returns. */
  aside: {
    async meanwhile({ page, settle, other }) {
      await follow(page, other);
      await settle();
      await back(page);
      await settle();
    },
  },
  /** The shopper fills the same kind of cart elsewhere, and presses back until this page is in front again. */
  otherCart: {
    async meanwhile({ page, settle, other, fillOther, arrive }) {
      await arrive();
      const isInFront = await leaveBy(page, other, settle);
      await fillOther();
      for (let pages = 0; pages < MOST_PAGES; pages++) {
        await back(page);
        await settle();
        if (await isInFront()) break;
      }
    },
  },
  /** The shopper goes on with another page of the same kind. */
  instead: {
    leadsTo: 'other',
    async meanwhile({ page, settle, other }) {
      await follow(page, other);
      await settle();
    },
  },
  /** The shopper uses another app for a moment. */
  away: {
    async meanwhile({ page, settle }) {
      await leave(page);
      await settle();
      await resume(page);
    },
  },
  /** The shopper uses another app, and the session ends meanwhile. */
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
  /** On another phone, the shopper adds one more of the products in the cart. */
  otherPhone: {
    needsCart: true,
    meanwhile: ({ elsewhere }) => elsewhere('/other-phone'),
  },
} satisfies Record<string, Interruption>;
