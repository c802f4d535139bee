import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { start } from '../processes.mjs';

const [width, height] = [390, 844];
const PHONE = {
  width,
  height,
  screenWidth: width,
  screenHeight: height,
  deviceScaleFactor: 1,
  mobile: false,
};
const FLAGS = [
  '--headless=new',
  '--no-sandbox',
  '--no-first-run',
  '--hide-scrollbars',
  '--disable-extensions',
  '--disable-sync',
  '--disable-component-update',
  '--disable-background-networking',
  '--disable-renderer-backgrounding',
  '--disable-backgrounding-occluded-windows',
  '--remote-debugging-port=0',
];

/**
 * A browser for measurements. Playwright listens to every request, message and frame of its pages, which
 * slows them, on a throttled processor by four times as much. This one only gets an address, and is asked
 * once.
 */
export async function openQuietBrowser({ executablePath, args }) {
  const profile = mkdtempSync(join(tmpdir(), 'bench-'));
  process.once('exit', () => rmSync(profile, { recursive: true, force: true, maxRetries: 3 }));
  const browser = start(executablePath, [...FLAGS, ...args, `--user-data-dir=${profile}`, 'about:blank'], {
    stdio: ['ignore', 'ignore', 'pipe'],
  });
  const address = await new Promise((resolve, reject) => {
    browser.once('exit', () => reject(new Error('The browser ended at once')));
    let said = '';
    browser.stderr.on('data', text => {
      said += text;
      const found = /ws:\/\/\S+/.exec(said);
      if (found) resolve(found[0]);
    });
  });

  const socket = new WebSocket(address);
  await new Promise(resolve => socket.addEventListener('open', resolve, { once: true }));
  const waiting = new Map();
  socket.addEventListener('message', ({ data }) => {
    const { id, result, error } = JSON.parse(data);
    waiting.get(id)?.(error ? Promise.reject(new Error(error.message)) : result);
    waiting.delete(id);
  });
  let last = 0;
  const send = (method, params, sessionId) =>
    new Promise(resolve => {
      waiting.set(++last, resolve);
      socket.send(JSON.stringify({ id: last, method, params, sessionId }));
    });

  /** Opens a page like a phone's, with empty storage, and returns the value of `expression` in it. */
  return async function visit(url, { before, expression, slowdown }) {
    const { browserContextId } = await send('Target.createBrowserContext');
    const { targetId } = await send('Target.createTarget', {
      ...{ url: 'about:blank', width, height, browserContextId },
    });
    const { sessionId } = await send('Target.attachToTarget', { targetId, flatten: true });
    await send('Page.enable', {}, sessionId);
    await send('Page.addScriptToEvaluateOnNewDocument', { source: before }, sessionId);
    await send('Emulation.setCPUThrottlingRate', { rate: slowdown }, sessionId);
    await send('Emulation.setDeviceMetricsOverride', PHONE, sessionId);
    await send('Page.navigate', { url }, sessionId);
    const asked = { expression, awaitPromise: true, returnByValue: true };
    const { result } = await send('Runtime.evaluate', asked, sessionId);
    await send('Target.disposeBrowserContext', { browserContextId });
    return result.value;
  };
}
