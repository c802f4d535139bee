import { parseJson, storage } from '@storefront/shell/storage';

const _bookmarkConfirmedKey = '@bookmarkConfirmed';

/** Whether the shopper has just saved a store by logging in; the store says so once and then unsets it. */
export async function getBookmarkMeta(): Promise<boolean> {
  try {
    return parseJson(await storage.getItem(_bookmarkConfirmedKey)) === true;
  } catch (error) {
    console.error('Error fetching bookmark meta:', error);
    return false;
  }
}

export async function setBookmarkMeta(isConfirmed: boolean): Promise<void> {
  try {
    await storage.setJson(_bookmarkConfirmedKey, isConfirmed);
  } catch (error) {
    console.error('Error setting bookmark meta:', error);
  }
}
