import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  type ChatListener,
  type HistoryRequest,
  ProviderError,
  ProviderStatus,
  type QueuedMessage,
} from './ChatProviderAdapter';
import { ChatSdk } from './ChatSdk';
import { LocalChatService } from './LocalChatService';
import { forgetUsers } from './userRecord';

type Outcome = ProviderStatus | 'other' | 'lost' | 'never' | 'sent';

/**
 * A stand-in for the realtime service: its results for the next messages, of which the last one repeats, and
 * the messages that it got.
 */
const mockRealtime = {
  outcomes: [] as Outcome[],
  published: [] as string[],
  publishers: [] as (string | undefined)[],
  tokens: [] as string[],
  /** The tokens that it refuses. */
  expired: new Set<string | undefined>(),
  listeners: [] as ChatListener[],
  online: [] as boolean[],
  history: [] as { timetoken: string; message: object }[],
};

function mockProvider() {
  let uuid: string | undefined;
  return {
    addListener: (listener: ChatListener) => mockRealtime.listeners.push(listener),
    setAuthToken: (token: string) => mockRealtime.tokens.push(token),
    setUUID: (id: string) => {
      uuid = id;
    },
    getUUID: () => uuid,
    sendUserOnlineStatus: async ({ online: isOnline }: { online: boolean }) =>
      void mockRealtime.online.push(isOnline),
    async sendMessage({ message }: QueuedMessage) {
      const { outcomes } = mockRealtime;
      const outcome = outcomes.length > 1 ? outcomes.shift() : outcomes[0];
      if (mockRealtime.expired.has(mockRealtime.tokens.at(-1)))
        throw new ProviderError('Expired', ProviderStatus.AccessDeniedCategory);
      if (outcome === 'never') return new Promise(() => {});
      if (outcome === 'sent' || outcome === 'lost') {
        mockRealtime.published.push(message.id);
        mockRealtime.publishers.push(uuid);
      }
      if (outcome === 'lost') throw new ProviderError('No answer', ProviderStatus.NetworkIssuesCategory);
      if (outcome === 'other') throw new Error('Whatever');
      if (outcome !== 'sent') throw new ProviderError('No', outcome);
    },
    async fetchMessages({ count, startTimetoken = '' }: HistoryRequest) {
      const entries = mockRealtime.history.filter(({ timetoken }) => timetoken < startTimetoken);
      return { conversations: { a: entries.slice(-count) } };
    },
    reconnect() {},
    disconnect() {},
    stop() {},
  };
}

jest.mock('./getProvider', () => ({ getProvider: () => mockProvider() }));

let hasNetwork = true;

