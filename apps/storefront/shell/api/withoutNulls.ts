/**
 * The services write null for what they don't know, also inside lists. Everybody behind this line meets only fields
 * that are there or missing, and lists without gaps. Alters the body, which must be the caller's own.
 */
export function withoutNulls<Body>(body: Body): Body {
  if (Array.isArray(body)) return body.filter(entry => entry !== null).map(withoutNulls) as Body;
  if (typeof body !== 'object' || body === null) return body;
  for (const name in body) {
    if (body[name] === null) delete body[name];
    else body[name] = withoutNulls(body[name]);
  }
  return body;
}
