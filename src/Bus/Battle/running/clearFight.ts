import type { BaseD3Scene } from '../../D3/D3Scenes/BaseD3Scene';
import { dismissNumbers } from '../ECS/Huds/floatHpInfoLabel';
import { MoveAI } from '../ECS/Systems/AutoFightSys/MoveAI';
import { dismissFliers } from '../show/fliers';
import { SkillEffectPlayer } from '../skillEffects/SkillEffectPlayer';

/** Takes all figures and effects of a fight away; the squad waits unseen for the next one. */
export function clearFight(): void {
  const { ecsCtrl } = m;
  dismissFliers();
  dismissNumbers();
  ecsCtrl.hideSelfTeam();
  ecsCtrl.resetSelfTeamState();
  ecsCtrl.clearEnemys();
  SkillEffectPlayer.clearEfs();
  MoveAI.reset();
}

/** Closes the scene of a fight, unless another one shows by now; a locked one stays loaded. */
export function closeFightScene(scene: BaseD3Scene): void {
  if (m.yd3Mgr.getCurShowScene() !== scene) return;
  m.ecsCtrl.stopECS();
  void m.yd3Mgr.closeCurShowScene(true);
}
