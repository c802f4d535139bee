import { network } from './network';

class Request {
  static last: Request;
  status = 0;
  responseText = '';
  sent = jest.fn();
  onload = () => {};
  onerror = () => {};
  ontimeout = () => {};
  onabort = () => {};
  onloadend = () => {};
  constructor() {
    Request.last = this;
  }
  open() {}
  setRequestHeader() {}
  send(body: unknown) {
    this.sent(body);
  }
  abort() {
    this.onabort();
    this.onloadend();
  }
}
globalThis.XMLHttpRequest = Request as never;

const send = (signal?: AbortSignal) =>
  network.send({ method: 'GET', url: 'https://a.example', headers: {}, timeout: 1, signal });

it('resolves with any answer, and fails when none comes', async () => {
  const refused = send();
  Object.assign(Request.last, { status: 503, responseText: 'later' }).onload();
  await expect(refused).resolves.toEqual({ status: 503, text: 'later' });

  const offline = send();
  Request.last.onerror();
  await expect(offline).rejects.toThrow('Network Error');
  const slow = send();
  Request.last.ontimeout();
  await expect(slow).rejects.toThrow('Timed out');
});

it('can be called off, also before it is sent', async () => {
  const caller = new AbortController();
  const running = send(caller.signal);
  const request = Request.last;
  caller.abort();
  await expect(running).rejects.toThrow('Aborted');
  await expect(send(caller.signal)).rejects.toThrow('Aborted');
  expect(Request.last === request || !Request.last.sent.mock.calls.length).toBe(true);
});
