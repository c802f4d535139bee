type Definition<Item extends object> = {
  name: string;
  /** The primary key; a record without one stays where it is and is shared with nobody. */
  id(item: Item): string | number | null | undefined;
  /** Stand in for fields that the server leaves out or sends as null. */
  defaults?: Partial<Item>;
};

/** A kind of record that several endpoints bring, and that is one and the same record wherever it shows. */
export class Entity<Item extends object> {
  constructor(private readonly definition: Definition<Item>) {}

  get name(): string {
    return this.definition.name;
  }

  /** Empty when the record has none. */
  idOf(item: Item): string {
    return String(this.definition.id(item) ?? '');
  }

  /** Fills in the defaults. The record must be the caller's own. */
  complete(item: Item): Item {
    for (const field in this.definition.defaults) item[field] ??= this.definition.defaults[field] as never;
    return item;
  }
}

/** Where an endpoint's result holds entities: the entity itself, `[in a list]` or `{ in: fields }`. */
export type Shape<Result> =
  | (Result extends object ? Entity<Result> : never)
  | (Result extends readonly (infer Item)[]
      ? readonly [Shape<Item>]
      : Result extends object
        ? { readonly [Field in keyof Result]?: Shape<NonNullable<Result[Field]>> }
        : never);

/** A shape whose result's type is no longer known. */
export type AnyShape = Entity<object> | readonly [AnyShape] | { readonly [field: string]: AnyShape };

/** Puts another record in the place of each that the shape names. What isn't touched stays the same object. */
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
