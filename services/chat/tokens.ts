import type { World } from '../worlds.ts';
import { chatsOf } from './chats.ts';

export const TOKEN_MINUTES = 60;

type Token = { world: string; uuid: string; at: number };

/** The token contains the world, as nothing else in the requests of the realtime service could. */
export const tokenFor = (world: World, uuid: string) =>
  Buffer.from(JSON.stringify({ world: world.name, uuid, at: Date.now() })).toString('base64url');

export function readToken(text: string | undefined): Token | undefined {
  try {
    return JSON.parse(Buffer.from(text ?? '', 'base64url').toString());
  } catch {
    return undefined;
  }
}

export const isValid = (world: World, token: Token | undefined): token is Token =>
  token !== undefined &&
  token.at >= chatsOf(world).tokensValidFrom &&
  token.at > Date.now() - TOKEN_MINUTES * 60_000;
