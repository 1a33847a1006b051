import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { setRotation } from '../ECS/facing';
import type { IFighterCfg } from '../fightData/fighterCfgs';
import type { IMonsterData } from '../fightData/monsters';
import type { Entrance, FigureMaker } from './FigureMaker';
import type { WorldHolder } from './FigureWorld';

/** Whom the player fights at present. */
export class Enemies {
  private readonly enemys: IEntity[] = [];

  constructor(
    private readonly figures: WorldHolder,
    private readonly maker: FigureMaker,
  ) {}

  /** A hero of another player. */
  addHero(cfg: IFighterCfg, entrance: Entrance): IEntity | undefined {
    return this.add(this.maker.hero(2, cfg, entrance));
  }

  /** A monster of a report; nothing when the tables lack it. */
  addReportMonster(cfg: IFighterCfg, entrance: Entrance): IEntity | undefined {
    return this.add(this.maker.reportMonster(cfg, entrance));
  }

  /** A monster by the tables. */
  addMonster(monster: IMonsterData, entrance: Entrance): IEntity | undefined {
    return this.add(this.maker.tableMonster(monster, entrance));
  }

  getEnemys(): IEntity[] {
    return this.enemys;
  }

  /** The enemy who looks like a monster of the tables; nothing when he isn't there. */
  enemyLike(monster: number): IEntity | undefined {
    const model = m.st.getModelItemByMonsterId(monster)?.id;
    return this.enemys.find((enemy) => enemy[EAFCompType.ModelShowComp]?.modelId === model);
  }

  showEnemys(): void {
    const { world } = this.figures;
    if (world) RoleStateComp.enableShowEntity(world, this.enemys);
  }

  hideEnemys(): void {
    const { world } = this.figures;
    if (world) RoleStateComp.unableShowEntity(world, this.enemys);
  }

  clearEnemys(): void {
    const { world } = this.figures;
    for (const enemy of this.enemys.splice(0)) {
      world?.destroyEntity(enemy);
    }
  }

  /** Has all enemies look at a place. */
  initEnemysRotation(pos: Readonly<IPos>): void {
    for (const enemy of this.enemys) {
      const trans = enemy[EAFCompType.Transform];
      if (trans) setRotation(trans, pos);
    }
  }

  private add(fighter: IEntity | undefined): IEntity | undefined {
    if (fighter) this.enemys.push(fighter);
    return fighter;
  }
}
