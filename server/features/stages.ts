import { ECopy } from '#src/Const/ECopy';
import { WarRes } from '#src/Const/warResults';
import type { IT_instanceplot } from '#tables';
import { letters } from '../../content/tables/kit/letters';
import { leaderLevel, leavesGene, stageNumber } from '../../content/tables/kit/stages';
import { Deed, entered, happened, won } from '../common/deeds';
import { boss, drops } from '../common/drops';
import { changeIncome } from '../common/idleBox';
import { bring, post } from '../common/letters';
import { meets } from '../common/standing';
import { fightFor } from '../fights/fightFor';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { part } from '../game/part';

/** The fight for a stage that the player was last sent. */
interface StageFight {
  stage: number;
  isWon: boolean;
}

declare module '../game/part' {
  interface PlayerParts {
    stageFight: StageFight;
  }
}

const fightOf = part('stageFight', { stage: 0, isWon: false });

/** The stages of the main line. */
export default {
  handlers: {
    10040001: (_, { player }) => ({ customs_id: player.customs_id, state: player.chapter_won }),

    10040002: ({ map_pos_index = 0 }, client) => {
      const { id, map, boss, point_num = 1 } = openStage(client);
      const place = map_pos_index >= 0 && map_pos_index < point_num ? Math.floor(map_pos_index) : 0;
      const war_command = fightFor(client, map, boss, { place });
      entered(client, ECopy.MainLine);
      client.push(10040055, { results: war_command.war_res });
      Object.assign(fightOf(client.player), { stage: id, isWon: war_command.war_res === WarRes.won });
      return { war_command };
    },

    10040003: ({ customs_id, war_res }, client) => {
      const { player } = client;
      const fight = fightOf(player);
      const isTheirs = fight.stage === customs_id;
      const isPast = player.customs_id !== customs_id || player.chapter_won;
      // nobody comes past a stage without winning it: the answer was lost
      if (isTheirs && isPast) return {};
      if (!isTheirs || !fight.isWon || war_res !== WarRes.won) throw new Refusal(ErrorCode.NO_VICTORY);
      fight.isWon = false;
      win(client, openStage(client));
      return {};
    },

    10040010: (_, client) => {
      const { player, game } = client;
      const { customs_id, chapter_won } = player;
      const [before, here] = [customs_id - 1, customs_id].map((id) => game.st.getBattleItem(id)?.chapter);
      // he has gone on already: the answer was lost
      if (!chapter_won && before !== here) return { customs_id };
      const next = customs_id + 1;
      if (!chapter_won || !game.st.getBattleItem(next)) throw new Refusal(ErrorCode.BAD_REQUEST);
      changeIncome(game, [player.role_id], () => {
        player.customs_id = next;
        player.chapter_won = false;
      });
      return { customs_id: next };
    },
  },

  players: { hour: { customs_id: 200021 }, rich: { customs_id: 200075 }, end: { customs_id: 200130 } },
} satisfies Feature;

/** The stage that the player may fight for now. */
function openStage({ game: { st }, player }: Client): IT_instanceplot {
  const stage = st.getBattleItem(player.customs_id);
  if (!stage || player.chapter_won) throw new Refusal(ErrorCode.BAD_REQUEST);
  if (!meets(player, stage.open_lv)) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
  return stage;
}

/** Gives what a first victory brings, and opens the next stage; a chapter's last one waits for the player to go on. */
function win(client: Client, stage: IT_instanceplot): void {
  const { player, game } = client;
  const n = stageNumber(stage.id);
  const { genes = [] } = drops(game, leaderLevel(n), boss({ genes: leavesGene(n) ? 1 : 0 }));
  const goods = { items: [...(stage.gold_firstawd ?? []), ...(stage.item_firstawd ?? [])], genes };
  bring(client, stage.name, goods);
  happened(client, Deed.winStage);
  won(client, ECopy.MainLine, stage.boss);
  const next = game.st.getBattleItem(stage.id + 1);
  changeIncome(game, [player.role_id], () => {
    if (next?.chapter === stage.chapter) player.customs_id = next.id;
    else player.chapter_won = true;
  });
  if (player.chapter_won) post(game, player.role_id, { config_id: letters.chapters + stage.chapter - 1 });
}
