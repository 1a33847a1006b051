import {
  getFighterEntityResData,
  getMonsterResData,
  joinResources,
  loadFightResources,
} from '../EcsCtrl/fightResources';
import { clearFight, closeFightScene } from '../running/clearFight';
import { FieldFightScene } from '../running/FieldFightScene';
import type { FightTurns } from '../running/FightTurns';
import { LocalFight, type LocalFightSetup } from '../running/LocalFight';
import { SkillEffectPlayer } from '../skillEffects/SkillEffectPlayer';
import { type WavePlan, Waves } from './Waves';

type WavesSetup = LocalFightSetup & WavePlan;

/** The map of a fight against waves, with all that stands there. */
export class WaveField extends LocalFight<WavesSetup> {
  /** The fight that is set up, or goes on. */
  waves: Waves | undefined;
  private scene: FieldFightScene | undefined;

  /** `onGone` follows whenever a fight was taken away, or could not be had. */
  constructor(
    turns: FightTurns,
    private readonly onGone: () => void,
  ) {
    super(turns);
  }

  protected async prepare(setup: WavesSetup, isWanted: () => boolean): Promise<(() => void) | undefined> {
    const { ecsCtrl, YMain, yd3Mgr } = m;
    void YMain.showChangeWait();
    YMain.updateWaitViewContent('正在检查装备...');
    await ecsCtrl.updateSelfTeam({
      isResetCd: true,
      isResetNowHp: true,
      isResetNowPower: true,
      canShowPet: true,
    });
    if (!isWanted()) return undefined;
    YMain.updateWaitViewContent('前往战斗...');
    const squad = getFighterEntityResData(ecsCtrl.getSelfTeam());
    const resources = joinResources(squad, getMonsterResData(setup.waves));
    const files = [...resources.model_ress, ...resources.skill_ress];
    const scene = await ecsCtrl.onEnterBattleMap(FieldFightScene, setup.mapId, true, files);
    if (!(scene instanceof FieldFightScene)) return undefined;
    this.scene = scene;
    if (isWanted()) await loadFightResources(resources, 1);
    YMain.updateWaitViewContent('到达,准备战斗!');
    // the player may have gone elsewhere meanwhile; and without an answer of the server there may be no squad
    if (yd3Mgr.getCurShowScene() !== scene || ecsCtrl.getSelfTeam().length === 0) return undefined;
    return () => {
      scene.initHelpPoints(setup.mapId);
      SkillEffectPlayer.setScene(scene, resources.skill_ress);
      this.waves = new Waves(setup, scene);
      this.waves.lineUp();
      YMain.updateWaitViewContent('检查完毕!');
    };
  }

  protected clear(): void {
    const { scene } = this;
    this.waves?.clear();
    this.waves = undefined;
    this.scene = undefined;
    if (scene) {
      clearFight();
      closeFightScene(scene);
    }
    this.onGone();
  }
}
