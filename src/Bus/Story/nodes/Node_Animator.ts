/*
 * Plays a clip on the actors of an id or, if the id is storyCamera, on the camera. Actors are
 * given their clip and the node completes at once, so what follows runs beside it. The camera's
 * node waits for the end of its clip and a short pause. Nodes without actors, camera or animator
 * are skipped.
 */
import { Animator, Vector3 } from '#d3';
import { realClock } from '#engine';
import { AnimComp } from '#src/Bus/Battle/ECS/Comps/AnimComp';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { AnimType } from '#src/Bus/D3/modelNames';
import { type NodeID, ownHero, type StoryNode, storyCamera } from '#src/Its/StoryFile';
import { cameraSounds } from '../cameraSounds';
import { Node_Base } from './Node_Base';

type AnimatorNode = StoryNode<typeof NodeID.ANIMATOR>;

/** ms between the end of a camera's clip and what follows. */
const pause = 100;
/**
 * Shared by the camera nodes: the origin of the parent, and a half turn about y.
 */
const middle = new Vector3();
const turned = new Vector3(0, 180, 0);

/** Has actors or the camera play a clip. */
export class Node_Animator extends Node_Base<typeof NodeID.ANIMATOR> {
  /** Whoever acted in the story and in the fight stands as he did before. */
  override onReset(): void {
    if (!m.story_m.isUseMainRole) return;
    this.play(ownHero, AnimType.idle, true);
  }

  protected execute(node: AnimatorNode): void {
    const { mon_id, clipname, loop } = node.props;
    // The id may come as text, and the strict comparisons with storyCamera and ownHero need a
    // number.
    const id = Number(mon_id);
    if (id === storyCamera) {
      this.moveCamera(node);
      return;
    }
    if (m.story_m.getIEntities(id).length === 0) {
      this.skip(node);
      return;
    }
    this.play(id, clipname, Boolean(loop));
    this.complete(node);
  }

  private play(id: number, clip: string, loop: boolean): void {
    const actors = m.story_m.getIEntities(id);
    // a model that is still on its way plays the clip when it comes
    const first = actors.findIndex(({ node }) => !node || node.hasAnim(clip));
    // Reached if the list is empty, or if everybody's model is there and lacks the clip.
    if (first < 0) {
      const who = id === ownHero ? '主角' : `怪物id： ${id}， `;
      ELog.e(`${who}没有${clip}动画`, actors[0]?.[EAFCompType.ModelShowComp]?.modelRes);
      return;
    }
    for (const actor of actors.slice(first)) {
      const state = actor.node?.getAnimState(clip);
      if (state) state.loop = loop;
      AnimComp.setEntityAnimType(actor, clip, true);
    }
  }

  private moveCamera(node: AnimatorNode): void {
    const { clipname, coordinate, towards_coordinate } = node.props;
    const camera = m.story_m.getCamera();
    // The animator sits on the camera itself or two levels above it.
    const animator = camera?.getScript(Animator) ?? camera?.parent?.parent?.getScript(Animator);
    if (!camera || !animator) {
      this.skip(node);
      return;
    }
    const state = animator.states.get(clipname);
    if (state) {
      state.loop = false;
      // A clip that is left for another reason than its end doesn't begin what follows. The pause
      // runs on realClock, apart from gameClock, whose scale stories change.
      state.onExit = (how) => {
        if (how === 'ended') realClock.once(pause, node, () => this.complete(node));
      };
      animator.play(clipname);
      const sound = cameraSounds[clipname];
      if (sound) m.audioMgr.playSound(sound);
    } else {
      ELog.e(`没有找到${clipname}摄像机动画`);
      this.complete(node);
    }
    // Just the presence of the two props counts, not their numbers.
    if (coordinate) camera.localPosition = middle;
    if (towards_coordinate) camera.localRotation = turned;
  }
}
