import type { Context } from 'hono';

export const WORLD_HEADER = 'x-preview-world';

/**
 * The seeded data with the changes by one page's shoppers. Each domain keeps its own state with `perWorld`.
 */
export class World {
  readonly name: string;

  constructor(name: string) {
    this.name = name;
  }
}

export type Services = {
  Variables: {
    world: World;
    /** The ids of a session that starts with this answer. */
    ids?: { tid: string; sid: string };
  };
};
export type ServiceContext = Context<Services>;

const MOST_WORLDS = 200;
const worlds = new Map<string, World>();

export function worldNamed(name = 'default'): World {
  const world = worlds.get(name) ?? new World(name);
  // Moved to the end, so that the least recently used world is deleted first.
  worlds.delete(name);
  worlds.set(name, world);
  const [oldest] = worlds.keys();
  if (worlds.size > MOST_WORLDS && oldest) worlds.delete(oldest);
  return world;
}

export function resetWorld(name: string) {
  worlds.delete(name);
}

/** The state of one domain, created for each world at its first use. */
export function perWorld<State>(make: (world: World) => State): (world: World) => State {
  const states = new WeakMap<World, State>();
  return world => {
    if (!states.has(world)) states.set(world, make(world));
    return states.get(world) as State;
  };
}
