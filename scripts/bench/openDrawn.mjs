/**
 * Opens a home and waits until it is drawn. Waiting for the network isn't enough, as the page may still be
 * working.
 */
export async function openDrawn(page, address) {
  await page.goto(address);
  await page.waitForFunction(
    () => document.images.length > 0 && [...document.images].every(({ complete }) => complete),
  );
  await page.waitForTimeout(1500);
}
