import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { LayerType } from '#src/Const/LayerType';
import { CollisionUtil } from '#src/Torv/TorvCore/utils/CollisionUtil';
import { UI_SHOWED_EVENT_KEY } from '#src/Torv/TorvEngine/EngineUI/UIEvents';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { round } from '../ECS/Systems/AutoFightSys/move/geometry';
import { MovementSystem, onEntityNavEnd } from '../ECS/Systems/MovementSystem';
import type { CurrentMap } from './CurrentMap';
import type { EntitySync } from './EntitySync';
import type { Leader } from './Leader';

/** So near somebody is visited. */
const besides = 1.5;

/** How closely open ground is looked for. */
const stride = 0.25;

/** Views that come and go by themselves, and want nothing of the player. */
const passing: readonly string[] = ['PowerTips', 'WaitSignView'];

/** Ways around somebody in radians, from the nearest one on. */
const turns = [0, 0.5, -0.5, 1, -1, 1.6, -1.6, 2.3, -2.3, Math.PI];

/** Where the leader goes, and what for. */
export class LeaderWalk {
  /** The player steers the leader, by tap or joystick. */
  isInPlayerCtrl = false;
  /** What the walk under way is for. */
  private onArrival: (() => void) | undefined;

  constructor(
    private readonly map: CurrentMap,
    private readonly leader: Leader,
    private readonly eSSync: EntitySync,
  ) {}

  /** Sends the leader around whatever is in the way; without a way he has arrived at once. */
  moveTo(point: Readonly<IPos> | undefined): void {
    const { figure } = this.leader;
    const from = this.leader.getLeaderPos();
    if (!point || !figure || !from || this.map.id === undefined) return;
    ELog.i('起点', from, '终点', point);
    const path = MapUtitl.ins.findPath(this.map.id, from, this.before(point, from));
    if (path.length === 0) {
      onEntityNavEnd.dispatch(figure.id);
      return;
    }
    MovementSystem.setNavMovePoints(figure, [...path, from]);
    this.eSSync.startPosSyncLoop();
  }

  stopLeaderMove(): void {
    if (this.leader.figure) MovementSystem.stopNavMove(this.leader.figure);
    this.eSSync.stopPosSyncLoop();
  }

  /** Leads straight on, whatever the leader was on his way to. */
  goStraight(degree: number): void {
    const { figure } = this.leader;
    if (!figure) return;
    this.dropWalk();
    this.isInPlayerCtrl = true;
    MovementSystem.setDirMove(figure, degree);
  }

  stopStraight(): void {
    this.isInPlayerCtrl = false;
    if (this.leader.figure) MovementSystem.stopDirMove(this.leader.figure);
    this.eSSync.stopPosSyncLoop();
  }

  gotoNPC(npcId: number, gotoEndCb: () => void): void {
    ELog.w(`走向npc:${npcId}`);
    const [place] = MapUtitl.ins.getPointsById(this.map.id ?? 0, npcId);
    if (place) this.gotoTarPos(place, gotoEndCb);
    else ELog.e(`地图:${this.map.id},没有这个npc:${npcId}`);
  }

  /** Leads the leader next to a place. Any view that opens on the way stops him, and nothing comes of it. */
  gotoTarPos(pos: Readonly<IPos> | undefined, gotoEndCb: () => void): void {
    const from = this.leader.getLeaderPos();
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

  /** Says what the next walk is for; what an earlier one was for is forgotten. */
  setOut(onArrival: () => void): void {
    this.dropWalk();
    this.onArrival = onArrival;
    onEntityNavEnd.add(this.onNavEnd, this);
  }

  /** Nothing happens any more when the leader arrives. */
  dropWalk(): void {
    onEntityNavEnd.remove(this.onNavEnd, this);
    this.onArrival = undefined;
    this.isInPlayerCtrl = false;
    m.gEventMgr.off(UI_SHOWED_EVENT_KEY, this.stopGoto, this);
  }

  private onNavEnd(id: number | undefined): void {
    if (id !== this.leader.figure?.id) return;
    const { onArrival } = this;
    this.dropWalk();
    onArrival?.();
  }

  private stopGoto({ typeKey }: GlobalEvents[typeof UI_SHOWED_EVENT_KEY]): void {
    const view = typeKey && !passing.includes(typeKey) ? m.uiMgr.sigUICache.get(typeKey) : undefined;
    if (!view || view.layerType === LayerType.EffectLayer) return;
    ELog.w('----------停止走向npc');
    this.dropWalk();
    this.stopLeaderMove();
  }

  /** The place beside another one that is nearest to the leader, as far as one can stand there. */
  private nextTo(pos: Readonly<IPos>, from: Readonly<IPos>): IPos {
    const straight = Math.atan2(from.y - pos.y, from.x - pos.x);
    const places = turns.map((turn) => ({
      x: round(pos.x + Math.cos(straight + turn) * besides, 3),
      y: round(pos.y + Math.sin(straight + turn) * besides, 3),
    }));
    const [nearest = pos] = places;
    return places.find((place) => this.isOpen(place)) ?? nearest;
  }

  /** Where one gets to on the straight way to a point: closed ground and the edge of the map stop everybody. */
  private before(point: Readonly<IPos>, from: Readonly<IPos>): Readonly<IPos> {
    const [dx, dy] = [from.x - point.x, from.y - point.y];
    const steps = Math.ceil(Math.hypot(dx, dy) / stride);
    for (let step = 0; step < steps; step++) {
      const at = { x: point.x + (dx * step) / steps, y: point.y + (dy * step) / steps };
      if (this.isOpen(at)) return at;
    }
    return from;
  }

  private isOpen({ x, y }: Readonly<IPos>): boolean {
    return MapUtitl.ins.checkCanMove(x, y, this.map.id ?? 0);
  }
}
