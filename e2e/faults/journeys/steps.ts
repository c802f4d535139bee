import type { Page } from 'playwright';
import { pressWhenRead } from '../../pressWhenRead.ts';
import type { Act, Journey, Sight } from '../Journey.ts';

// The building blocks of the journeys' steps.

/** The visible match, as screens below the one in front stay mounted. */
const shown =
  (sight: Sight): Sight =>
  page =>
    sight(page).filter({ visible: true }).first();

export const text = (words: string | RegExp) => shown(page => page.getByText(words));
export const button = (name: string) => shown(page => page.getByRole('button', { name, exact: true }));
export const heading = (name: string) => shown(page => page.getByRole('heading', { name }));
export const radio = (name: string) => shown(page => page.getByRole('radio', { name }));
export const tab = (name: string | RegExp) => shown(page => page.getByRole('tab', { name }));
export const byTestId = (id: string) => shown(page => page.getByTestId(id));
export const field = (label: string) =>
  shown(page => page.getByLabel(label).or(page.getByPlaceholder(label)));

export const press =
  (sight: Sight): Act =>
  page =>
    sight(page).click();

/** For a button that acts at once. */
export const pressRead =
  (sight: Sight): Act =>
  page =>
    pressWhenRead(sight(page));

export const fill =
  (sight: Sight, words: string): Act =>
  page =>
    sight(page).fill(words);

export const inTurn =
  (...acts: Act[]): Act =>
  async page => {
    for (const act of acts) await act(page);
  };

/** Skips an action that is already done, as for a shopper who comes by the same way again. */
export const unless =
  (isDone: Sight, act: Act): Act =>
  async page => {
    if (!(await isDone(page).isVisible())) await act(page);
  };

export const back: Act = page => page.evaluate(() => window.preview?.back());

/** Scrolls the list in the middle of the screen until the element is there. */
export const scrollTo =
  (sight: Sight): Act =>
  async page => {
    await page.mouse.move(195, 500);
    for (let turns = 0; turns < 90; turns++) {
      const element = sight(page);
      const box = (await element.count())
        ? await element.boundingBox({ timeout: 2000 }).catch(() => null)
        : null;
      if (box && box.y > 120 && box.y + Math.min(box.height, 200) < 720) return;
      await page.mouse.wheel(0, box && box.y < 120 ? -250 : 350);
      await page.waitForTimeout(120);
    }
    throw new Error('Not on the page');
  };

export const storefront = (url = '', user = 'meera') => ({ app: 'storefront', user, url });

export const SESSION_KEY = '@doriv_sessionDetails';
export const storedSession = (page: Page): Promise<{ token?: string }> =>
  page.evaluate(key => JSON.parse(localStorage.getItem(key) ?? '{}'), SESSION_KEY);

/** The heart shows the server's state. */
export const heartIsTrue =
  (storeId: string, fullHeart: Sight): Journey['truth'] =>
  async ({ page, ask }) => {
    const { data: isFollowed } = await ask(`/api/v1/stores/${storeId}/follow-status`);
    const isShown = await fullHeart(page).isVisible();
    return isFollowed === isShown
      ? ''
      : `a ${isShown ? 'full' : 'blank'} heart, the server has it the other way`;
  };
