import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import {
  CAMERA_LOOK_AT,
  MapUtitl,
  SELF_TEAM_LOOK_AT,
  STAND_P_ID1,
  STAND_P_ID2,
} from '../../MapModule/MapUtitl';
import { FighterComp, FighterUIType } from '../ECS/Comps/FighterComp';
import { ROLE_STATE, RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { AutoFightAI } from '../ECS/Systems/AutoFightSys/AutoFightAIV2';
import { MoveAI } from '../ECS/Systems/AutoFightSys/MoveAI';
import { FightDataUtil } from '../fightData/FightDataUtil';
import type { IMonsterData } from '../fightData/monsters';
import { DeathWatch } from '../running/DeathWatch';
import { enterEnemy, enterHero } from '../running/enterFight';
import type { FieldFightScene } from '../running/FieldFightScene';
import { type FighterShares, sharesOf } from '../running/healthShares';
import { lookAtFight } from '../running/lookAtFight';
import { Rounds } from '../running/Rounds';
import type { Inspiration } from './Inspiration';

export interface WavePlan {
  /** Each with its number of monsters; the last one comes again and again. */
  readonly waves: readonly IMonsterData[];
  /** The next wave comes when no more enemies than this live. */
  readonly nextWaveLimitEnemyNum: number;
  /** Hears after each round what is left of the heroes. */
  readonly onHpUpdate?: ((shares: FighterShares) => void) | undefined;
  readonly inspiration: Inspiration;
}

const corner: Readonly<IPos> = { x: 0, y: 0 };

/** A fight of the squad against one wave after the other. */
export class Waves {
  private readonly heroPlace: Readonly<IPos>;
  /** One for each monster; whoever has none rises in the corner of the map. */
  private readonly enemyPlaces: readonly Readonly<IPos>[];
  private readonly center: Readonly<IPos>;
  private readonly entrance = m.st.getFightBornAnimName();
  private wave = 0;
  private round = 0;
  private hasFallen = false;
  private onFallen: (() => void) | undefined;
  private readonly rounds = new Rounds(() => this.playRound());
  private readonly deaths = new DeathWatch();

  constructor(
    private readonly plan: WavePlan,
    private readonly scene: FieldFightScene,
  ) {
    this.heroPlace = this.pointsOf(STAND_P_ID1)[0] ?? corner;
    this.enemyPlaces = this.pointsOf(STAND_P_ID2);
    this.center = this.pointsOf(CAMERA_LOOK_AT)[0] ?? corner;
  }

  /** The squad comes in and waits. */
  lineUp(): void {
    const { heroPlace, scene } = this;
    const heroes = m.ecsCtrl.getSelfTeam();
    const [ahead = this.center] = this.pointsOf(SELF_TEAM_LOOK_AT);
    const enemyPlace = this.enemyPlaces[0] ?? corner;
    const rows = MoveAI.getStandPointsByMapIdAndPId(scene.mapId, enemyPlace, heroPlace)[1];
    const entry = { ahead, entrance: this.entrance };
    for (const hero of heroes) {
      const row = FighterComp.isFrontRow(hero) ? rows.front : rows.back;
      enterHero(hero, row.pop(), ROLE_STATE.NONE, entry);
    }
    lookAtFight(scene, scene.mapId, this.center, heroes.length);
    m.ecsCtrl.showSelfTeam();
  }

  /** The first wave comes. `onFallen` follows a round after the last hero's death. */
  start(onFallen: () => void): void {
    const { ecsCtrl, battle_m } = m;
    const heroes = ecsCtrl.getSelfTeam();
    this.onFallen = onFallen;
    this.bornNextWaveMonsters();
    for (const hero of heroes) RoleStateComp.setEntityStateType(hero, ROLE_STATE.FIGHT);
    battle_m.records.initBattleStat();
    this.deaths.start();
    MoveAI.reset();
    MoveAI.posRangeCircle = FightDataUtil.getFightRangeCircle(this.center, heroes.length);
    ecsCtrl.resumeWorld();
    this.rounds.start();
  }

  /** Nobody strikes any more; whoever is falling still falls. */
  halt(): void {
    this.rounds.stop();
  }

  clear(): void {
    this.halt();
    this.deaths.stop();
  }

  private pointsOf(id: number): readonly IPos[] {
    return MapUtitl.ins.getPointsById(this.scene.mapId, id);
  }

  private playRound(): void {
    const { world } = m.ecsCtrl;
    if (this.hasFallen) this.onFallen?.();
    if (this.hasFallen || !world) return;
    const [heroes, enemies] = [m.ecsCtrl.getSelfTeam(), m.ecsCtrl.getEnemys()];
    const { selfTeamAllDead, remainEnemyCount } = AutoFightAI.brushFight(
      [...enemies, ...heroes],
      heroes.length,
      enemies.length,
      world,
      this.round++,
    );
    const { waves, nextWaveLimitEnemyNum, onHpUpdate } = this.plan;
    if (selfTeamAllDead) {
      this.hasFallen = true;
    } else if (remainEnemyCount <= nextWaveLimitEnemyNum) {
      this.wave = Math.min(this.wave + 1, waves.length - 1);
      this.bornNextWaveMonsters();
    }
    onHpUpdate?.(sharesOf(heroes));
  }

  private bornNextWaveMonsters(): void {
    const { ecsCtrl } = m;
    const { world } = ecsCtrl;
    const monster = this.plan.waves[this.wave];
    if (!world || !monster) return;
    const born = Array.from({ length: monster.num }, (_, i): IEntity | [] => {
      const place = this.enemyPlaces[i] ?? corner;
      return ecsCtrl.createMonsterFighter(monster, place, world, undefined, FighterUIType.ON_HURT_SHOW) ?? [];
    }).flat();
    const entry = { ahead: this.heroPlace, entrance: this.entrance };
    for (const enemy of born) enterEnemy(enemy, entry);
    RoleStateComp.enableShowEntity(world, born, true);
    if (this.wave > 0) this.plan.inspiration.giveTo(ecsCtrl.getSelfTeam());
  }
}
