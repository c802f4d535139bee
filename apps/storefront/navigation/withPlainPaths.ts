const PATHS = ['path', 'initialPath', 'redirectPath'];

/**
 * The params of a route or link without secrets. Each path loses its query, which may hold the key of an
 * order or a payment, and anything that the shopper typed: it ends before the first character that no id
 * contains.
 */
export const withPlainPaths = (params: object) =>
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => [
      name,
      PATHS.includes(name) && typeof value === 'string' ? /^[\w./-]*/.exec(value)?.[0] : value,
    ]),
  );
