import type { IncomingMessage } from 'node:http';

/** Other websites must not reach the game through the player's browser: its pages come from the host that is asked. */
export function isOwnPage({ headers: { origin, host } }: IncomingMessage): boolean {
  return !origin || (URL.canParse(origin) && new URL(origin).hostname === hostName(host));
}

/** Without the port. */
export const hostName = (host = ''): string => host.replace(/:\d+$/, '');
