import type { Route } from 'playwright/test';
import { expect, test } from './journey';

const cases = [
  { app: 'storefront', opens: /\/NavigationRoutes-\w+\.js/, leaves: /\/(FervolaApp|\w+Screen)-\w+\.js/ },
  { app: 'fervola', opens: /\/HomeScreen-\w+\.js/, leaves: /\/(NavigationRoutes|(?!Home)\w+Screen)-\w+\.js/ },
];

for (const { app, opens, leaves } of cases) {
  test(`${app} opens without the code of the other app and of further screens`, async ({ page }) => {
    test.skip(!!process.env.PREVIEW_URL, 'the development server names its files otherwise');
    const scripts: string[] = [];
    page.on('request', request => scripts.push(request.url()));
    const opened = page.waitForResponse(opens);
    await page.goto(`/?app=${app}&world=roots`);
    await opened;
    await expect(page.locator('#root')).toHaveText(/\w/);
    expect(scripts.filter(url => leaves.test(url))).toEqual([]);
  });
}

const losses = [
  { name: 'the network is gone', lose: (route: Route) => route.abort() },
  // A server's answer for a file that a new version has replaced.
  { name: 'there is a page in its place', lose: (route: Route) => route.fulfill({ body: '<html></html>' }) },
];

for (const { name, lose } of losses) {
  test(`a screen whose file doesn’t come, as ${name}, can be asked for again`, async ({ page, open }) => {
    test.skip(!!process.env.PREVIEW_URL, 'the development server puts all screens into one file');
    const file = /\/AccountScreen-\w+\.js/;
    await page.route(file, lose);
    await open('brenzo://doriv/account/faq');
    const retry = page.getByRole('button', { name: 'Retry' });
    await retry.click();
    await expect(retry).toBeVisible();
    await page.unroute(file);
    await retry.click();
    await expect(page.getByText('What is Doriv?')).toBeVisible();
  });
}
