/**
 * Removes the nulls that services send for unknown values, also from lists: from here on a field is there or
 * missing. Changes the body in place, so it must be the caller's own.
 */
export function withoutNulls<Body>(body: Body): Body {
  if (Array.isArray(body)) return body.filter(entry => entry !== null).map(withoutNulls) as Body;
  if (typeof body !== 'object' || body === null) return body;
  for (const name in body) {
    const value = body[name];
    if (value === null) delete body[name];
    else if (typeof value === 'object') body[name] = withoutNulls(value);
  }
  return body;
}
