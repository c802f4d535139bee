import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const ROOT = fileURLToPath(new URL('..', import.meta.url));

const PATH = [join(ROOT, 'node_modules', '.bin'), process.env.PATH].join(delimiter);
const running = new Set();

/** Starts a program in its own process group, which `stopAll` ends as a whole. */
export function start(command, args, { env, stdio = 'inherit' } = {}) {
  const child = spawn(command, args, {
    cwd: ROOT,
    env: { ...process.env, PATH, ...env },
    stdio,
    detached: process.platform !== 'win32',
    shell: process.platform === 'win32',
  });
  running.add(child);
  child.once('exit', () => running.delete(child));
  return child;
}

/** Runs a program, and returns its exit code. */
export function run(command, args, options) {
  return new Promise(resolve => {
    const child = start(command, args, options);
    child.once('error', error => {
      console.error(`${command}: ${error.message}`);
      resolve(1);
    });
    child.once('exit', code => resolve(code ?? 1));
  });
}

export function stopAll() {
  for (const child of running) {
    try {
      process.kill(process.platform === 'win32' ? child.pid : -child.pid, 'SIGTERM');
    } catch {
      // The process has already ended.
    }
  }
}

process.on('exit', stopAll);
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(130));

function isTaken(port) {
  return new Promise(resolve => {
    const socket = connect({ port, host: 'localhost' });
    socket.once('connect', () => resolve(true)).once('error', () => resolve(false));
    socket.once('connect', () => socket.destroy());
  });
}

/** `ports`: name of the setting → port. */
export async function assertFree(ports) {
  for (const [setting, port] of Object.entries(ports)) {
    if (await isTaken(port)) {
      console.error(`Port ${port} is taken. End the program that uses it, or choose another: ${setting}=…`);
      process.exit(1);
    }
  }
}

export async function untilAnswers(url, seconds = 60) {
  for (let tries = 0; tries < seconds * 4; tries++) {
    try {
      const answer = await fetch(url);
      await answer.arrayBuffer();
      if (answer.ok) return;
    } catch {
      // The server hasn't started yet.
    }
    await new Promise(resolve => setTimeout(resolve, 250));
  }
  throw new Error(`${url} did not answer within ${seconds} seconds`);
}
