import type { vorlane_pt } from '#messages';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { FighterComp } from '../ECS/Comps/FighterComp';
import { ROLE_STATE, RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { EAFCompType } from '../ECS/Const/CompType';
import {
  type FightResources,
  getFighterResData,
  getMonsterResData,
  joinResources,
} from '../EcsCtrl/fightResources';
import { FightDataUtil } from '../fightData/FightDataUtil';
import type { IFighterCfg } from '../fightData/fighterCfgs';
import { type FightPoints, fightPoints, lineUp } from '../rules/lineUp';
import { type Entry, enterEnemy, enterHero } from '../running/enterFight';
import { callFliers } from '../show/fliers';
import type { ICommandFightConfig } from './ICommandFightConfig';

/** Both sides of a report. Commands name its fighters by their numbers. */
export class Sides {
  /** Those who take part, in the order of their numbers. */
  readonly fighters: IEntity[] = [];
  readonly byNumber = new Map<number, IEntity>();
  readonly points: FightPoints;
  /** The whole squad of the report, the leader first; the fallen too. */
  heroes: readonly IEntity[] = [];
  private lastNumber = 0;
  private readonly own: readonly IFighterCfg[];
  private readonly enemies: readonly IFighterCfg[];
  /** How they appear; nobody sees it when a story comes first. */
  private readonly entry: Entry;

  /** The map's points must have been loaded. */
  constructor(
    private readonly config: ICommandFightConfig,
    /** Against another player. */
    private readonly isPvp: boolean,
  ) {
    const { mapId, warHeros, enemyTeamInfo, mapPointIndex, storyId } = config;
    const sideOf = (side: number) => warHeros.filter(({ camp_type }) => camp_type === side);
    this.own = FightDataUtil.warHeroAtt2FighterCfg(sideOf(1));
    this.enemies = FightDataUtil.getFighterCfgs(sideOf(2), enemyTeamInfo);
    const pointOf = (id: number) => MapUtitl.ins.getPointsById(mapId, id)[0];
    this.points = fightPoints(mapId, pointOf, isPvp ? 0 : mapPointIndex);
    this.entry = {
      ahead: this.points.middle,
      entrance: storyId ? undefined : m.st.getFightBornAnimName(),
    };
  }

  get resources(): FightResources {
    return joinResources(getFighterResData(this.enemies, !this.isPvp), getFighterResData(this.own, false));
  }

  /** What flashes when a hero casts his big skill: himself, and its name. */
  get stuntPictures(): string[] {
    const heroes = this.isPvp ? [...this.own, ...this.enemies] : this.own;
    return heroes.flatMap(({ clasId, skill_items }) => {
      const names = skill_items.flatMap(
        ({ cfg_skill_id }) => m.st.getSkillItem(cfg_skill_id)?.skill_sp || [],
      );
      return names.length > 0 ? [m.st.getHeroBodyPic(clasId) ?? [], ...names].flat() : [];
    });
  }

  /** Has everybody stand where he begins. */
  enter(): void {
    const { config, isPvp, own, enemies, points } = this;
    const { mapId, isMoveToStandBeforeReady: isWalking } = config;
    void m.ecsCtrl.updateSelfTeam({ isUnReLife: true, isResetCd: true, isUseSvrNowAtt: true }, own);
    const stand = lineUp(mapId, points.stand, own, enemies, isPvp);
    const start = isWalking ? lineUp(mapId, points.born, own, enemies, isPvp) : stand;
    this.heroes = own.flatMap((cfg, i) =>
      this.placeHero(cfg, start.heroes[i], isWalking ? stand.heroes[i] : undefined),
    );
    for (const hero of this.heroes) if (!hero[EAFCompType.Fighter]?.isDead) this.count(hero);
    for (const [i, cfg] of enemies.entries()) {
      const [pos, standPos] = [start.enemies[i], isWalking ? stand.enemies[i] : undefined];
      const enemy = isPvp
        ? m.ecsCtrl.createEnemyFighter(cfg, pos, standPos)
        : m.ecsCtrl.createMonsterFighterByFighterCfg(cfg, pos, undefined, standPos);
      if (enemy) enterEnemy(enemy, this.entry);
      this.count(enemy);
    }
    if (m.ecsCtrl.world) callFliers(m.ecsCtrl.world, this.fighters);
  }

  show(): void {
    const { world } = m.ecsCtrl;
    if (world) RoleStateComp.enableShowEntity(world, this.heroes);
    m.ecsCtrl.showEnemys();
  }

  /** Monsters join the fight. */
  createMonsterFighter(entries: readonly vorlane_pt.Pt_ch[]): void {
    const { world } = m.ecsCtrl;
    for (const { cc, ix, iy } of entries) {
      const monster = cc && FightDataUtil.getMonsterData(cc.mid);
      const fighter = monster && m.ecsCtrl.createMonsterFighter(monster, { x: ix, y: iy });
      if (!fighter || !world) continue;
      enterEnemy(fighter, this.entry);
      this.fighters.push(fighter);
      this.byNumber.set(cc.wid, fighter);
      RoleStateComp.enableShowEntity(world, [fighter], true);
    }
  }

  private placeHero(cfg: IFighterCfg, at?: IPos, standPos?: IPos): IEntity | [] {
    const hero = m.ecsCtrl.getMember(cfg.heroId);
    if (!hero?.[EAFCompType.ModelShowComp]) return [];
    enterHero(hero, at, ROLE_STATE.FIGHT, this.entry);
    FighterComp.setStandPos(hero, standPos);
    return hero;
  }

  /** Who could not be made leaves his number empty, so that all others have theirs. */
  private count(entity: IEntity | undefined): void {
    this.lastNumber++;
    if (!entity) return;
    this.fighters.push(entity);
    this.byNumber.set(this.lastNumber, entity);
  }
}

/** What monsters need who join in the course of a report. */
export const resourcesOfJoining = (rounds: readonly vorlane_pt.Pt_b[]): FightResources =>
  getMonsterResData(
    [...new Set(rounds.flatMap(({ pch }) => pch.flatMap(({ cc }) => cc?.mid ?? [])))].flatMap(
      (id) => FightDataUtil.getMonsterData(id) ?? [],
    ),
  );
