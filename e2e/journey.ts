import { randomUUID } from 'node:crypto';
import { test as base, expect, type Page, type Request } from 'playwright/test';
import { SERVICES_ORIGIN } from '../scripts/settings.mjs';
import type { Fault } from '../services/preview/faults';
import { noteMovedViews } from './movedViews';

/** The address parameters of preview/README.md. */
type Settings = Partial<
  Record<'app' | 'user' | 'headers' | 'place' | 'theme' | 'text' | 'flags' | 'section' | 'entry', string>
>;

type Sent = { method: string; path: string; headers: Record<string, string> };

export type Journey = {
  page: Page;
  /** The app that the journeys of a file open: `test.use({ app: 'fervola' })`. */
  app: 'storefront' | 'fervola' | 'gallery';
  /** The name of the journey's own state in the services. */
  world: string;
  /** Opens the app as the host does: with a link, or at its home. */
  open: (link?: string, settings?: Settings) => Promise<void>;
  /** Follows a link while the app runs. */
  follow: (link: string) => Promise<void>;
  /** Presses the phone's back key. */
  back: () => Promise<void>;
  /** Sets these faults in the services, and removes all others; without arguments there are none. */
  services: (...faults: Fault[]) => Promise<void>;
  /** The app's requests to the services, oldest first. */
  sent: Sent[];
  /** The payments that the gateway has charged. */
  charges: () => Promise<{ orderId: string }[]>;
};

/** Adds a green mug to the cart of the store "Kiln & Co". */
export async function buyMug(page: Page) {
  await page
    .getByLabel('Open product')
    .filter({ hasText: 'Desert Dusk mug' })
    .first()
    .getByText('Add to cart')
    .click();
  await page.getByText('Moss', { exact: true }).click();
  await page.getByText('Add to cart').last().click();
}

export { expect };

export const test = base.extend<Omit<Journey, 'page'>>({
  app: ['storefront', { option: true }],

  page: async ({ page }, use) => {
    const moved = await noteMovedViews(page);
    await use(page);
    expect(moved, 'see movedViews.ts').toEqual([]);
  },

  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from here
  world: ({}, use) => use(randomUUID()),

  open: ({ page, app, world }, use) =>
    use(async (link = '', settings = {}) => {
      await page.goto(`/?${new URLSearchParams({ app, panel: 'none', world, url: link, ...settings })}`);
    }),

  follow: ({ page }, use) => use(link => page.evaluate(url => window.preview?.openLink(url), link)),

  back: ({ page }, use) => use(() => page.evaluate(() => window.preview?.back())),

  services: ({ request, world }, use) =>
    use(async (...faults) => {
      const headers = { 'x-preview-world': world };
      await request.delete(`${SERVICES_ORIGIN}/preview/faults`, { headers });
      for (const data of faults) await request.post(`${SERVICES_ORIGIN}/preview/faults`, { headers, data });
    }),

  sent: async ({ page }, use) => {
    const sent: Sent[] = [];
    const note = (request: Request) => {
      if (!request.url().startsWith(SERVICES_ORIGIN) || request.method() === 'OPTIONS') return;
      const { pathname: path } = new URL(request.url());
      sent.push({ method: request.method(), path, headers: request.headers() });
    };
    page.on('request', note);
    await use(sent);
  },

  charges: ({ request, world }, use) =>
    use(async () => {
      const headers = { 'x-preview-world': world };
      return (await request.get(`${SERVICES_ORIGIN}/preview/charges`, { headers })).json();
    }),
});
