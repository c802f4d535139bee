/** An answer of `network.send` for tests, with the body as the service would send it. */
export const answer = (body: unknown, status = 200) => ({
  status,
  text: typeof body === 'string' ? body : (JSON.stringify(body) ?? ''),
});
