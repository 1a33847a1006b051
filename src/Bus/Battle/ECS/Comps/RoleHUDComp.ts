import { type BaseComp, getBaseComp } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { EAFCompType } from '../Const/CompType';
import type { IHud } from '../Huds/IHud';

/** Views that float over heads, by what they are for. */
export const HUD_TYPE = {
  NONE: 'NONE',
  PLAYER: 'RoleHUDUIView',
  PLAYER_Fighter: 'RoleHUDUIView',
  TASK_NPC: 'RoleHUDUIView',
  /** Bosses that stand on a map. */
  BOSS_INFO: 'BossInfoHud',
  SM_MONSTER: 'RoleHUDUIView',
  /** Elites. */
  NB_MONSTER: 'NBMonsterHud',
  BossFightHud: 'BossFightHud',
  COLLECT_INFO: 'RoleHUDUIView',
  FIGHTER: 'RoleHUDUIView',
  FAKE_FIGHTER: 'RoleHUDUIView',
} as const;
export type HUD_TYPE = (typeof HUD_TYPE)[keyof typeof HUD_TYPE];

/** What floats over somebody's head. */
export interface RoleHUDComp extends BaseComp<typeof EAFCompType.RoleHUDComp> {
  /** The head on the stage, as of the last frame. */
  pos: IPos;
  uiCtrl: IHud | null;
  readonly hudType: HUD_TYPE;
  /** The model is a new one. */
  needReset: boolean;
  /** Its bars show. */
  isShowFighterStated: boolean;
}

export const getRoleHudComp = (hudType: HUD_TYPE): RoleHUDComp => ({
  ...getBaseComp(EAFCompType.RoleHUDComp),
  pos: { x: 0, y: 0 },
  uiCtrl: null,
  hudType,
  needReset: true,
  isShowFighterStated: false,
});

declare module '../../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [EAFCompType.RoleHUDComp]: RoleHUDComp;
  }
}
