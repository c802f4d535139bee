import { secureStorage } from '@platform/secureStorage';
import { webPage } from '@platform/webPage';
import { type HostHeaders, headerText } from './host/hostHeaders';
import { Logger } from './Logger';
import { saveOnNextTick } from './saveOnNextTick';
import { parseJson } from './storage';

const STORAGE_KEY = '@doriv_sessionDetails';
const GUEST_ID = '0';

const EMPTY = {
  tid: null as string | null,
  sid: null as string | null,
  token: null as string | null,
  userId: GUEST_ID,
  userName: null as string | null,
};

/**
 * The session of the shopper or guest. Its values change in place without notifying anybody, so readers see
 * them when they next draw. Changes are stored on the next tick.
 */
export class Session {
  private static instance: Session | undefined;

  static getInstance(): Session {
    Session.instance ??= new Session();
    return Session.instance;
  }

  /** The store in view. */
  storeId: string | null = null;

  private details = { ...EMPTY };
  private readonly save = saveOnNextTick(() =>
    secureStorage.setItem(STORAGE_KEY, JSON.stringify(this.details)),
  );

  get tid() {
    return this.details.tid;
  }
  set tid(tid: string | null) {
    this.change({ tid });
  }

  get sid() {
    return this.details.sid;
  }
  set sid(sid: string | null) {
    this.change({ sid });
  }

  get token() {
    return this.details.token;
  }
  set token(token: string | null) {
    this.change({ token });
  }

  get userName() {
    return this.details.userName;
  }
  set userName(userName: string | null) {
    this.change({ userName });
  }

  get userId(): string {
    return this.details.userId;
  }
  set userId(userId: string | number | null) {
    this.change({ userId: String(userId ?? '') || GUEST_ID });
  }

  isGuest(): boolean {
    return this.userId === GUEST_ID || !this.token;
  }

  clear() {
    this.storeId = null;
    this.change(EMPTY);
  }

  /** Takes the host's values. They aren't stored, as the host sends them again at the next start. */
  async loadFromHeaders(headers: HostHeaders): Promise<this> {
    this.take(headers);
    return this;
  }

  /**
   * Takes the stored values. Resets all others first, as they may belong to the shopper of an earlier opening
   * in this process.
   */
  async load(): Promise<this> {
    try {
      const stored = parseJson(await secureStorage.getItem(STORAGE_KEY));
      this.details = { ...EMPTY };
      if (stored) this.take(stored as HostHeaders);
    } catch (error) {
      Logger.recordError(error);
    }
    webPage?.onStoredElsewhere(STORAGE_KEY, stored => this.followOtherTab(stored));
    return this;
  }

  /** After a login or logout in another tab, this one would go on for the last shopper. */
  private followOtherTab(stored: string | null) {
    const record = (parseJson(stored) ?? {}) as HostHeaders;
    // The server may renew a shopper's token at every load, so a new one alone must not lead to another.
    if (!webPage || (headerText(record, 'userId') || GUEST_ID) === this.userId) return;
    // Until the page has gone, late answers would otherwise store the last shopper again.
    this.details = { ...EMPTY };
    this.take(record);
    webPage.load(webPage.address);
  }

  private take(record: HostHeaders) {
    const { tid, sid, token, userName } = this.details;
    this.details = {
      tid: headerText(record, 'tid') || tid,
      sid: headerText(record, 'sid') || sid,
      token: headerText(record, 'token') || token,
      userName: headerText(record, 'userName') || userName,
      userId: headerText(record, 'userId') || GUEST_ID,
    };
  }

  private change(part: Partial<typeof EMPTY>) {
    this.details = { ...this.details, ...part };
    this.save();
  }
}
