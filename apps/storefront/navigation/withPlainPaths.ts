const PATHS = ['path', 'initialPath', 'redirectPath'];

/**
 * A route's or a link's params, each path without its query, which may hold the key of an order or a payment, and
 * without what a shopper typed: it ends before the first letter that no id has.
 */
export const withPlainPaths = (params: object) =>
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => [
      name,
      PATHS.includes(name) && typeof value === 'string' ? /^[\w./-]*/.exec(value)?.[0] : value,
    ]),
  );
