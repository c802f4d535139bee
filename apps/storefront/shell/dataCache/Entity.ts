type Definition<Item extends object> = {
  name: string;
  /** The primary key. A record without one is kept only in its own result, and not shared. */
  id(item: Item): string | number | null | undefined;
  /** Values for fields that the server leaves out or sends as null. */
  defaults?: Partial<Item>;
};

/**
 * A type of record that several endpoints return. The cache has one copy of each, which is the same wherever
 * it shows.
 */
export class Entity<Item extends object> {
  constructor(private readonly definition: Definition<Item>) {}

  get name(): string {
    return this.definition.name;
  }

  /** Empty for a record without an id. */
  idOf(item: Item): string {
    return String(this.definition.id(item) ?? '');
  }

  /** Fills in the defaults in place, so the record must be the caller's own. */
  complete(item: Item): Item {
    for (const field in this.definition.defaults) item[field] ??= this.definition.defaults[field] as never;
    return item;
  }
}

/**
 * Describes where an endpoint's result contains entities: the entity itself, `[in a list]` or `{ in: fields
 * }`.
 */
export type Shape<Result> =
  | (Result extends object ? Entity<Result> : never)
  | (Result extends readonly (infer Item)[]
      ? readonly [Shape<Item>]
      : Result extends object
        ? { readonly [Field in keyof Result]?: Shape<NonNullable<Result[Field]>> }
        : never);

/** A shape without the type of its result. */
export type AnyShape = Entity<object> | readonly [AnyShape] | { readonly [field: string]: AnyShape };

/** Replaces each record that the shape names. Parts without a change stay the same objects. */
export function mapRecords<Result>(
  shape: AnyShape | undefined,
  result: Result,
  map: (entity: Entity<object>, record: object) => object,
): Result {
  const walk = (at: AnyShape, value: unknown): unknown => {
    if (typeof value !== 'object' || value === null) return value;
    if (Array.isArray(at)) {
      if (!Array.isArray(value)) return value;
      const items = value.map(item => walk(at[0], item));
      return items.some((item, index) => item !== value[index]) ? items : value;
    }
    if (Array.isArray(value)) return value;
    if (at instanceof Entity) return map(at, value);

    const fields = value as Record<string, unknown>;
    const changes = Object.entries(at)
      .map(([name, inner]) => [name, walk(inner, fields[name])] as const)
      .filter(([name, next]) => next !== fields[name]);
    return changes.length ? { ...fields, ...Object.fromEntries(changes) } : value;
  };
  return shape ? (walk(shape, result) as Result) : result;
}
