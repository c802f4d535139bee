import { AppEvent, AppEventTypes } from './AppEvent';
import type { UserRecord } from './app-state/appState';
import { resetData } from './dataCache/dataCache';
import { Logger } from './Logger';
import { Session } from './Session';
import { saveOnNextTick } from './saveOnNextTick';
import { storage } from './storage';

const STORAGE_KEY = '@doriv_shopper';

type Follower = (shopper: UserRecord | null) => void;

const clearings = new Set<() => void>();
const followers = new Set<Follower>();

/** The id of the shopper whose data the phone stores. A guest's data go to the shopper who logs in. */
let owner = '';
const saveOwner = saveOnNextTick(() => storage.setItem(STORAGE_KEY, owner));
let endedSessions = 0;

function join<Member>(members: Set<Member>, member: Member): () => void {
  members.add(member);
  return () => void members.delete(member);
}

/**
 * Registers a function that clears data of one shopper when the session ends. Call it when a module loads, or
 * in a provider's effect. Returns the function that unregisters it.
 */
export const endsWithSession = (clear: () => void) => join(clearings, clear);

/**
 * Calls `follower` whenever the user changes; null stands for a guest. Returns the function that stops it.
 */
export const followSession = (follower: Follower) => join(followers, follower);

/**
 * Returns a function that tells whether the session is still the same. Call that before storing a late
 * answer.
 */
export function noteSession(): () => boolean {
  const then = endedSessions;
  return () => endedSessions === then;
}

export const countEndedSessions = () => endedSessions;

function clearThings() {
  endedSessions += 1;
  for (const clear of [...clearings]) {
    try {
      clear();
    } catch (error) {
      Logger.recordError(error);
    }
  }
}

function setOwner(id: string) {
  if (id === owner) return;
  owner = id;
  saveOwner();
}

function handOver(id: string) {
  if (owner && id !== owner) clearThings();
  setOwner(id);
}

export async function loadOwner() {
  owner = (await storage.getItem(STORAGE_KEY)) ?? '';
}

/**
 * Call this once everything is loaded at the start, as the host may have signed in another shopper since the
 * last one.
 */
export function handOverToSession() {
  const session = Session.getInstance();
  handOver(session.isGuest() ? '' : session.userId);
}

/**
 * In a single turn, so that no screen fetches for the new shopper while it still shows the last one's data.
 */
function change(shopper: UserRecord | null) {
  for (const follower of [...followers]) follower(shopper);
  resetData();
}

/** Signs a shopper in for the whole app. If the record has no token, the session keeps its own. */
export function beginSession(shopper: UserRecord, { tid = '', sid = '' } = {}) {
  const session = Session.getInstance();
  const id = String(shopper.id ?? shopper.customer_id ?? '');
  if (tid) session.tid = tid;
  if (sid) session.sid = sid;
  if (shopper.token) {
    session.userId = id;
    session.token = shopper.token;
    session.userName = shopper.name || null;
  }
  handOver(id);
  change(shopper);
}

/** Signs the shopper out in the whole app; doesn't tell the server. */
export function endSession() {
  Session.getInstance().clear();
  clearThings();
  setOwner('');
  change(null);
  AppEvent.dispatch(AppEventTypes.SESSION_EXPIRED);
}
