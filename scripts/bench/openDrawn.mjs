/** Goes to a home and waits until it stands. A silent network says little of a page that is still at work. */
export async function openDrawn(page, address) {
  await page.goto(address);
  await page.waitForFunction(
    () => document.images.length > 0 && [...document.images].every(({ complete }) => complete),
  );
  await page.waitForTimeout(1500);
}
