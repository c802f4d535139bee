import { playableLottie } from './playableLottie';

const ANIMATION = { v: '5', layers: [{ ks: { p: { k: [0, 1] } } }] };
const GAPPED = { v: '5', layers: [{ ks: { p: { k: [null, 1] } } }] };

const answer = (body: unknown, ok = true) =>
  ({ ok, status: ok ? 200 : 500, json: async () => body }) as Response;

it.each([
  { name: 'an animation', document: ANIMATION, isPlayed: true },
  { name: 'one whose lists have gaps', document: GAPPED, isPlayed: false },
  { name: 'another document', document: { statusCode: 404 }, isPlayed: false },
])('looks into $name, given or fetched', async ({ document, isPlayed }) => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(answer(document));
  for (const source of [document as never, { uri: 'https://a.example/x.json' }]) {
    const played = playableLottie(source);
    await (isPlayed ? expect(played).resolves.toEqual(document) : expect(played).rejects.toThrow());
  }
});

it('plays nothing that comes with a refusal', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(answer(ANIMATION, false));
  await expect(playableLottie({ uri: 'https://a.example/x.json' })).rejects.toThrow();
});