beforeEach(() => {
  AsyncStorage.clear();
  jest.useFakeTimers();
  mockRealtime.outcomes = ['sent'];
  mockRealtime.published = [];
  mockRealtime.publishers = [];
  mockRealtime.tokens = [];
  mockRealtime.expired.clear();
  mockRealtime.listeners = [];
  mockRealtime.online = [];
  hasNetwork = true;
  let count = 0;
  network.send = async ({ headers }) => {
    if (!hasNetwork) throw new Error('Network Error');
    count += 1;
    return answer({
      statusCode: 0,
      data: { token: `token ${count}`, ttl: 60, user: { id: headers.token ?? 'guest' } },
    });
  };
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

async function launched(user = 'meera') {
  const sdk = new ChatSdk({ serverUrl: '', userMode: 'customer', publishKey: '', subscribeKey: '' });
  await sdk.initialize({ token: user });
  const failed: string[] = [];
  sdk.onMessageFailed(({ message }) => failed.push(message.id));
  const send = (id: string, conversationId = 'a') =>
    sdk.sendMessage({ conversationId, message: { id, type: 'text', payload: {}, timestamp: Date.now() } });
  return { sdk, failed, send };
}

it.each([
  { name: 'a lost connection', outcomes: [ProviderStatus.NetworkIssuesCategory, 'sent'], after: 1000 },
  {
    name: 'a refusal that a new token mends',
    outcomes: [ProviderStatus.AccessDeniedCategory, 'sent'],
    after: 3000,
  },
  {
    name: 'a long time without a network, and a failure of no known kind',
    outcomes: [...Array(5).fill(ProviderStatus.NetworkIssuesCategory), 'other', 'sent'],
    after: 5000,
  },
  { name: 'three failures of no known kind', outcomes: ['other', 'other', 'other', 'sent'], after: 300 },
])('sends in the order of writing after $name', async ({ outcomes: given, after }) => {
  const { send, failed } = await launched();
  mockRealtime.outcomes = [...given];
  for (const id of ['1', '2', '3']) send(id);
  await pass(after - 1);
  expect(mockRealtime.published).toEqual([]);
  await pass(20);
  expect(mockRealtime.published).toEqual(['1', '2', '3']);
  expect(failed).toEqual([]);
});

it.each([
  { name: 'is no message', outcomes: [ProviderStatus.BadRequestCategory, 'sent'] },
  { name: 'fails four times', outcomes: ['other', 'other', 'other', 'other', 'sent'] },
  {
    name: 'three tokens are refused for',
    outcomes: [...Array(3).fill(ProviderStatus.AccessDeniedCategory), 'sent'],
  },
])('gives up what $name, says so, and goes on', async ({ outcomes: given }) => {
  const { send, failed } = await launched();
  mockRealtime.outcomes = [...given];
  send('1');
  send('2');
  await pass(20_000);
  expect(failed).toEqual(['1']);
  expect(mockRealtime.published).toEqual(['2']);
});

it('lets others pass while one conversation is refused', async () => {
  const { send } = await launched();
  mockRealtime.outcomes = [ProviderStatus.AccessDeniedCategory, 'sent'];
  send('refused', 'a');
  send('next', 'a');
  send('other', 'b');
  await pass(100);
  expect(mockRealtime.published).toEqual(['other']);
  await pass(3000);
  expect(mockRealtime.published).toEqual(['other', 'refused', 'next']);
});

it('sends again what was under way when the connection went, and heeds no late answer', async () => {
  const { sdk, send } = await launched();
  mockRealtime.outcomes = ['never', 'sent'];
  send('1');
  await pass(10);
  sdk.disconnect();
  send('2');
  await pass(60_000);
  expect(mockRealtime.published).toEqual([]);
  // There is no network yet, and everything after the first token waits for it.
  hasNetwork = false;
  sdk.reconnect();
  await pass(5000);
  hasNetwork = true;
  await pass(5000);
  expect(mockRealtime.published).toEqual(['1', '2']);
  expect(mockRealtime.online.at(-1)).toBe(true);
});

it('sends after a restart what the phone ended the app with', async () => {
  const first = await launched();
  mockRealtime.outcomes = ['never'];
  first.send('1');
  first.send('2');
  await pass(10);

  mockRealtime.outcomes = ['sent'];
  const second = await launched();
  expect(second.sdk.getUnsentMessages().map(({ message }) => message.id)).toEqual(['1', '2']);
  await pass(10);
  expect(mockRealtime.published).toEqual(['1', '2']);
  expect((await launched()).sdk.getUnsentMessages()).toEqual([]);
});

it('tries again after a restart what it gave up', async () => {
  const { send, failed } = await launched();
  mockRealtime.outcomes = [ProviderStatus.BadRequestCategory];
  send('1');
  await pass(1000);
  expect(failed).toEqual(['1']);
  expect((await launched()).sdk.getUnsentMessages()).toHaveLength(1);
  mockRealtime.outcomes = ['sent'];
  await pass(1000);
  expect(mockRealtime.published).toEqual(['1']);
  expect((await launched()).sdk.getUnsentMessages()).toEqual([]);
});

it('leaves nothing of a user who has gone, whatever is still under way', async () => {
  const { sdk, send } = await launched();
  const service = new LocalChatService('meera');
  await service.putConversation({ id: 'a', participants: [] });
  await service.saveConversationLastReadTime('a');
  mockRealtime.outcomes = [ProviderStatus.NetworkIssuesCategory];
  send('1');
  await forgetUsers();
  sdk.stop();
  await pass(10);
  await service.putConversation({ id: 'b', participants: [] });
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

it('knows of a block that an answer asked for before it doesn’t', async () => {
  const { sdk } = await launched();
  const blockedInfo = { blockedBy: ['CUSTOMER'] };
  network.send = async ({ method }) => {
    if (method === 'PATCH') return answer({ statusCode: 0, data: { vendorChannelId: 'a', blockedInfo } });
    await new Promise(resolve => setTimeout(resolve, 1000));
    return answer({ statusCode: 0, data: { id: 'a', participants: [], blockedInfo: { blockedBy: [] } } });
  };
  const late = sdk.getConversation('a');
  await sdk.blockConversation({ id: 'a', blocked: true });
  await pass(1000);
  expect((await late).blockedInfo).toEqual(blockedInfo);
  const next = sdk.getConversation('a');
  await pass(1000);
  expect((await next).blockedInfo).toEqual({ blockedBy: [] });
});

it('reads on past a page that nobody can read', async () => {
  const { sdk } = await launched();
  const first = { id: '1', type: 'text', payload: {}, timestamp: 1 };
  mockRealtime.history = [first, {}, {}, {}].map((message, at) => ({ message, timetoken: `${at}` }));
  const history = await sdk.fetchMessages({ conversationIds: ['a'], count: 2, startTimetoken: '9' });
  expect(history.conversations.a).toEqual([{ message: first, timetoken: '0' }]);
});

it('is offline from the moment it is taken down', async () => {
  const { sdk } = await launched();
  await pass(60_000);
  sdk.disconnect();
  const told = mockRealtime.online.length;
  const granted = mockRealtime.tokens.length;
  await pass(3_600_000);
  expect([mockRealtime.online.length, mockRealtime.online.at(-1), mockRealtime.tokens.length]).toEqual([
    told,
    false,
    granted,
  ]);
});

it('belongs to whom it was launched for last, whichever answer comes first', async () => {
  const { sdk } = await launched();
  const { send } = network;
  network.send = async request => {
    await new Promise(resolve => setTimeout(resolve, request.headers.token === 'slow' ? 1000 : 10));
    return send(request);
  };
  const slow = sdk.initialize({ token: 'slow' }).catch(() => 'superseded');
  const quick = sdk.initialize({ token: 'arjun' });
  await pass(2000);
  await quick;
  expect(await slow).toBe('superseded');
  expect(sdk.getUUID()).toBe('arjun');
});

it('renews its token at half its lifetime, and at once when the service refuses it', async () => {
  await launched();
  await pass(30 * 60_000 - 1);
  expect(mockRealtime.tokens).toHaveLength(1);
  await pass(1);
  expect(mockRealtime.tokens).toHaveLength(2);
  await pass(5000);
  mockRealtime.listeners[0]?.status?.({ status: ProviderStatus.AccessDeniedCategory });
  await pass(0);
  expect(mockRealtime.tokens).toHaveLength(3);
});

/** Returns the same numbers for the same seed. */
function randomFrom(seed: number) {
  let state = seed;
  return (below: number) => {
    state = (Math.imul(state, 1_103_515_245) + 12_345) & 0x7f_ff_ff_ff;
    return (state >> 8) % below;
  };
}

it('loses no message, keeps their order and sends them in their writer’s name, whatever happens', async () => {
  const fates = ['sent', 'sent', 'lost', 'never', ProviderStatus.NetworkIssuesCategory] as const;
  for (let seed = 1; seed <= 1000; seed += 1) {
    const random = randomFrom(seed);
    mockRealtime.published = [];
    mockRealtime.publishers = [];
    mockRealtime.expired.clear();
    /** The written messages by shopper and conversation. */
    const written: Record<string, string[]> = {};
    let user = 'meera';
    let client = await launched(user);
    let isHere = true;
    /** Ends the app and starts it again, perhaps for another shopper. */
    const startAnew = async () => {
      expect([seed, client.failed]).toEqual([seed, []]);
      client.sdk.stop();
      hasNetwork = true;
      client = await launched(user);
      isHere = true;
    };

    for (let step = 0; step < 25; step += 1) {
      mockRealtime.outcomes = [fates[random(fates.length)] ?? 'sent'];
      hasNetwork = random(4) > 0;
      if (random(2)) {
        const conversation = 'ab'.charAt(random(2));
        const talk = `${user} ${conversation}`;
        written[talk] ??= [];
        written[talk].push(`${talk}${written[talk].length}`);
        client.send(written[talk].at(-1) ?? '', conversation);
      }
      // At most two tokens are refused, as a third refusal would end a message.
      if (random(8) === 0 && mockRealtime.expired.size < 2)
        mockRealtime.expired.add(mockRealtime.tokens.at(-1));
      if (random(5) === 0) {
        if (isHere) client.sdk.disconnect();
        else client.sdk.reconnect();
        isHere = !isHere;
      }
      if (random(10) === 0) {
        if (random(2)) user = user === 'meera' ? 'arjun' : 'meera';
        await startAnew();
      }
      await pass(random(3000));
    }
    mockRealtime.outcomes = ['sent'];
    for (user of ['meera', 'arjun']) {
      await startAnew();
      await pass(60_000);
    }
    client.sdk.stop();

    const { published, publishers } = mockRealtime;
    expect([seed, published.filter((id, at) => id.split(' ')[0] !== publishers[at])]).toEqual([seed, []]);
    for (const talk in written) {
      // Receivers identify a message by its id, so only its first arrival counts.
      const arrived = [...new Set(published)].filter(id => id.startsWith(talk));
      expect([seed, arrived]).toEqual([seed, written[talk]]);
    }
  }
});
