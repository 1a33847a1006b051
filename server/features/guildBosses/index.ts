import { ownGuild } from '../../common/guilds';
import { inspireAt } from '../../common/inspires';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Feature } from '../../game/Feature';
import type { Game } from '../../game/Game';
import { once } from '../../game/once';
import { gatherRacers } from '../../people/racers';
import { earn } from '../guild/earn';
import { Hunts, inspireRow } from './Hunts';

/** What somebody wants who asks for the cheers: to see them, or to give one. */
const cheer = 2;
/** People come from so many levels below the boss on. */
const below = 15;

const all = once((game: Game) => new Hunts(game));
const huntsOf = ({ game }: Client): Hunts => all(game);

/** Bosses that all guilds of a server hunt at once. */
export default {
  opens: { 391901: [10300003, 10300005] },
  handlers: {
    10300001: ({ boss_id }, client) => {
      ownGuild(client);
      const hunts = huntsOf(client);
      const list = boss_id ? [hunts.raceOf(client, boss_id)] : [...hunts.of(client).values()];
      return { list: list.map((hunt) => hunts.entryOf(hunt)) };
    },

    10300003: ({ id, boss_id }, client) => {
      const guild = ownGuild(client);
      const hunts = huntsOf(client);
      const { boss } = hunts.raceOf(client, boss_id);
      if (id === cheer) {
        const { limit = 0, award = [] } = client.game.st.getInspireData(inspireRow) ?? {};
        if (hunts.cheersOf(boss, guild) >= limit) throw new Refusal(ErrorCode.HIGHEST);
        inspireAt(client, boss, inspireRow);
        earn(client, guild, award);
      }
      const times = boss.inspires(client.player.role_id);
      return { boss_id, times, all_times: hunts.cheersOf(boss, guild) };
    },

    10300005: ({ id }, client) => huntsOf(client).enter(client, id),

    10300006: (_, client) => {
      huntsOf(client).leaveForGood(client);
      return {};
    },
  },

  entersMap: (client) => huntsOf(client).leaveForGood(client),
  welcome: (client) => huntsOf(client).leave(client),

  arrived(client) {
    const hunts = huntsOf(client);
    const hunt = hunts.brokenOff(client);
    if (hunt) client.push(10300007, { boss: hunts.entryOf(hunt), faction_name: ownGuild(client).name });
  },

  everySecond(game) {
    const hunts = all(game);
    hunts.everySecond();
    const races = [...hunts].map(({ row: { id }, server_id, boss }) => {
      const { lv = 1 } = game.st.getMoster(boss.monster) ?? {};
      return { row: { id, lvl_limit: [1, lv - below] }, server_id, boss };
    });
    gatherRacers(
      game,
      races,
      (self, id) => void self.ask(10300005, { id }),
      () => false,
    );
  },
} satisfies Feature;
