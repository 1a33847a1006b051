import { fightPower } from '#src/Bus/Common/growth/fightPower';
import { gear, points, ways } from '../../content/tables/kit/growth';
import { type Advice, stronger } from '../../content/tables/kit/stronger';
import { isSpare } from '../common/melting';
import { isOpen } from '../common/opening';
import type { Client } from '../game/Client';
import type { Feature } from '../game/Feature';
import type { HeroRecord } from '../game/PlayerRecord';
import { canLearn } from './talents';

/** Whoever has this part of what his level can have lacks nothing. */
const enough = 0.9;

/** Advice after a defeat: the ways to grow in which the squad is behind its levels. */
export default {
  handlers: {
    10430002: (_, client) => ({
      guide_info: stronger.flatMap((advice, place) =>
        helps(client, advice) ? [{ function_id: place + 1 }] : [],
      ),
    }),
  },
} satisfies Feature;

function helps(client: Client, { about, view }: Advice): boolean {
  const { game, player } = client;
  const func = game.st.getUIViewItem(view)?.func_id;
  if (func && !isOpen(client, func)) return false;
  if (about === 'level') return true;
  // its page has no dot that could tell
  if (about === 'melting' && !player.bag.some((piece) => isSpare(client, piece))) return false;
  if (about === 'talents' && !player.heroes.some((hero) => canLearn(client, hero))) return false;
  const sum = (of: (hero: HeroRecord) => number) =>
    player.heroes.reduce((total, hero) => total + of(hero), 0);
  return sum((hero) => has(client, about, hero)) < enough * sum(({ grade }) => canHave(about, grade));
}

/** Points that a way gives to a hero of the level who has gone it as far as he can. */
function canHave(about: Exclude<Advice['about'], 'level'>, level: number): number {
  if (about === 'gear') return gear(level);
  return about in ways ? points(about, level) : 0;
}

function has({ game, player }: Client, about: Advice['about'], hero: HeroRecord): number {
  const shares = game.features.flatMap(({ strength }) => strength ?? []);
  return shares
    .filter((share) => share.about === about)
    .reduce((total, share) => total + fightPower(share.attributes(player, hero, game.st)), 0);
}
