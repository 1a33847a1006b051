import { gameClock } from '#engine';
import type { vorlane_pt } from '#messages';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { CollisionUtil } from '#src/Torv/TorvCore/utils/CollisionUtil';
import { getClientPosByMapPos, type IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { MOTION_STATE } from '../ECS/Comps/MotionComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { ROLE_STATE, RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { TransformComp } from '../ECS/Comps/TransformComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { getTarRotation } from '../ECS/facing';
import { MovementSystem } from '../ECS/Systems/MovementSystem';
import { type IFighterCfg, usualSpeed } from '../fightData/fighterCfgs';
import type { FigureMaker } from './FigureMaker';
import type { FigureWorld } from './FigureWorld';
import type { Leader } from './Leader';

/** Figures of players that are drawn, the player's own among them. */
const MAX_SHOW_PLAYER_COUNT = 7;
/** Milliseconds between two reports of where the leader is. */
const uploadPeriod = 100;
/** Frames between two choices of who is drawn. */
const markPeriod = 5;
/** Map units along each axis. */
const seeRange = 10;
/** Shorter ways are not worth a walk; squared. */
const leastMove = 0.3;
/** How far others go on in a cell; within `leastMove`, and within the cell. */
const headway = 0.45;
/** Whoever is drawn already seems so much nearer, so that two at a distance don't take turns. */
const keepsPlace = 1.5;

type SceneRole = vorlane_pt.Pt_SenceRole;

/** Tells other players where the leader goes, and shows those who are around him. */
export class EntitySync {
  /** Figures of other players by their ids; those who have gone wait to be used again. */
  private readonly shown = new Map<number, IEntity>();
  private readonly unshown = new Map<number, IEntity>();
  /** Who is around as the server has told it, also while a map was loading. */
  sceneRoles: readonly SceneRole[] | undefined;
  private lastSyncPos: IPos | undefined;
  private isInMap = false;
  private isInitListenSync = false;

  constructor(
    private readonly figures: FigureWorld,
    private readonly maker: FigureMaker,
    private readonly leader: Leader,
  ) {}

  /** Where the others are who are drawn. */
  get places(): IPos[] {
    return [...this.shown.values()].flatMap((figure) => {
      const at = figure[EAFCompType.Transform];
      return at ? { x: at.x, y: at.y } : [];
    });
  }

  /** Models of those who are around, and of what they drive, as far as the server has told by now. */
  get models(): string[] {
    const models = (this.sceneRoles ?? []).flatMap(({ role_info }) => {
      const mount = m.st.getRideItem(role_info?.ride_id)?.ride_mode_id;
      return [m.st.GetHeroModelRes(role_info?.hero_id), mount && m.st.getModelRes(mount)];
    });
    return models.flatMap((path) => path || []);
  }

  /** Hears who is there, once. */
  initListenSync(): void {
    if (this.isInitListenSync) return;
    this.isInitListenSync = true;
    hear(10130002, (push) => this.onSceneRoles(push));
    hear(10130004, (push) => this.onMove(push));
    hear(10130006, ({ uid }) => this.onLeave(uid));
  }

  /** Shows who is around, and tells where the leader has come in. */
  enter(): void {
    gameClock.everyFrame(this, this.updateShowLoop, markPeriod);
    this.activeInMap();
    this.lastSyncPos = undefined;
    this.posSyncLoop();
  }

  leave(): void {
    this.unActiveInMap();
    gameClock.clear(this, this.updateShowLoop);
    for (const uid of [...this.shown.keys()]) this.freeOtherPlayer(uid);
  }

  activeInMap(): void {
    this.isInMap = true;
    this.onSelfCross();
  }

  unActiveInMap(): void {
    this.isInMap = false;
  }

  startPosSyncLoop(): void {
    gameClock.loop(uploadPeriod, this, this.posSyncLoop);
  }

  /** The others see him go on to where he stops. */
  stopPosSyncLoop(): void {
    if (this.isInMap) this.posSyncLoop();
    gameClock.clear(this, this.posSyncLoop);
  }

  private posSyncLoop(): void {
    const pos = this.leader.getLeaderPos();
    if (!pos || (pos.x === this.lastSyncPos?.x && pos.y === this.lastSyncPos.y)) return;
    this.lastSyncPos = pos;
    m.netMgr.request(10130004, { x: Math.floor(Math.abs(pos.x)), y: Math.floor(Math.abs(pos.y)) });
  }

  private onSceneRoles({ sence_roles }: vorlane_pt.Sc_10130002): void {
    this.sceneRoles = sence_roles;
    if (this.isInMap) this.onSelfCross();
  }

  private onMove(push: vorlane_pt.Sc_10130004): void {
    this.note(push);
    if (!this.isInMap) return;
    const { pos, sence_role } = push;
    if (pos) this.onPlayerPosUpdate(pos);
    else if (sence_role) this.onPlayerInfoUpdate(sence_role);
  }

  /** Keeps the list as things are: the server tells of each one only once. */
  private note({ pos, sence_role: role }: vorlane_pt.Sc_10130004): void {
    const roles = this.sceneRoles;
    if (!roles) return;
    if (pos) this.sceneRoles = roles.map((one) => (one.uid === pos.uid ? { ...one, ...pos } : one));
    else if (role) this.sceneRoles = [...roles.filter(({ uid }) => uid !== role.uid), role];
  }

  private onLeave(uid: number): void {
    this.sceneRoles = this.sceneRoles?.filter((role) => role.uid !== uid);
    this.freeOtherPlayer(uid);
  }

  /** Shows whom the last list names, and nobody else; a list of the player alone tells of him only. */
  private onSelfCross(): void {
    const { sceneRoles } = this;
    if (!sceneRoles) return;
    for (const role of sceneRoles) this.onPlayerInfoUpdate(role);
    if (sceneRoles.length === 1 && sceneRoles[0]?.uid === m.YMain.plyId) return;
    const listed = new Set(sceneRoles.map(({ uid }) => uid));
    for (const uid of [...this.shown.keys()]) if (!listed.has(uid)) this.freeOtherPlayer(uid);
  }

  private onPlayerInfoUpdate(role: SceneRole): void {
    const { uid, role_info } = role;
    if (!role_info) return;
    const isOwn = uid === m.YMain.plyId;
    const figure = isOwn ? this.leader.figure : this.showOtherPlayer(role, role_info);
    if (!figure) return;
    if (isOwn) RoleInfoComp.updatePet(figure, role_info.pet);
    RoleInfoComp.updateShowInfo(figure, toFighterCfg(role_info));
    RoleInfoComp.updateRide(figure, role_info.ride_id);
    const motion = figure[EAFCompType.Motion];
    if (motion) motion.speed = role_info.move_speed || usualSpeed;
  }

  /** Moves somebody who is there, or brings him in. */
  private showOtherPlayer(role: SceneRole, info: vorlane_pt.Pt_SenRoleMsg): IEntity | undefined {
    const { uid } = role;
    const present = this.shown.get(uid);
    if (present) {
      if (this.isOutOfSight(role)) this.freeOtherPlayer(uid);
      else this.onPlayerPosUpdate(role);
      return present;
    }
    const at = { x: -role.x, y: role.y };
    const figure = this.unshown.get(uid) ?? this.maker.buildPlayerEntity(toFighterCfg(info), at);
    if (!figure) return undefined;
    this.unshown.delete(uid);
    this.shown.set(uid, figure);
    RoleStateComp.setEntityStateType(figure, ROLE_STATE.SAFE);
    MovementSystem.resetEntityMotionAndTrans(figure, at);
    // whether he is drawn is told by the next choice
    this.mark(figure, false);
    return figure;
  }

  private onPlayerPosUpdate({ uid, x, y }: Readonly<IPos & { uid: number }>): void {
    const figure = this.shown.get(uid);
    const trans = figure?.[EAFCompType.Transform];
    const to = getClientPosByMapPos({ x, y });
    if (!figure || !trans || CollisionUtil.getDisPow(to, trans) < leastMove) return;
    MovementSystem.setLookTarMove(figure, beyond(trans, to));
    TransformComp.setTransRot(figure, getTarRotation(trans, to));
  }

  private freeOtherPlayer(uid: number): void {
    const figure = this.shown.get(uid);
    if (!figure) return;
    this.shown.delete(uid);
    this.unshown.set(uid, figure);
    // nobody walks him until he comes back
    MovementSystem.setMotionState(figure, MOTION_STATE.NONE);
    this.mark(figure, false);
  }

  /** Has the nearest ones drawn; of equally near ones those with the lower ids. */
  private updateShowLoop(): void {
    const leader = this.leader.getLeaderPos();
    if (!leader) return;
    const distance = (figure: IEntity): number => {
      const { [EAFCompType.Transform]: trans, [EAFCompType.ModelShowComp]: model } = figure;
      return trans
        ? Math.sqrt(CollisionUtil.getDisPow(leader, trans)) - (model?.canShow ? keepsPlace : 0)
        : 0;
    };
    const byDistance = [...this.shown]
      .map(([uid, figure]) => ({ uid, figure, distance: distance(figure) }))
      .sort((a, b) => a.distance - b.distance || a.uid - b.uid);
    for (const [place, { figure }] of byDistance.entries())
      this.mark(figure, place < MAX_SHOW_PLAYER_COUNT - 1);
  }

  /** Whoever isn't drawn has neither model nor name plate. */
  private mark(figure: IEntity, isDrawn: boolean): void {
    const { [EAFCompType.RoleState]: state, [EAFCompType.ModelShowComp]: model } = figure;
    if (state) state.unableShow = !isDrawn;
    const { world } = this.figures;
    if (!world || !model || (model.canShow === isDrawn && model.enabled === isDrawn)) return;
    if (isDrawn) RoleStateComp.enableShowEntity(world, [figure]);
    else RoleStateComp.unableShowEntity(world, [figure]);
  }

  private isOutOfSight({ x, y }: Readonly<IPos>): boolean {
    const leader = this.leader.getLeaderPos();
    if (!leader) return false;
    return Math.abs(x - Math.abs(leader.x)) > seeRange || Math.abs(y - Math.abs(leader.y)) > seeRange;
  }
}

/** A little farther than the middle of a cell, so that nobody stops before the next one is told. */
function beyond(from: Readonly<IPos>, to: Readonly<IPos>): IPos {
  const share = headway / Math.sqrt(CollisionUtil.getDisPow(from, to));
  return { x: to.x + (to.x - from.x) * share, y: to.y + (to.y - from.y) * share };
}

/** Another player as maps show him. */
function toFighterCfg(info: vorlane_pt.Pt_SenRoleMsg): IFighterCfg {
  const { hero_id, nickname, hero_lv, title_id, gene_lv, move_speed, wing, pet } = info;
  return {
    isLeader: true,
    campType: 1,
    heroId: hero_id,
    clasId: hero_id,
    heroName: nickname,
    lvl: hero_lv,
    title: m.st.getTitlePath(title_id) ?? '',
    orgName: '',
    attObj: { hp: 100 },
    move_speed: move_speed || usualSpeed,
    fightPower: 0,
    skill_items: [],
    p_skill_items: [],
    geneUnlockId: gene_lv ? String(hero_id * 10_000 + gene_lv) : '',
    wingId: wing,
    petId: pet,
  };
}
