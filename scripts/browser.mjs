import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './processes.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function onPath() {
  return (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap(folder => NAMES.map(name => join(folder, name)))
    .find(existsSync);
}

/**
 * The browser for the journeys: that of CHROMIUM, otherwise one in the path, otherwise Debian's. Returns
 * undefined for Playwright's own.
 */
export async function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  if (onPath()) return onPath();

  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    await run('apt-get', ['update', '-qq']);
    await run('apt-get', ['install', '-y', '-qq', 'chromium'], { stdio: ['ignore', 'ignore', 'inherit'] });
    if (onPath()) return onPath();
  }

  if ((await run('playwright', ['install', 'chromium'])) !== 0) {
    throw new Error('No browser found. Install Chromium, or name one: CHROMIUM=/path/to/chromium');
  }
}
