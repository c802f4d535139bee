import type { Page } from 'playwright';

export const FAILURE =
  /wrong|not right|sorry|try again|retry|could ?n.t|could not|unable|failed|error|no longer|connection|wifi|log in|oops|expired|went missing|isn.t available|not available|only during/i;
export const NONSENSE = /\b(undefined|NaN)\b|\[object |(^|\s)null(\s|$)/;
export const RETRY = /^(retry|try again|refresh|reload)$/i;
const WAY_BACK = /^(go )?(back|home)$/i;

/** Finds everything visible on the screen, or up to `reach` above and below it. Runs in the page. */
function findVisible(reach: number) {
  const isSeen = (element: Element) => {
    const { width, height, top, right, bottom, left } = element.getBoundingClientRect();
    const isInHeight = bottom >= 1 - reach && top <= innerHeight - 1 + reach;
    const isOnScreen = isInHeight && right >= 1 && left <= innerWidth - 1;
    const ways = { opacityProperty: true, visibilityProperty: true, contentVisibilityAuto: true };
    return width >= 2 && height >= 2 && isOnScreen && element.checkVisibility(ways);
  };
  const seen = <Found extends Element>(selector: string) =>
    [...document.querySelectorAll<Found>(selector)].filter(isSeen);

  const words: string[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const { data, parentElement } = texts.currentNode as Text;
    const isCode = /^(SCRIPT|STYLE|NOSCRIPT)$/.test(parentElement?.tagName ?? '');
    if (data.trim() && parentElement && !isCode && isSeen(parentElement)) words.push(data.trim());
  }
  words.push(
    ...seen<HTMLInputElement>('input')
      .map(({ value }) => value)
      .filter(Boolean),
  );

  // Placeholders are coloured boxes that don't fill the screen.
  const shapes = [...document.querySelectorAll('#root div')].filter(box => {
    const { backgroundColor, backgroundImage } = getComputedStyle(box);
    const isColoured =
      backgroundImage !== 'none' || !/^(rgba\(0, 0, 0, 0\)|rgb\(255, 255, 255\))$/.test(backgroundColor);
    return isColoured && box.clientWidth * box.clientHeight < (innerWidth * innerHeight) / 2 && isSeen(box);
  });

  return {
    words,
    buttons: seen('[role=button], button, [role=tab], [role=link]')
      .map(one => (one.getAttribute('aria-label') || one.textContent || '').trim())
      .filter(Boolean),
    spinners: seen('[role=progressbar]').length,
    others: seen('img, svg, canvas, video, iframe').length + shapes.length,
  };
}

export type View = ReturnType<typeof findVisible>;

export const lookAt = (page: Page, reach = 0): Promise<View> => page.evaluate(findVisible, reach);

export const isBlank = ({ words, spinners, others }: View) => !words.length && !spinners && !others;

export const offersWayOut = ({ buttons }: View) =>
  buttons.some(name => RETRY.test(name) || WAY_BACK.test(name));

/** In px. What the shopper has read may have been scrolled out of sight by now. */
const SCROLLED = 1000;

/** Adds the page's texts to the list at each press. */
export async function notePresses(page: Page, pages: string[]) {
  await page.exposeFunction('notePress', ({ words }: View) => pages.push(words.join(' ')));
  await page.addInitScript(
    `addEventListener('pointerdown', () => notePress((${findVisible})(${SCROLLED})), true);`,
  );
}
