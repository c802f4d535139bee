import { type ChildProcess, spawn } from 'node:child_process';
import { runInThisContext } from 'node:vm';
import { network } from '@platform/network';
import { ProviderStatus } from './ChatProviderAdapter';
import { ChatSdk } from './ChatSdk';

// Tests the chat client, with the library for the realtime service, against the local services over real
// HTTP. The port is below those that the system assigns to connections.
const PORT = String(20_000 + (process.pid % 12_000));
const ORIGIN = `http://127.0.0.1:${PORT}`;
const WORLD = { 'x-preview-world': 'contract' };

let services: ChildProcess;
const clients: ChatSdk[] = [];

// The setup for tests of screens replaces these, so the real ones are restored.
const { fetch, Request, Response, Headers, AbortController, AbortSignal } = runInThisContext('globalThis');
Object.assign(globalThis, { fetch, Request, Response, Headers, AbortController, AbortSignal });

beforeAll(async () => {
  network.send = async ({ url, method, headers, body }) => {
    const response = await fetch(url, { method, headers: { ...headers, ...WORLD }, body });
    return { status: response.status, text: await response.text() };
  };
  services = spawn(process.execPath, ['--no-warnings', 'services/main.ts'], {
    env: { ...process.env, SERVICES_PORT: PORT },
  });
  await new Promise(resolve => services.stdout?.once('data', resolve));
});

afterAll(() => {
  for (const client of clients) client.stop();
  services.kill();
});

async function launch(token: string) {
  const client = new ChatSdk({
    serverUrl: `${ORIGIN}/chat`,
    userMode: 'customer',
    origin: `${ORIGIN}/realtime`,
    publishKey: 'local',
    subscribeKey: 'local',
  });
  clients.push(client);
  await client.initialize({ tid: token, token });
  return client;
}

const textOf = (text: string) => ({ type: 'text', payload: { text } });

/** Waits for the connection, as earlier messages don't reach the client. */
async function subscribe(client: ChatSdk, conversationId: string) {
  const connected = new Promise<void>(resolve => {
    client.addListener({ status: ({ status }) => status === ProviderStatus.ConnectedCategory && resolve() });
  });
  client.subscribe({ conversationIds: [conversationId] });
  await connected;
}

async function waitUntil(isSo: () => boolean) {
  for (const end = Date.now() + 15_000; !isSo(); ) {
    if (Date.now() > end) throw new Error('It never happened');
    await new Promise(resolve => setTimeout(resolve, 20));
  }
}

it('talks with a seller, and goes on when its token expires', async () => {
  const client = await launch('token-arjun');
  const { id: conversationId } = await client.createConversation({ uuid: '1001' });
  const heard: string[] = [];
  const receipts: string[] = [];
  client.addListener({
    message: ({ message, publisher, timetoken }) => {
      expect(timetoken).toMatch(/^\d{17}$/);
      heard.push(`${publisher === client.getUUID() ? 'own' : 'seller'}: ${message.payload.text}`);
    },
    messageAction: ({ action }) => receipts.push(action.type),
    signal: ({ message }) => receipts.push(message),
  });
  await subscribe(client, conversationId);

  client.sendMessage({ conversationId, message: client.prepareMessage(textOf('Hello')) });
  await waitUntil(() => heard.length === 2);
  expect(heard[0]).toBe('own: Hello');
  expect(receipts).toEqual(['ack', 'read', 'typing_on', 'typing_off']);

  await fetch(`${ORIGIN}/preview/expire-chat-tokens`, { method: 'POST', headers: WORLD });
  client.sendMessage({ conversationId, message: client.prepareMessage(textOf('Still there?')) });
  await waitUntil(() => heard.length === 3);
  expect(heard[2]).toBe('own: Still there?');

  const startTimetoken = `${Date.now() + 1000}0000`;
  const { conversations } = await client.fetchMessages({
    conversationIds: [conversationId],
    count: 15,
    startTimetoken,
  });
  const entries = conversations[conversationId] ?? [];
  expect(entries.map(({ message }) => message.payload.text)[0]).toBe('Hello');
  expect(Object.keys(entries[0]?.actions ?? {})).toEqual(['ack', 'read']);

  const { lastMessageTimestamp } = (await client.listConversations()).conversations[0] ?? {};
  expect(lastMessageTimestamp).toBe(entries.at(-1)?.message.timestamp);
  expect(await client.getOnlineUsers({ uuids: ['1002'] })).toEqual({
    1002: { online: true, time: expect.any(Number) },
  });
});

it('gets what was said while it was away', async () => {
  const client = await launch('token-arjun');
  const other = await launch('token-arjun');
  const { id: conversationId } = await client.createConversation({ uuid: '1002' });
  const heard: unknown[] = [];
  client.addListener({ message: ({ message }) => heard.push(message.payload.text) });
  await subscribe(client, conversationId);

  const away = client.getLastContact();
  client.disconnect();
  client.unsubscribeAll();
  other.sendMessage({ conversationId, message: other.prepareMessage(textOf('One')) });
  await new Promise(resolve => setTimeout(resolve, 500));
  expect(heard).toEqual([]);

  client.reconnect();
  client.subscribe({ conversationIds: [conversationId], timetoken: away });
  await waitUntil(() => heard.length > 0);
  expect(heard).toEqual(['One']);
});

it('no longer hears a conversation that it left, when it joins another', async () => {
  const client = await launch('token-arjun');
  const other = await launch('token-arjun');
  const { id: left } = await client.createConversation({ uuid: '1101' });
  const { id: joined } = await client.createConversation({ uuid: '1102' });
  const heard: unknown[] = [];
  client.addListener({ message: ({ message }) => heard.push(message.payload.text) });
  await subscribe(client, left);
  client.unsubscribeAll();
  await subscribe(client, joined);
  other.sendMessage({ conversationId: left, message: other.prepareMessage(textOf('One')) });
  other.sendMessage({ conversationId: joined, message: other.prepareMessage(textOf('Two')) });
  await waitUntil(() => heard.length > 0);
  expect(heard).toEqual(['Two']);
});

it('hears the others while one conversation is refused', async () => {
  const client = await launch('token-arjun');
  const other = await launch('token-arjun');
  const { id: refused } = await client.createConversation({ uuid: '1003' });
  const { id: conversationId } = await client.createConversation({ uuid: '1004' });
  const fault = { path: refused, kind: 'status', value: 403 };
  await fetch(`${ORIGIN}/preview/faults`, { method: 'POST', headers: WORLD, body: JSON.stringify(fault) });
  const heard: unknown[] = [];
  client.addListener({ message: ({ message }) => heard.push(message.payload.text) });
  client.subscribe({ conversationIds: [refused, conversationId], timetoken: `${Date.now()}0000` });
  other.sendMessage({ conversationId, message: other.prepareMessage(textOf('One')) });
  await waitUntil(() => heard.length > 0);
});
