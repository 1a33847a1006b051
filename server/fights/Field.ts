/*
 * Sets up the place where the server works out a fight, using the client's own components and
 * movement. The constructor finds the points of the map, enter lines up both sides, join brings in
 * more monsters, and walk moves everybody on for one round. Fighters get numbers in the order in
 * which they begin, and these link the report to the entities. All fields share a single world, so
 * a fight has to be finished and cleared before the next one enters.
 */
import type { vorlane_pt } from '#messages';
import { FighterUIType } from '#src/Bus/Battle/ECS/Comps/FighterComp';
import { ROLE_STATE, RoleStateComp } from '#src/Bus/Battle/ECS/Comps/RoleStateComp';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { setRotation } from '#src/Bus/Battle/ECS/facing';
import { MovementSystem } from '#src/Bus/Battle/ECS/Systems/MovementSystem';
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import { updateFighter } from '#src/Bus/Battle/fightData/updateFighter';
import { heroParts, reportMonsterParts, tableMonsterParts } from '#src/Bus/Battle/rules/FighterParts';
import { fightPoints, lineUp } from '#src/Bus/Battle/rules/lineUp';
import type { Component, IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { getClientPosByMapPos, type IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import type { Ground } from '../common/maps';
import type { ReportFighter } from './fighters';

const { Fighter, Transform } = EAFCompType;

/** One for all fights, since all worlds hear the same ticks. */
const world = new ECSWorld();
world.addSys(MovementSystem);

/** Movement ticks in a round, and their length in seconds. */
const ticks = 6;
/**
 * Six of them make a tenth of a second, which is how long a round lasts for walking.
 */
const tick = 1 / 60;

/** Where a report is fought out: its fighters stand, walk and have numbers there. */
export class Field {
  readonly world = world;
  /** In the order of their numbers. */
  readonly fighters: IEntity[] = [];
  /**
   * From number to entity; the private map below leads from an entity's id back to its number.
   */
  readonly byNumber = new Map<number, IEntity>();
  readonly center: Readonly<IPos>;
  private readonly numbers = new Map<number, number>();
  private readonly points;

  constructor(
    private readonly mapId: number,
    ground: Ground,
    place?: number,
  ) {
    this.points = fightPoints(
      mapId,
      (id) => {
        // Takes the first cell of a point and turns it into a position; a point that the map lacks
        // gives undefined.
        const [cell] = ground.points[id] ?? [];
        return cell && getClientPosByMapPos(cell);
      },
      place,
    );
    this.center = this.points.center;
  }

  /** Lines up both sides; own heroes have the health and energy that they come with. */
  enter(fighters: readonly ReportFighter[], isPvp: boolean): void {
    const { mapId, points } = this;
    const heroes = FightDataUtil.warHeroAtt2FighterCfg(fighters.filter(({ camp_type }) => camp_type === 1));
    const enemies = FightDataUtil.getFighterCfgs(fighters.filter(({ camp_type }) => camp_type === 2));
    // Places come in the same order as the fighters of each side, so index i below fits both
    // lists.
    const places = lineUp(mapId, points.stand, heroes, enemies, isPvp);
    for (const [i, cfg] of heroes.entries()) {
      const entity = this.add(heroParts(cfg, 1, { mapId, pos: places.heroes[i] }));
      if (!entity) continue;
      // Has to come before the next lines, which judge by the health that the hero brings along.
      updateFighter(entity, cfg, { isResetCd: true, isUseSvrNowAtt: true });
      RoleStateComp.checkHpSetState(entity, ROLE_STATE.FIGHT, FighterUIType.NONE);
      // A hero who arrives dead stands in the world but gets no number, and those after him move
      // up: if the second of three is dead, the third becomes 2 and the enemies start at 3.
      if (!entity[Fighter]?.isDead) this.count(entity);
    }
    for (const [i, cfg] of enemies.entries()) {
      // Against players the enemies are built like heroes, but for side 2.
      const at = { mapId, pos: places.enemies[i] };
      this.begin(this.add(isPvp ? heroParts(cfg, 2, at) : reportMonsterParts(cfg, at)));
    }
  }

  /** Monsters join the enemies. */
  join(ids: readonly number[]): vorlane_pt.Pt_ch[] {
    const { mapId } = this;
    // Lined up as enemies with no heroes opposite; places are again matched by index.
    const places = lineUp(
      mapId,
      this.points.stand,
      [],
      ids.map((clasId) => ({ clasId })),
    ).enemies;
    return ids.flatMap((mid, i) => {
      const monster = FightDataUtil.getMonsterData(mid);
      const pos = places[i];
      const entity = monster && pos && this.add(tableMonsterParts(monster, { mapId, pos }));
      // A monster without data or place is left out of the answer and uses up no number.
      if (!entity || !pos) return [];
      return { cc: { wid: this.begin(entity), mid }, ix: pos.x, iy: pos.y };
    });
  }

  /**
   * 0 stands for nobody, since real numbers start at 1.
   */
  numberOf = (id: number): number => this.numbers.get(id) ?? 0;

  /** How many of a side stand. */
  countOf = (side: number): number =>
    this.fighters.filter(({ [Fighter]: fighter }) => fighter?.campType === side && !fighter.isDead).length;

  /** Lets everybody walk for the time of a round. */
  walk(): void {
    // The signal belongs to the class and not to one world, so every world that listens moves on
    // with it.
    for (let i = 0; i < ticks; i++) ECSWorld.onTickUpdate.dispatch(tick);
  }

  clear(): void {
    // Empties the shared world, but the lists and numbers of this field stay as they are; a new
    // fight needs a new Field.
    world.destroyAllEntities();
  }

  /**
   * Missing parts pass through as undefined, so callers check the result and not the parts.
   */
  private add(parts: readonly Component[] | undefined): IEntity | undefined {
    const entity = parts && world.addEntityToWorld(parts);
    const trans = entity?.[Transform];
    if (trans) setRotation(trans, this.points.middle);
    return entity;
  }

  private begin(entity: IEntity | undefined): number {
    // Gives the same 0 as numberOf does for somebody unknown.
    if (!entity) return 0;
    RoleStateComp.setFighterLife(entity, ROLE_STATE.FIGHT);
    return this.count(entity);
  }

  private count(entity: IEntity): number {
    // push returns the new length, so the first fighter is 1 and number n lies at index n - 1. The
    // dead stay in the list, because removing one would shift all numbers after it.
    const number = this.fighters.push(entity);
    this.byNumber.set(number, entity);
    this.numbers.set(entity.id, number);
    return number;
  }
}
