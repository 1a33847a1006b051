import type { vorlane_pt } from '#messages';
import type { FightKind } from '../CopyType';
import type { EnemyTeamInfo } from '../fightData/fighterCfgs';

/** How a fight is staged that the server has fought out. */
export interface ICommandFightConfig {
  readonly mapId: number;
  /** Both sides, as in the report. */
  readonly warHeros: readonly vorlane_pt.Pt_WarHeroAtt[];
  /** Decides whether portraits of big skills show; without one they don't. */
  readonly kind?: FightKind;
  /** Covers the screen while files load. */
  readonly isShowLoading?: boolean;
  /** Keeps touches away meanwhile. */
  readonly isShowWait?: boolean;
  /** Skills may do something to the whole screen. */
  readonly withFullScreenEffect?: boolean;
  /** The fighters come in from where they appear; else they stand ready at once. */
  readonly isMoveToStandBeforeReady?: boolean;
  /** Which of the places of the map; only against monsters. */
  readonly mapPointIndex?: number;
  /** Set when a story plays before the start: nobody shows until then. */
  readonly storyId?: number;
  /** Leads home whoever is still there when its map can't be had; without it the caller does. */
  readonly onLost?: () => void;
  /** What is known of another player's squad. */
  readonly enemyTeamInfo?: EnemyTeamInfo;
}
