import { HttpClient } from '@platform/HttpClient';
import { HttpClientError } from '@platform/HttpClientError';
import { AppConfig } from '../AppConfig';
import { storage } from '../storage';

export type AnalyticsEvent = Readonly<Record<string, unknown>>;

export const MESSAGE_SET_PATH = '/message-set';

const STORAGE_KEY = '@doriv_analyticsEvents';
const BATCH = 10;
const MOST_KEPT = 1000;
const SEND_EVERY = 3_000;
const LONGEST_WAIT = 60_000;
/**
 * In ms. Writing a long queue takes a moment, so it is saved rarely, and whenever the app leaves the
 * foreground.
 */
const SAVE_EVERY = 30_000;

const http = new HttpClient();

let waiting: AnalyticsEvent[] = [];
/** The batch that is being sent; it counts as unsent until the collector has confirmed it. */
let sending: AnalyticsEvent[] = [];
let underWay: Promise<boolean> | undefined;
let failures = 0;
let quietUntil = 0;
let savedAt = 0;
let isSaved = false;
let isLoaded = false;

const keepNewest = (events: AnalyticsEvent[]) => events.slice(-MOST_KEPT);

function save() {
  const unsent = [...sending, ...waiting];
  if (!unsent.length && !isSaved) return;
  savedAt = Date.now();
  isSaved = unsent.length > 0;
  const write = isSaved ? storage.setJson(STORAGE_KEY, unsent) : storage.removeItem(STORAGE_KEY);
  write.catch(() => {});
}

async function send(): Promise<boolean> {
  sending = waiting.slice(0, BATCH);
  waiting = waiting.slice(BATCH);
  let isDone = true;
  try {
    await http.post({ endpoint: AppConfig.ANALYTICS_URL + MESSAGE_SET_PATH, body: sending });
  } catch (error) {
    const status = error instanceof HttpClientError ? (error.status ?? 0) : 0;
    // A refused batch is dropped: the collector would refuse it again, and it would block the queue for ever.
    isDone = status >= 400 && status < 500 && status !== 408 && status !== 429;
  }
  if (!isDone) waiting = keepNewest([...sending, ...waiting]);
  sending = [];
  failures = isDone ? 0 : failures + 1;
  quietUntil = isDone ? 0 : Date.now() + Math.min(LONGEST_WAIT, SEND_EVERY * 2 ** failures);
  return isDone;
}

/** Sends the next batch, or waits for the one under way; false if it couldn't be sent. */
function sendBatch(): Promise<boolean> {
  underWay ??= send().finally(() => {
    underWay = undefined;
  });
  return underWay;
}

async function tick() {
  if (waiting.length && Date.now() >= quietUntil) await sendBatch();
  const isDrained = !waiting.length && !sending.length;
  if (isDrained ? isSaved : Date.now() - savedAt >= SAVE_EVERY) save();
}

/** Takes over what an earlier run couldn't send. */
async function load() {
  if (isLoaded) return;
  isLoaded = true;
  const stored = await storage.getJson(STORAGE_KEY);
  if (!Array.isArray(stored)) return;
  isSaved = true;
  const events = stored.filter(event => typeof event === 'object' && event !== null);
  waiting = keepNewest([...events, ...waiting]);
}

export const eventQueue = {
  add(event: AnalyticsEvent) {
    waiting.push(event);
    if (waiting.length > MOST_KEPT) waiting = keepNewest(waiting);
  },

  /** Sends everything, and keeps what can't be sent for the next start. */
  async flush() {
    // The app may be stopped at any moment now.
    save();
    while (waiting.length || sending.length) if (!(await sendBatch())) break;
    save();
  },

  /** Returns the function that ends it, for this opening of the app only. */
  start() {
    const timer = setInterval(tick, SEND_EVERY);
    load();
    return () => {
      clearInterval(timer);
      eventQueue.flush();
    };
  },
};
