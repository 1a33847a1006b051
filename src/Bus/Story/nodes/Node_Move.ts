/*
 * Moves the actors of an id along a track, driven by a timer, or lets MovementSystem walk them to
 * a goal and hears of their arrival through onEntityMoveEnd. A track drops the walk of the same id
 * and a walk stops its track, and a move ended this way doesn't begin what follows it. onAwake has
 * to come first, as it joins the frame loop and binds the event; onDestroy undoes both.
 */
import { gameClock } from '#engine';
import { TransformComp } from '#src/Bus/Battle/ECS/Comps/TransformComp';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { EntityCreator } from '#src/Bus/Battle/ECS/EntityCreator';
import { MovementSystem, onEntityMoveEnd } from '#src/Bus/Battle/ECS/Systems/MovementSystem';
import { NodeID, ownHero, type StoryNode, type StoryTrack } from '#src/Its/StoryFile';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { Tracking } from '../curves';
import { Node_Timed, type StoryTimer } from './Node_Time';
import { findTrack, objectTracks } from './trackFiles';

type MoveNode = StoryNode<typeof NodeID.MOVE>;

const radius = 2;
/** ms after which the clip of a move begins. */
const clipDelay = 100;
/**
 * The id of the attribute that holds the speed, not a speed.
 */
const moveSpeed = 11023;

/** Has actors walk, or moves them along a track. */
export class Node_Move extends Node_Timed<typeof NodeID.MOVE> {
  /** Walks under way, by the ids of the actors. */
  private readonly walks = new Map<
    number,
    { readonly node: MoveNode; readonly actors: readonly IEntity[] }
  >();
  /**
   * Timers of the tracks by the ids of the actors, so that a walk can stop one.
   */
  private readonly tracks = new Map<number, StoryTimer>();

  override onAwake(): void {
    super.onAwake();
    // Removed first, so that a second story without an onDestroy in between doesn't have moveEnd
    // run twice.
    onEntityMoveEnd.remove(this.moveEnd, this);
    onEntityMoveEnd.add(this.moveEnd, this);
  }

  /** The hero walks as fast as ever, on the ground. */
  override onReset(): void {
    const [hero] = m.story_m.getIEntities(ownHero);
    const motion = hero?.[EAFCompType.Motion];
    // a newcomer has no hero yet
    const classId = m.role_m.getRoleByIndex(0)?.role_id;
    // Without a class or its row the list is empty, and the speed stays as it is.
    const { attribute = [] } = (classId && m.st.GetHeroData(classId)) || {};
    const speed = attribute.find(([id]) => id === moveSpeed)?.[1];
    if (motion && speed) motion.speed = speed;
    const place = hero?.[EAFCompType.Transform];
    if (!place) return;
    place.stopUpdate = false;
    place.isJump = false;
  }

  override onDestroy(): void {
    super.onDestroy();
    onEntityMoveEnd.remove(this.moveEnd, this);
    // The clips that still wait are registered under their node.
    for (const { node } of this.walks.values()) gameClock.clearAll(node);
    this.walks.clear();
    this.tracks.clear();
  }

  /** The first of several who come ends the walk. */
  moveEnd(id: number): void {
    for (const [actorId, { node, actors }] of this.walks) {
      // The event names one entity, while walks are kept by the id that several actors may share.
      const actor = actors.find((one) => one.id === id);
      if (actor) this.arrive(actorId, node, actor);
    }
  }

  protected execute(node: MoveNode): void {
    const { mon_id, traceName, act_name } = node.props;
    const actors = m.story_m.getIEntities(mon_id);
    const track = traceName ? findTrack(objectTracks, traceName) : undefined;
    // A named track that isn't found doesn't turn into a walk; the node completes at once.
    if (actors.length === 0 || (traceName && !track)) {
      this.complete(node);
      return;
    }
    if (act_name) {
      // Registered under the node, so complete() can call it off: whoever arrives after 60 ms
      // doesn't start the clip.
      gameClock.once(clipDelay, node, () => {
        // Without a child this node begins nothing when it completes.
        const props = { mon_id, clipname: act_name, loop: 1 };
        m.story_m.parseData({ type: NodeID.ANIMATOR, props });
      });
    }
    if (track) this.follow(node, track, actors);
    else this.walk(node, actors);
  }

  /** Whoever has arrived doesn't begin to run any more. */
  protected override complete(node: Pick<StoryNode, 'child'>): void {
    gameClock.clearAll(node);
    super.complete(node);
  }

  private follow(node: MoveNode, track: StoryTrack, actors: readonly IEntity[]): void {
    const { mon_id, speed = 0 } = node.props;
    // An arrival of that walk no longer counts.
    this.walks.delete(mon_id);
    for (const actor of actors) {
      makeMover(actor, speed);
      MovementSystem.stopTarMove(actor, true);
    }
    // Gathered once: an actor whose model isn't there yet takes no part in this run.
    const sprites = actors.flatMap((actor) => actor.node?.sp ?? []);
    const tracking = new Tracking(track, sprites);
    const run = this.createTimer(
      track.time,
      () => this.complete(node),
      (elapsed) => tracking.show(elapsed),
    );
    this.tracks.set(mon_id, run);
  }

  private walk(node: MoveNode, actors: readonly IEntity[]): void {
    const { mon_id, coordinate: [x, height, z] = [0, 0, 0], speed = 0, zhuaDi } = node.props;
    // Otherwise the track would go on writing positions against the walk.
    this.destroyTimer(this.tracks.get(mon_id));
    // Has to stand before the loop, since arrive() looks the walk up and may be called from it.
    this.walks.set(mon_id, { node, actors });
    const to = { x: -x, y: z };
    for (const actor of actors) {
      makeMover(actor, speed);
      MovementSystem.stopTarMove(actor);
      // Set here too, because makeMover leaves those who already have legs as they are.
      const motion = actor[EAFCompType.Motion];
      if (motion) motion.speed = speed;
      if (zhuaDi) TransformComp.uneableCustomHeight(actor);
      else TransformComp.setCustomHeight(actor, height);
      const at = actor[EAFCompType.Transform];
      // Whoever stands at the goal arrives without a step. The others still set out, but the walk
      // is over for the story.
      if (at?.x === to.x && at.y === to.y) this.arrive(mon_id, node, actor);
      else MovementSystem.setLookTarMove(actor, to);
    }
  }

  private arrive(actorId: number, node: MoveNode, actor: IEntity): void {
    // Lets a walk complete once, and ignores one that a newer walk of the same id has replaced.
    if (this.walks.get(actorId)?.node !== node) return;
    // Deleted before complete(), which may begin a new walk under the same id.
    this.walks.delete(actorId);
    const { towards_coordinate } = node.props;
    if (towards_coordinate) TransformComp.setTransRot(actor, -towards_coordinate[1]);
    this.complete(node);
  }
}

/** Gives somebody legs who has none. */
export function makeMover(actor: IEntity, speed: number): void {
  // Existing legs keep their speed; the speed given counts for new ones.
  if (actor[EAFCompType.Motion]) return;
  const at = actor[EAFCompType.Transform] ?? { x: 0, y: 0 };
  for (const part of EntityCreator.getMovementComps(speed, radius, at, m.story_m.mapid)) {
    m.ecsCtrl.world?.addComp(actor, part);
  }
}
