import { openDrawn } from './openDrawn.mjs';
import { scrollDown } from './scroll.mjs';

const WIDGETS = 500;

/** Repeats the widgets of the real feed under new ids. */
async function lengthenStorefront(route) {
  const response = await route.fetch();
  const answer = await response.json();
  const [masthead, ...others] = answer.data.widgets;
  answer.data.widgets = Array.from({ length: WIDGETS }, (_, at) => {
    const widget = at ? others[at % others.length] : masthead;
    return { ...widget, id: `${widget.id}-${at}` };
  });
  await route.fulfill({ response, json: answer });
}

/** Repeats the restaurants below the home's own widgets, which have no end. */
async function lengthenDiningOut(route) {
  if (route.request().postDataJSON()?.operationName !== 'homeListing') return route.continue();
  const response = await route.fetch();
  const answer = await response.json();
  const { homeListing } = answer.data;
  const [heading, filters, ...others] = homeListing.data;
  const rows = Array.from({ length: WIDGETS }, (_, at) => others[at % others.length]);
  homeListing.data = [heading, filters, ...rows];
  homeListing.pageOffset = null;
  await route.fulfill({ response, json: answer });
}

/** How to lengthen each feed, and the average height of its widgets. */
const FEEDS = {
  storefront: { request: /\/api\/v1\/home\?/, lengthen: lengthenStorefront, height: 330 },
  fervola: { request: '**/graphql', lengthen: lengthenDiningOut, height: 380 },
};

export async function scrollLongFeed(openPage, origin, app) {
  const { request, lengthen, height } = FEEDS[app];
  const opened = await openPage();
  await opened.page.route(request, lengthen);
  await openDrawn(opened.page, `${origin}/?app=${app}&panel=none&theme=light`);
  console.log(`\nScrolling through a feed of ${WIDGETS} widgets, ${app}`);
  const isSteady = await scrollDown(opened, WIDGETS * height);
  await opened.close();
  return isSteady;
}
