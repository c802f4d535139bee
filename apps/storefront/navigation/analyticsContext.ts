const PRIVATE = ['phoneNumber', 'address', 'formData', 'order', 'orderKey'];
const PRIVATE_QUERY = new RegExp(`([?&])(?:${PRIVATE.join('|')})=[^&#]*`, 'g');

/** A route's or a link's params as analytics may hold them: without what belongs to the shopper alone. */
export function analyticsContext(params: object | undefined): string {
  return JSON.stringify(params ?? '', (name, value) => {
    if (PRIVATE.includes(name)) return undefined;
    // A text may be a path with a query of its own.
    return typeof value === 'string' ? value.replace(PRIVATE_QUERY, '$1') : value;
  });
}
