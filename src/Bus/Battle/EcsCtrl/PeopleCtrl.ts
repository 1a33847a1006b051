import { AnimType } from '#src/Bus/D3/modelNames';
import { SimpleCollider } from '#src/Bus/D3/SimpleCollider';
import { type MapPointGroup, MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { LayerType } from '#src/Const/LayerType';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { CollisionUtil } from '#src/Torv/TorvCore/utils/CollisionUtil';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { UI_SHOWED_EVENT_KEY } from '#src/Torv/TorvEngine/EngineUI/UIEvents';
import type { IPos, MapPoint } from '#src/Torv/TorvEngine/Map/MapFile';
import { addCompTo } from '#src/Torv/TorvEngine/utils/D3Util';
import { AnimComp } from '../ECS/Comps/AnimComp';
import { FighterUIType } from '../ECS/Comps/FighterComp';
import { HUD_TYPE } from '../ECS/Comps/RoleHUDComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { RoleStateComp } from '../ECS/Comps/RoleStateComp';
import type { INPCInfo } from '../ECS/Comps/ShownInfo';
import { TransformComp } from '../ECS/Comps/TransformComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { EntityCreator } from '../ECS/EntityCreator';
import { getTarRotation } from '../ECS/facing';
import type { Clicked } from '../ECS/Huds/clicks';
import { LeaderCtrl } from './LeaderCtrl';
import { unloadedModels } from './unloadedModels';

/** Kinds of those who stand on a map, in the order in which they come. */
const kinds = { people: 4, things: 8, bosses: 3 } as const;

/** So near somebody is visited. */
const besides = 1.5;

/** Ways around somebody in radians, from the nearest one on. */
const turns = [0, 0.5, -0.5, 1, -1, 1.6, -1.6, 2.3, -2.3, Math.PI];

/** Where a finger finds somebody: the box of a boss is large, that of a man a little larger than he is. */
const bossShape = { center: [0, 0, 0], size: [1, 4, 1] } as const;
const manShape = { center: [0, 1, 0], size: [0.5, 1.1, 0.5] } as const;

/** Who stands on the maps, and the leader's way to him. */
export abstract class PeopleCtrl extends LeaderCtrl {
  /** The leader has come to somebody: the id of his point. */
  readonly onVisit = new Signal<number>('onVisit');
  /** Figures by map and point, one for each place. They stay in the world for good. */
  private readonly npcMaps = new Map<number, Map<number, IEntity[]>>();

  getCurMapNpcMap(): Map<number, IEntity[]> | undefined {
    return this.npcMaps.get(this.curMapId ?? Number.NaN);
  }

  /** Shows everybody who belongs to the present map. */
  async initMapNPC(): Promise<void> {
    const { curMapId } = this;
    if (curMapId === undefined) return;
    const people = this.getCurMapNpcMap() ?? this.settle(curMapId);
    const models = unloadedModels([...people.values()].flat());
    await gPromise<void>((done) => m.yd3Mgr.loadD3(models, done));
    if (this.curMapId === curMapId) this.showAll(people);
  }

  clearMapNPCShow(): void {
    const { world } = this;
    const people = this.getCurMapNpcMap();
    if (world && people) RoleStateComp.unableShowEntity(world, [...people.values()].flat());
  }

  /** Lays somebody down, or has him stand again. */
  setNpcLifeType(npc: IEntity, isDead: boolean): void {
    const idle = npc[EAFCompType.Animation]?.idleType ?? AnimType.idle;
    AnimComp.setEntityAnimType(npc, isDead ? AnimType.dead : idle);
  }

  gotoNPC(npcId: number, gotoEndCb: () => void): void {
    ELog.w(`走向npc:${npcId}`);
    const [place] = MapUtitl.ins.getPointsById(this.curMapId ?? 0, npcId);
    if (place) this.gotoTarPos(place, gotoEndCb);
    else ELog.e(`地图:${this.curMapId},没有这个npc:${npcId}`);
  }

  /** Leads the leader next to a place. Any view that opens on the way stops him, and nothing comes of it. */
  gotoTarPos(pos: Readonly<IPos> | undefined, gotoEndCb: () => void): void {
    const from = this.getLeaderPos();
    if (!pos || !from) {
      ELog.e('没有目标点');
      return;
    }
    if (CollisionUtil.getDisPow(from, pos) <= besides ** 2) {
      this.stopLeaderMove();
      this.dropWalk();
      gotoEndCb();
      return;
    }
    this.setOut(gotoEndCb);
    m.gEventMgr.on(UI_SHOWED_EVENT_KEY, this.stopGoto, this);
    this.moveTo(this.nextTo(pos, from));
  }

  protected override dropWalk(): void {
    super.dropWalk();
    m.gEventMgr.off(UI_SHOWED_EVENT_KEY, this.stopGoto, this);
  }

  /** Has the leader go to whoever was tapped, and hear him out. Bosses are for those who fight them. */
  protected visit([id, info]: Clicked): void {
    const figure = this.world?.getEntityById(id);
    const at = figure?.[EAFCompType.Transform];
    if (!figure || !at || !('isNPC' in info) || m.st.getMoster(info.npcId)?.monstertype !== kinds.people)
      return;
    this.gotoTarPos(at, () => {
      this.meet(figure, info);
      this.onVisit.dispatch(info.npcId);
    });
  }

  /** Both look at each other until the line is said. */
  private meet(figure: IEntity, { showDialog }: INPCInfo): void {
    const { [EAFCompType.Transform]: at } = figure;
    const from = this.leader?.[EAFCompType.Transform];
    if (!this.leader || !at || !from) return;
    TransformComp.setTransRot(this.leader, getTarRotation(from, at));
    const { rotation } = at;
    TransformComp.setTransRot(figure, getTarRotation(at, from));
    showDialog?.(() => TransformComp.setTransRot(figure, rotation));
  }

  private stopGoto({ typeKey }: GlobalEvents[typeof UI_SHOWED_EVENT_KEY]): void {
    const view = typeKey ? m.uiMgr.sigUICache.get(typeKey) : undefined;
    if (!view || view.layerType === LayerType.EffectLayer) return;
    ELog.w('----------停止走向npc');
    this.dropWalk();
    this.stopLeaderMove();
  }

  private settle(mapId: number): Map<number, IEntity[]> {
    const people = new Map<number, IEntity[]>();
    this.npcMaps.set(mapId, people);
    for (const kind of Object.values(kinds)) {
      for (const group of MapUtitl.ins.getPointsByType(mapId, kind)) {
        people.set(
          group.id,
          group.poss.flatMap((place) => this.build(group, place) ?? []),
        );
      }
    }
    return people;
  }

  private build({ id, cfgItem }: MapPointGroup, place: MapPoint): IEntity | undefined {
    const isBoss = cfgItem.monstertype === kinds.bosses;
    const comps = EntityCreator.buildNPCEntity(
      cfgItem,
      place,
      isBoss ? HUD_TYPE.BOSS_INFO : HUD_TYPE.TASK_NPC,
    );
    const figure = comps && this.world?.addEntityToWorld(comps);
    if (!figure) {
      ELog.e(`[Npc创建]失败:npcid：${id}`);
      return undefined;
    }
    if (cfgItem.monstertype === kinds.people && place.euler) {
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
    const { world } = this;
    if (!world) return;
    for (const [id, figures] of people) {
      RoleStateComp.enableShowEntity(world, figures, true);
      const kind = m.st.getMoster(id)?.monstertype;
      if (kind === kinds.things) continue;
      for (const { node } of figures) {
        if (!node) continue;
        // rays that look for the ground pass this layer by
        node.sp.layer = 10;
        const shape = kind === kinds.bosses ? bossShape : manShape;
        addCompTo(node.sp, SimpleCollider)._parse({ shapes: [{ type: 'BoxColliderShape', ...shape }] });
      }
    }
  }

  /** The place beside another one that is nearest to the leader, as far as one can stand there. */
  private nextTo(pos: Readonly<IPos>, from: Readonly<IPos>): IPos {
    const straight = Math.atan2(from.y - pos.y, from.x - pos.x);
    const places = turns.map((turn) => ({
      x: round(pos.x + Math.cos(straight + turn) * besides),
      y: round(pos.y + Math.sin(straight + turn) * besides),
    }));
    const [nearest = pos] = places;
    return places.find(({ x, y }) => MapUtitl.ins.checkCanMove(x, y, this.curMapId ?? 0)) ?? nearest;
  }
}

const round = (value: number): number => Math.round(value * 1000) / 1000;
