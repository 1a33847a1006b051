/*
 * Connects the shared boss ground with the messages of the world bosses. The rule says who may own
 * a boss, what it leaves behind and which message carries which news, while BossGround does the
 * fighting. Requests find the ground through the player's game, and everySecond drives it on and
 * then lets rivals take part. Owned bosses are counted by day, and that count in turn decides
 * whether somebody may own another.
 */
import { worldBossReturns } from '#src/Const/bossReturns';
import { ECopy } from '#src/Const/ECopy';
import { crews, victoryMaterials, victoryShare } from '../../content/tables/kit/crews';
import { BossGround, type GroundRule } from '../common/bosses/BossGround';
import { Followed } from '../common/bosses/Followed';
import { count, times } from '../common/counts';
import { entered } from '../common/deeds';
import { boss, drops } from '../common/drops';
import type { Client } from '../game/Client';
import type { Feature } from '../game/Feature';
import type { Game } from '../game/Game';
import { once } from '../game/once';
import { part } from '../game/part';
import { compete } from '../people/rivals';

/**
 * Adds the list of followed bosses to the type of the player's parts, which part() below relies
 * on.
 */
declare module '../game/part' {
  interface PlayerParts {
    /** World bosses of whose return the player wants to hear. */
    followedBosses: number[];
  }
}

const instance = ECopy.WorldBoss;

const followedBy = part('followedBosses', []);
/**
 * Called for each follower when a boss is back; the message names the boss and the kind of
 * instance.
 */
const followed = new Followed(followedBy, (client, fuben_id) =>
  client.push(10120013, { fuben_id, fuben_type: instance }),
);

const rivals = crews.world.seats - 1;

/** Bosses that somebody has owned today tire him. */
const tiredness = (client: Client): number => times(client, 'world bosses owned', 'day');

/** World bosses that somebody can still own today. */
export const bossesLeft = (client: Client): number =>
  Math.max(0, (client.game.st.getCopyTiredLimit(instance) ?? 0) - tiredness(client));

const rule: GroundRule = {
  instance,
  inspire: 3,
  table: 'cfg_instanceBossWorld',
  ...crews.world,
  returns: worldBossReturns,
  // Reads the same daily count that owned raises: with a limit of 2 and one boss owned, one is
  // left. Without a limit in the table nobody may own any.
  mayOwn: (client) => bossesLeft(client) > 0,
  owned: (client) => void count(client, 'world bosses owned', 'day'),
  spoils: (game, level) =>
    drops(
      game,
      level,
      boss({ gear: 2, genes: 0.5, materials: victoryMaterials.world, days: () => victoryShare.shared }),
    ),
  // The ground reports a boss that has returned, and its followers on that server are told.
  back: (game, { row, server_id }) => followed.tell(game, server_id, row.id),
  tell: {
    fight: (client, news) => client.push(10120008, news),
    duel: (client, news) => client.push(10120007, news),
    down: (client, news) => client.push(10120010, news),
    out: (client) => client.push(10120011, {}),
    spoils: (client, goods) => client.push(10120014, goods),
  },
};

/**
 * Requests, arrivals and the clock all get their ground from here by the game; a ground built
 * elsewhere would know nothing of their fighters.
 */
const grounds = once((game: Game) => new BossGround(game, rule));
const groundOf = ({ game }: Client): BossGround => grounds(game);

/**
 * Serves two messages that need nothing from the request, and is harmless to anybody's daily
 * count.
 */
function leave(_: object, client: Client) {
  groundOf(client).leave(client);
  return {};
}

/** Bosses that all players of a server fight, and fight each other for. */
export default {
  opens: { 391101: [10120004, 10120005, 10120006, 10120015] },
  handlers: {
    10120001: ({ ser_num }, client) => ({
      fatigue_value: tiredness(client),
      boss_msg_list: groundOf(client)
        .list(client, ({ sort }) => sort === ser_num)
        .map((entry) => ({ ...entry, focus_falg: Number(followed.has(client.player, entry.id)) })),
    }),
    10120002: ({ id }, client) => {
      // Looks the boss up first and toggles by the id of its row. Asking again undoes the
      // following.
      const { row } = groundOf(client).standOf(client, id);
      return { focus_falg: Number(followed.toggle(client.player, row.id)) };
    },
    10120003: ({ id }, client) => ({ inspire: groundOf(client).inspires(client, id) }),
    10120004: ({ id }, client) => ({ inspire: groundOf(client).inspire(client, id) }),
    10120005: ({ id }, client) => {
      // Entering comes before the deed is noted, so that a refused entry, as with a dead boss,
      // doesn't count.
      groundOf(client).enter(client, id);
      entered(client, instance);
      return {};
    },
    10120006: ({ id, pk_play_id }, client) => {
      groundOf(client).attack(client, id, pk_play_id);
      return {};
    },
    10120009: leave,
    10120012: leave,
    10120015: ({ fuben_id, relife_type }, client) => {
      // Type 2 is getting up at once for a price; any other type asks to get up without paying.
      groundOf(client).relive(client, fuben_id, relife_type === 2);
      return {};
    },
  },

  // Going to another map ends the stay at the boss.
  entersMap: (client) => groundOf(client).leave(client),
  // whoever comes anew stands in the field
  welcome: (client) => groundOf(client).leave(client),

  /** Bosses live from when somebody first asks for them; whoever follows some shouldn't have to. */
  arrived(client) {
    // The list is asked for its effect, and the result is dropped: it brings the bosses to life,
    // so that their return can be told.
    if (followedBy(client.player).length > 0) groundOf(client).list(client);
  },

  everySecond(game) {
    const ground = grounds(game);
    // The ground moves on first, so rivals choose by the state of this second.
    ground.everySecond();
    compete(game, ground, rivals, {
      // Rivals send the same requests as players do and so pass through the same checks and
      // counts.
      enter: (self, { row }) => void self.ask(10120005, { ser_num: row.sort, id: row.id }),
      attack: (self, { row }, pk_play_id) =>
        void self.ask(10120006, { ser_num: row.sort, id: row.id, pk_play_id }),
    });
  },
} satisfies Feature;
