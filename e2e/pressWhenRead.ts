import type { Locator } from 'playwright';

/** A little more than what the app waits for. */
const READING_MS = 1100;

/**
 * For a button that acts at once, such as one that orders, cancels or deletes: it takes no press before it
 * could be read.
 */
export async function pressWhenRead(button: Locator, clickCount = 1) {
  await button.click({ trial: true });
  await button.page().waitForTimeout(READING_MS);
  await button.click({ clickCount });
}
