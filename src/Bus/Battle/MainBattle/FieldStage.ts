import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { FighterUIType } from '../ECS/Comps/FighterComp';
import { createGrid } from '../ECS/Systems/AutoFightSys/move/standPoints';
import { type FightResources, getMonsterResData } from '../EcsCtrl/fightResources';
import { FightDataUtil } from '../fightData/FightDataUtil';
import type { AfkMonsters, IMonsterData } from '../fightData/monsters';
import type { FieldFightScene } from '../running/FieldFightScene';

/** Space between monsters of a wave. */
const spacing = 1.6;

/** Whom the squad meets at the stage where it idles, and at which point of the map it is. */
export class FieldStage {
  private copyId: number | undefined;
  private afk: AfkMonsters | undefined;
  private challenge: readonly IMonsterData[] = [];
  private point = 0;
  /** Where the heroes jump on their way to the next point, from and to. */
  jump: readonly [IPos, IPos] | undefined;

  get id(): number | undefined {
    return this.copyId;
  }

  /** Takes another stage; one without a row changes nothing. */
  setCopyId(id: number): void {
    if (id === this.copyId) return;
    const row = m.st.getBattleItem(id);
    if (!row) {
      ELog.e(`配表中副本数据不存在:${id}`);
      return;
    }
    this.copyId = id;
    this.afk = FightDataUtil.getAFKMonsterDatas(row);
    ELog.i('挂机怪物初始化数据', this.afk);
    this.challenge = row.boss.flatMap((entry) => FightDataUtil.buildMonsterData(entry) ?? []);
  }

  /** What the monsters of the idle field and those of the stage fight need. */
  getNeedLoadRess(): FightResources {
    const { normalMonsterBDatas = [], eliteMonsterBData, bossMonsterBData } = this.afk ?? {};
    const big = [eliteMonsterBData, bossMonsterBData].flatMap((monster) => monster ?? []);
    return getMonsterResData([...normalMonsterBDatas, ...big, ...this.challenge]);
  }

  /** Points that the squad visits, one after the other. */
  get curFieldMapPointLen(): number {
    return this.afk?.normalMonsterBDatas.length ?? 0;
  }

  get curMonsPointIndex(): number {
    return this.point;
  }
  set curMonsPointIndex(index: number) {
    if (index < this.curFieldMapPointLen) this.point = index;
  }

  /** Goes on to the next point; the heroes jump where both have a place for it. */
  updateMonsterBornPointIndex(scene: FieldFightScene): void {
    const from = scene.getNextJumpPoints(this.point);
    this.point = (this.point + 1) % Math.max(1, this.curFieldMapPointLen);
    const to = scene.getNextJumpPoints(this.point);
    this.jump = from && to && [from, to];
  }

  /** Puts a wave around a point, its first row towards the heroes; it neither shows nor fights yet. */
  bornNextMonsters(kind: number, count: number, at: Readonly<IPos>, heroes: Readonly<IPos>): void {
    const monster = this.monsterOf(kind);
    if (!monster || count <= 0) return;
    const rows = Math.ceil(Math.sqrt(count));
    const columns = Math.floor(Math.sqrt(count)) * rows < count ? rows : Math.floor(Math.sqrt(count));
    const step = (way: number) => spacing * Math.sign(way || 1);
    const places = createGrid(at, columns, rows, step(at.x - heroes.x), step(at.y - heroes.y));
    const showType = FighterUIType.ON_HURT_SHOW;
    for (let i = 0; i < count; i++) {
      m.ecsCtrl.createMonsterFighter(monster, places.pop(), undefined, undefined, showType);
    }
  }

  /** 1 ordinary, 2 elite, 3 boss. */
  private monsterOf(kind: number): IMonsterData | undefined {
    if (kind === 1) return this.afk?.normalMonsterBDatas[this.point];
    if (kind === 2) return this.afk?.eliteMonsterBData;
    if (kind === 3) return this.afk?.bossMonsterBData;
    ELog.e(`怪物类型有误:${kind},当前挂机副本id:${this.copyId}`);
    return undefined;
  }
}
