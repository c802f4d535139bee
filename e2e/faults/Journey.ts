import type { Locator, Page } from 'playwright';
import type { FaultName } from './faults.ts';

export type Act = (page: Page) => Promise<unknown>;
export type Sight = (page: Page) => Locator;

export type Step = {
  /** What the shopper does; without it, they only look. */
  does?: Act;
  /** What then shows. */
  sees: Sight;
  /** What else the screen offers when that fails: another code, for instance. */
  offers?: Act;
};

type End = {
  page: Page;
  /** Reads the consumer service as this journey's shopper. */
  ask: (path: string) => Promise<{ data: unknown }>;
  /** The messages that have shown, as one text. */
  said: string;
};

export type Journey = {
  /** "home: follow a store": the kind of journey, and what happens. */
  name: string;
  /** The address parameters of preview/README.md. */
  open: Record<string, string>;
  /** Ahead of the page's load. */
  before?: Act;
  /** For a journey that buys, books or pays: the link that opens the same for something else, where the steps fit, too. */
  other?: string;
  steps: readonly Step[];
  /** Text that is untrue whenever a request of this journey has failed: "You follow nobody yet". */
  lies?: RegExp;
  /** Once the fault is over: '', or what the screen says otherwise than the server. */
  truth?: (end: End) => Promise<string>;
  /** Where it is right not to arrive: request → fault (or "*") → why. */
  sound?: Record<string, Partial<Record<FaultName | '*', string>>>;
};
