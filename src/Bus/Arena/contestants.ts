import { Language } from '#src/Const/Language';
import { format } from '#src/Torv/TorvCore/utils/format';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import type { EnemyTeamInfo } from '../Battle/fightData/fighterCfgs';

/** Most ms for which the pictures of both players are waited for. */
const mostLoading = 1000;

/** One of the two who meet in the arena, as the popup shows him. */
interface Contestant {
  readonly name: string;
  /** The whole figure of his class. */
  readonly portrait: string;
  /** How often he has won this season, in words. */
  readonly odds: string;
}

export function ownContestant(): Contestant {
  const { race_time = 0, race_vic_time = 0 } = m.arena_m.arenaItem.challengeDatas.race_data ?? {};
  return contestant(m.YMain.nickName, m.YMain.headiconId, race_vic_time, race_time);
}

/** Whom the search has found, or the friend. */
export function opponent(): Contestant {
  const { role_name, role_hero_data, win_num, play_num } = m.arena_m.arenaItem.enemyDatas;
  return contestant(role_name, role_hero_data[0]?.class_id, win_num, play_num);
}

/** Has both of them ready to show. */
export function preloadPortraits(): Promise<unknown> {
  const portraits = [ownContestant(), opponent()].map(({ portrait }) => portrait);
  return Promise.race([m.resMgr.load(portraits), pause(mostLoading)]);
}

/** What fights know of the opponent's heroes besides the report. */
export function opponentTeam(): EnemyTeamInfo {
  const heroes = m.arena_m.arenaItem.enemyDatas.role_hero_data;
  const [{ hid = 0, title_id: titleId = 0 } = {}] = heroes;
  const heroMap = new Map(
    heroes.map(({ hid, h_name: name, hlv: lvl, gene_lv: geneUnlockLv, wing_id: wingId }) => [
      hid,
      { name, lvl, geneUnlockLv, wingId },
    ]),
  );
  return { playerInfo: { hid, titleId }, heroMap };
}

function contestant(name: string, classId: number | undefined, wins: number, fights: number): Contestant {
  const share = wins > 0 ? Math.floor((wins * 100) / fights) : 0;
  return {
    name,
    portrait: m.st.getHeroBodyPic(classId) ?? '',
    odds: `${format(m.st.getLanguage(Language.ARENA_ODDS), share)}%`,
  };
}
