/** What `network.send` brings, for a test's stand-in: the body as the service would send it. */
export const answer = (body: unknown, status = 200) => ({
  status,
  text: typeof body === 'string' ? body : (JSON.stringify(body) ?? ''),
});
