import { AnimType } from '#src/Bus/D3/modelNames';
import { type MapPointGroup, MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import type { MapPoint } from '#src/Torv/TorvEngine/Map/MapFile';
import { AnimComp } from '../ECS/Comps/AnimComp';
import { FighterUIType } from '../ECS/Comps/FighterComp';
import { HUD_TYPE } from '../ECS/Comps/RoleHUDComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { TransformComp } from '../ECS/Comps/TransformComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { EntityCreator } from '../ECS/EntityCreator';
import type { TouchBox } from '../ECS/LECSNode';
import type { CurrentMap } from './CurrentMap';
import type { FigureWorld } from './FigureWorld';
import { unloadedModels } from './unloadedModels';

/** Kinds of those who stand on a map, in the order in which they come. */
export const pointKinds = { people: 4, things: 8, bosses: 3 } as const;

/** Where a finger finds somebody: the box of a boss is large, that of a man a little larger than he is. */
const bossBox: TouchBox = { center: [0, 0, 0], size: [1, 4, 1] };
const manBox: TouchBox = { center: [0, 1, 0], size: [0.5, 1.1, 0.5] };

/** Who stands on the maps. */
export class MapPeople {
  /** Figures by map and point, one for each place. They stay in the world for good. */
  private readonly npcMaps = new Map<number, Map<number, IEntity[]>>();

  constructor(
    private readonly figures: FigureWorld,
    private readonly map: CurrentMap,
  ) {}

  getCurMapNpcMap(): Map<number, IEntity[]> | undefined {
    return this.npcMaps.get(this.map.id ?? Number.NaN);
  }

  /** Models of all who belong to a map, whose grid must have been loaded. */
  modelsOn(mapId: number): string[] {
    return groupsOn(mapId).flatMap(({ id }) => m.st.getMonsterModelRes(id) || []);
  }

  /** Shows everybody who belongs to the present map. */
  async initMapNPC(): Promise<void> {
    const { id } = this.map;
    if (id === undefined) return;
    const people = this.getCurMapNpcMap() ?? this.settle(id);
    const models = unloadedModels([...people.values()].flat());
    await gPromise<void>((done) => m.yd3Mgr.loadD3(models, done));
    if (this.map.id === id) this.showAll(people);
  }

  clearMapNPCShow(): void {
    const { world } = this.figures;
    const people = this.getCurMapNpcMap();
    if (world && people) RoleStateComp.unableShowEntity(world, [...people.values()].flat());
  }

  /** Has somebody fall, or stand again. One that `wasDead` before the player came lies there at once. */
  setNpcLifeType(npc: IEntity, isDead: boolean, wasDead = false): void {
    const anim = npc[EAFCompType.Animation];
    if (!anim) return;
    if (isDead && wasDead) AnimComp.layDown(anim);
    else AnimComp.setAnimType(anim, isDead ? AnimType.dead : anim.idleType);
  }

  private settle(mapId: number): Map<number, IEntity[]> {
    const people = new Map<number, IEntity[]>();
    this.npcMaps.set(mapId, people);
    for (const group of groupsOn(mapId)) {
      people.set(
        group.id,
        group.poss.flatMap((place) => this.build(group, place) ?? []),
      );
    }
    return people;
  }

  private build({ id, cfgItem }: MapPointGroup, place: MapPoint): IEntity | undefined {
    const isBoss = cfgItem.monstertype === pointKinds.bosses;
    const comps = EntityCreator.buildNPCEntity(
      cfgItem,
      place,
      isBoss ? HUD_TYPE.BOSS_INFO : HUD_TYPE.TASK_NPC,
    );
    const figure = comps && this.figures.world?.addEntityToWorld(comps);
    if (!figure) {
      ELog.e(`[Npc创建]失败:npcid：${id}`);
      return undefined;
    }
    if (cfgItem.monstertype === pointKinds.people && place.euler) {
      TransformComp.setTransRot(figure, Number(place.euler));
    }
    if (isBoss) {
      RoleInfoComp.setFighterUIInfo(figure, {
        now_ui_hp: 100,
        maxHp: 100,
        nowMp: 0,
        maxMp: 0,
        showType: FighterUIType.NORMAL,
        campType: 2,
        hurtQueue: [],
        nowHurtInfos: [],
        needInit: true,
        needUpdate: true,
      });
    }
    return figure;
  }

  private showAll(people: ReadonlyMap<number, readonly IEntity[]>): void {
    const { world } = this.figures;
    if (!world) return;
    for (const [id, figures] of people) {
      RoleStateComp.enableShowEntity(world, figures, true);
      const kind = m.st.getMoster(id)?.monstertype;
      if (kind === pointKinds.things) continue;
      for (const { node } of figures) node?.makeTouchable(kind === pointKinds.bosses ? bossBox : manBox);
    }
  }
}

const groupsOn = (mapId: number): MapPointGroup[] =>
  Object.values(pointKinds).flatMap((kind) => MapUtitl.ins.getPointsByType(mapId, kind));
