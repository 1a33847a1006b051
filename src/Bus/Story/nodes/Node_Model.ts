/*
 * Builds an entity for a model node, adds it to the world and caches it under its id, where
 * getIEntities finds it for the other nodes. An id without cached actors falls back on those of
 * the fight. The cache owns what stories made: onDestroy and deleteIEntities take it out of the
 * world. Enemies borrowed from the fight are kept apart in unCache, and onReset shows them and
 * lets them move again.
 */
import { HUD_TYPE } from '#src/Bus/Battle/ECS/Comps/RoleHUDComp';
import { RoleStateComp } from '#src/Bus/Battle/ECS/Comps/RoleStateComp';
import { ROLE_TYPE } from '#src/Bus/Battle/ECS/Comps/ShownInfo';
import { TransformComp } from '#src/Bus/Battle/ECS/Comps/TransformComp';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { EntityCreator } from '#src/Bus/Battle/ECS/EntityCreator';
import { AnimType } from '#src/Bus/D3/modelNames';
import { type NodeID, ownHero, type StoryNode } from '#src/Its/StoryFile';
import type { Component, IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { releaseCamera } from '../followed';
import { Node_Base } from './Node_Base';

type ModelNode = StoryNode<typeof NodeID.MODEL>;

/** Brings the actors in, and finds them for all others. */
export class Node_Model extends Node_Base<typeof NodeID.MODEL> {
  /** Actors by the ids of their nodes; several may share one. */
  private readonly cache = new Map<number, IEntity[]>();
  /** Fighters who act in the story too. */
  private readonly unCache = new Set<IEntity>();
  /** The leader of a fight plays the hero. */
  private mainRole = false;

  /**
   * Turns true as a side effect of a lookup, when heroes() falls back on the leader of the fight.
   */
  get isUseMainRole(): boolean {
    return this.mainRole;
  }

  /** Who goes by an id. Without an actor the hero is the leader, and anybody else the first enemy of the fight. */
  getIEntities(id: number): readonly IEntity[] {
    // A cached actor goes before the fallbacks, even for the hero's id.
    const actors = this.cache.get(id);
    if (actors) return actors;
    return id === ownHero ? this.heroes() : this.enemies();
  }

  /**
   * The cache itself, not a copy, and without the fallbacks of getIEntities.
   */
  getAllIEntities(): ReadonlyMap<number, readonly IEntity[]> {
    return this.cache;
  }

  /** Takes actors out of the world. */
  deleteIEntities(id: number): void {
    const actors = this.getIEntities(id);
    if (actors.length === 0) ELog.e(`没有找到销毁id: ${id}`);
    for (const actor of [...actors]) this.remove(actor);
    // Later lookups of this id use the fallbacks again.
    this.cache.delete(id);
  }

  override onReset(): void {
    for (const { node, [EAFCompType.Transform]: place } of this.unCache) {
      if (node) node.active = true;
      if (place) place.stopUpdate = false;
    }
    this.unCache.clear();
  }

  override onDestroy(): void {
    for (const actor of [...this.cache.values()].flat()) this.remove(actor);
    this.cache.clear();
    // Borrowed enemies aren't in the cache, so they are given back and not destroyed.
    this.onReset();
  }

  protected execute(node: ModelNode): void {
    const { mon_id, coordinate, towards_coordinate } = node.props;
    const { world } = m.ecsCtrl;
    // The hero is built from the player's first role, anybody else from the monster table; without
    // either there are no parts and the node is skipped.
    const parts = mon_id === ownHero ? heroParts(node) : monsterParts(node);
    const actor = parts && world?.addEntityToWorld(parts);
    if (!world || !actor) {
      this.skip(node);
      return;
    }
    // Story files mirror the x axis, so a turn about y changes its sign too: 90 becomes -90. The
    // height is set apart, as placeOf gives a flat place.
    TransformComp.setTransRot(actor, -towards_coordinate[1]);
    TransformComp.setCustomHeight(actor, coordinate[1]);
    RoleStateComp.enableShowEntity(world, [actor]);
    // A new list in place of a push: one handed out earlier, such as that of a walk under way,
    // doesn't grow.
    this.cache.set(mon_id, [...(this.cache.get(mon_id) ?? []), actor]);
    // By now the actor is cached, so the nodes that follow can find him.
    this.complete(node);
  }

  private heroes(): IEntity[] {
    const leader = m.ecsCtrl.getLeader();
    // A leader whose model isn't there is passed over for the leader of the fight.
    if (leader?.node) return [leader];
    const fighter = m.ecsCtrl.getFightLeader();
    if (fighter) {
      this.mainRole = true;
      return [fighter];
    }
    // Last comes the actor whose id the story keeps under 'id'; an unset value becomes NaN and
    // gives an empty list.
    return this.cache.get(Number(m.story_m.getValue('id'))) ?? [];
  }

  private enemies(): IEntity[] {
    const enemy = m.ecsCtrl.getMonsterEnemy();
    if (!enemy) return [];
    // Noted for onReset; a set takes repeated lookups of the same enemy once.
    this.unCache.add(enemy);
    return [enemy];
  }

  private remove(actor: IEntity): void {
    // First the camera lets go, so that it isn't left following a destroyed actor.
    releaseCamera(actor);
    if (actor.node) actor.node.active = true;
    m.ecsCtrl.world?.destroyEntity(actor);
  }
}

/**
 * For example, [3, 1, 5] becomes x -3 and y 5; the 1 is the height.
 */
const placeOf = ({ props: { coordinate } }: ModelNode): IPos => ({ x: -coordinate[0], y: coordinate[2] });

function heroParts(node: ModelNode): Component[] | undefined {
  const hero = m.role_m.getRoleByIndex(0);
  if (!hero) {
    ELog.e('Node_Model.execute -> 当前没有主角信息 ', ownHero);
    return undefined;
  }
  const info = { heroId: hero.h_id, clasId: hero.role_id };
  return EntityCreator.getBaseRoleComps(hero.role_id, placeOf(node), AnimType.idle, ROLE_TYPE.HERO, info);
}

function monsterParts(node: ModelNode): Component[] | undefined {
  const { mon_id } = node.props;
  const row = m.st.getMoster(mon_id);
  if (!row) {
    ELog.e('Node_Model.execute -> 怪物表未查找到id: ', mon_id);
    return undefined;
  }
  // nobody wears a name plate in a story
  const nameless = { ...row, monstername: '', lv: 0 };
  const parts = EntityCreator.buildNPCEntity(nameless, placeOf(node), HUD_TYPE.FIGHTER);
  return parts && [...parts, new RoleStateComp()];
}
