import { type Buff, buffsOf, worldLevelOf } from '../common/bonuses';
import { changeIncome } from '../common/idleBox';
import { takeStack } from '../common/stacks';
import { now, secondsADay } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import type { PlayerRecord } from '../game/PlayerRecord';

/** Every item lasts for a day; another one adds a day. */
const duration = secondsADay;

const running = (player: PlayerRecord): Buff[] => buffsOf(player).filter(({ ends }) => ends > now());

/** What heroes have outside fights for a time, and what helps those who have fallen behind. */
export default {
  handlers: {
    10030010: ({ id, hero_id }, client) => {
      const { player, game } = client;
      const { base_id } = takeStack(client, id, 1);
      const [scope, state] = game.st.GetItemData(base_id)?.state_id ?? [];
      if (!state) throw new Refusal(ErrorCode.NOT_TO_USE);
      const heroes = player.heroes.filter((hero) => scope === 0 || hero.id === hero_id);
      if (heroes.length === 0) throw new Refusal(ErrorCode.BAD_REQUEST);
      const buffs = buffsOf(player);
      changeIncome(game, [player.role_id], () => {
        const kept = running(player);
        buffs.splice(0, buffs.length, ...kept);
        for (const { id: hid } of heroes) {
          const same = buffs.find((buff) => buff.hid === hid && buff.item === base_id);
          if (same) same.ends += duration;
          else buffs.push({ hid, item: base_id, ends: now() + duration });
        }
      });
      return {};
    },

    10030011: (_, { player }) => ({
      buff_list: player.heroes.map(({ id }) => {
        const own = running(player).filter(({ hid }) => hid === id);
        const buffs = own.map(({ item, ends }) => ({ buff_id: item, left_time: ends - now(), flag: 1 }));
        return { hero_id: id, fight_list: [...buffs, { buff_id: 0, left_time: 0, flag: 0 }] };
      }),
    }),

    10030012: (_, { player, game }) => {
      const { world_level, max_level, ratio } = worldLevelOf(game, player);
      // what a kill brings in all, in 1/10000
      return { world_level, max_level, ratio: 10_000 + ratio };
    },
  },
} satisfies Feature;
