import type { Locator, Page } from 'playwright';
import type { FaultName } from './faults.ts';

export type Act = (page: Page) => Promise<unknown>;
export type Sight = (page: Page) => Locator;

export type Step = {
  /** The shopper's action; without one, they only look at the screen. */
  does?: Act;
  /** What they do instead in the cart of `other`, such as choosing another address. */
  elsewhere?: Act;
  /** What the screen shows afterwards. */
  sees: Sight;
  /** Another way that the screen offers after a failure, such as sending another code. */
  offers?: Act;
};

type End = {
  page: Page;
  /** Requests the consumer service as this journey's shopper. */
  ask: (path: string) => Promise<{ data: unknown }>;
  /** All messages so far, as one text. */
  said: string;
};

export type Journey = {
  /** The journey's kind and its action: "home: follow a store". */
  name: string;
  /** The address parameters of preview/README.md. */
  open: Record<string, string>;
  /** Runs before the page loads. */
  before?: Act;
  /**
   * For journeys that buy, book or pay: a link that opens the same screen for something else, where the steps
   * work, too.
   */
  other?: string;
  steps: readonly Step[];
  /**
   * Text that must never show after a failed request of this journey, as it would be untrue: "You follow
   * nobody yet".
   */
  lies?: RegExp;
  /** Compares the screen with the server once the fault is over. Returns '', or the difference. */
  truth?: (end: End) => Promise<string>;
  /** Cases in which the journey rightly stops: request → fault (or "*") → the reason. */
  sound?: Record<string, Partial<Record<FaultName | '*', string>>>;
};
