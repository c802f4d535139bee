import { saveOnNextTick } from './saveOnNextTick';
import { storage } from './storage';

const STORAGE_KEY = '@doriv_counters';

/** Counts how often the shopper has seen hints that show only a few times. */
export class Counter {
  private static instance: Counter | undefined;

  static getInstance(): Counter {
    Counter.instance ??= new Counter();
    return Counter.instance;
  }

  private counts = new Map<string, number>();
  private readonly save = saveOnNextTick(() => storage.setJson(STORAGE_KEY, Object.fromEntries(this.counts)));

  get(name: string): number {
    return this.counts.get(name) ?? 0;
  }

  /** Adds to a counter. */
  set(name: string, by = 1) {
    this.counts.set(name, this.get(name) + by);
    this.save();
  }

  async load(): Promise<void> {
    const stored = await storage.getJson(STORAGE_KEY);
    this.counts = new Map(Object.entries(stored ?? {}).filter(([, count]) => Number.isFinite(count)));
  }
}
