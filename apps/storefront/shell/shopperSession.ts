import { AppEvent, AppEventTypes } from './AppEvent';
import type { UserRecord } from './app-state/appState';
import { resetData } from './dataCache/dataCache';
import { Logger } from './Logger';
import { Session } from './Session';
import { storage } from './storage';

const STORAGE_KEY = '@doriv_shopper';

type Follower = (shopper: UserRecord | null) => void;

const clearings = new Set<() => void>();
const followers = new Set<Follower>();

/** The id of the shopper whose things the phone keeps. A guest's become the shopper's who logs in. */
let owner = '';
let endedSessions = 0;

function join<Member>(members: Set<Member>, member: Member): () => void {
  members.add(member);
  return () => void members.delete(member);
}

/**
 * Whoever keeps something of one shopper has `clear` forget it here: a module as it loads, a provider in an effect.
 * Returns the function that takes this back.
 */
export const endsWithSession = (clear: () => void) => join(clearings, clear);

/** Tells who is signed in whenever that changes; null is a guest. Returns the function that stops it. */
export const followSession = (follower: Follower) => join(followers, follower);

/** Gives a function that tells whether the session has lasted since: ask it before a late answer changes what is kept. */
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
  storage.setItem(STORAGE_KEY, id).catch(Logger.recordError);
}

function handOver(id: string) {
  if (owner && id !== owner) clearThings();
  setOwner(id);
}

export async function loadOwner() {
  owner = (await storage.getItem(STORAGE_KEY)) ?? '';
}

/** Once all is loaded at the start: since the last one the host may have signed in somebody else. */
export function handOverToSession() {
  const session = Session.getInstance();
  handOver(session.isGuest() ? '' : session.userId);
}

/** All in one turn: no screen may fetch for the new shopper while it still shows the last. */
function change(shopper: UserRecord | null) {
  for (const follower of [...followers]) follower(shopper);
  resetData();
}

/** Signs a shopper in everywhere in the app. A record without a token leaves the session's as it is. */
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

/** Makes the app a guest's, everywhere. The server isn't told. */
export function endSession() {
  Session.getInstance().clear();
  clearThings();
  setOwner('');
  change(null);
  AppEvent.dispatch(AppEventTypes.SESSION_EXPIRED);
}
