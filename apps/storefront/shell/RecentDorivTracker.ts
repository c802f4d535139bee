import { saveOnNextTick } from './saveOnNextTick';
import { endsWithSession } from './shopperSession';
import { storage } from './storage';

const STORAGE_KEY = '@doriv_recentDoriv';
const MOST_KEPT = 30;

/** The stores that the shopper opened last, newest first. Each change creates a new list. */
export class RecentDorivTracker {
  private static instance: RecentDorivTracker | undefined;

  static getInstance(): RecentDorivTracker {
    RecentDorivTracker.instance ??= new RecentDorivTracker();
    return RecentDorivTracker.instance;
  }

  private storeIds: readonly string[] = [];
  private readonly save = saveOnNextTick(() => storage.setJson(STORAGE_KEY, this.storeIds));

  get(): readonly string[] {
    return this.storeIds;
  }

  add(storeId: string) {
    this.storeIds = [storeId, ...this.storeIds.filter(id => id !== storeId)].slice(0, MOST_KEPT);
    this.save();
  }

  clear() {
    this.storeIds = [];
    this.save();
  }

  async load(): Promise<void> {
    const stored = await storage.getJson(STORAGE_KEY);
    this.storeIds = Array.isArray(stored)
      ? stored.filter(id => typeof id === 'string').slice(0, MOST_KEPT)
      : [];
  }
}

endsWithSession(() => RecentDorivTracker.getInstance().clear());
