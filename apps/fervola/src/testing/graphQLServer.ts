type Request = { operationName: string; variables: Record<string, unknown>; headers: Record<string, string> };
type Answer = { status?: number; data?: unknown; errors?: unknown };

/** Answers GraphQL operations by name; returns the list of requests. */
export function serveGraphQL(answers: Record<string, (request: Request) => Answer | Promise<Answer>>) {
  const requests: Request[] = [];
  globalThis.fetch = async (_url, init) => {
    const request = { ...JSON.parse(String(init?.body)), headers: init?.headers } as Request;
    requests.push(request);
    const aborted = new Promise<never>((_, reject) => {
      const abort = () => reject(Object.assign(new Error('Aborted'), { name: 'AbortError' }));
      init?.signal?.addEventListener('abort', abort);
    });
    const answer = await Promise.race([answers[request.operationName]?.(request), aborted]);
    const { status = 200, ...body } = answer ?? { status: 404 };
    return new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });
  };
  return requests;
}
