import { expect, test } from './journey';

const cases = [
  { app: 'storefront', opens: /\/App-\w+\.js/, leaves: /\/FervolaApp-\w+\.js/ },
  { app: 'fervola', opens: /\/FervolaApp-\w+\.js/, leaves: /\/App-\w+\.js/ },
];

for (const { app, opens, leaves } of cases) {
  test(`${app} opens without the code of the other app`, async ({ page }) => {
    test.skip(!!process.env.PREVIEW_URL, 'the development server names its files otherwise');
    const scripts: string[] = [];
    page.on('request', request => scripts.push(request.url()));
    const opened = page.waitForResponse(opens);
    await page.goto(`/?app=${app}&world=roots`);
    await opened;
    await page.waitForLoadState('networkidle');
    expect(scripts.filter(url => leaves.test(url))).toEqual([]);
  });
}
