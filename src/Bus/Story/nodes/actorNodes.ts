/*
 * Carries out short orders to actors, whom getIEntities finds by their ids. Most do their work and
 * complete within the same call; a bubble runs on the timers of Node_Timed and completes later.
 * Missing actors don't hold a story up, as the nodes complete without them. The order inside a
 * node matters, since completing it begins what follows at once.
 */
import { Vector3 } from '#d3';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { RoleHUDUIView } from '#src/Bus/Battle/ECS/Huds/RoleHUDUIView';
import { MovementSystem } from '#src/Bus/Battle/ECS/Systems/MovementSystem';
import { SkillEffectPlayer } from '#src/Bus/Battle/skillEffects/SkillEffectPlayer';
import type { NodeID, StoryNode } from '#src/Its/StoryFile';
import { Node_Base } from './Node_Base';
import { makeMover } from './Node_Move';
import { Node_Timed } from './Node_Time';

/** Has an effect play on actors. */
export class Node_Effect extends Node_Base<typeof NodeID.EFFECT> {
  protected execute(node: StoryNode<typeof NodeID.EFFECT>): void {
    const { bind_id, effectName: url, bindName, duration } = node.props;
    // Actors without a model yet are left out; if nobody remains, the node is skipped.
    const models = m.story_m.getIEntities(bind_id).flatMap((actor) => actor.node ?? []);
    if (models.length === 0) {
      this.skip(node);
      return;
    }
    // The story gives seconds, the player takes ms: 1.5 becomes 1500.
    const effect = { type: 'bindnode_ef', url, bindNodeName: bindName, dur: duration * 1000 } as const;
    for (const model of models) {
      // A model without the named point still shows the effect, just not bound to it.
      if (model.linkAvatarNode(bindName)) SkillEffectPlayer.playBindNodeEf(effect, model);
      else SkillEffectPlayer.playEf(effect, model);
    }
    // What follows doesn't wait for the effect to end.
    this.complete(node);
  }
}

/** Actors say something over their heads; what follows begins once for each of them. */
export class Node_Bubble extends Node_Timed<typeof NodeID.BUBBLE> {
  protected execute(node: StoryNode<typeof NodeID.BUBBLE>): void {
    const { mon_id, text, duration } = node.props;
    const actors = m.story_m.getIEntities(mon_id);
    if (actors.length === 0) {
      ELog.e(`没有找到目标对象: ${mon_id}`);
      // With nobody to speak there will be no timer to complete the node, so it is done here; the
      // loop below then has nothing to do.
      this.complete(node);
    }
    // bubbles belong to the name plates
    m.ecsCtrl.showHud();
    for (const actor of actors) {
      let isSaid = false;
      // Runs in each frame before the timer is checked for its end, so setting elapsed to 0 puts
      // the end off. If he talks for 3 s more and the duration is 2, the node completes after
      // about 5 s.
      const say = () => {
        const hud = actor[EAFCompType.RoleHUDComp]?.uiCtrl;
        // Without a ready name plate the time runs on, and the node completes after its duration
        // with nothing said.
        if (isSaid || !(hud instanceof RoleHUDUIView) || !hud.isInited) return;
        // its time begins when he has said what he was saying
        timer.elapsed = 0;
        if (hud.isTalking) return;
        hud.initDialogMsg([text], duration);
        hud.showDialogMsg();
        isSaid = true;
      };
      // say() uses this timer before its declaration, which works because frames call it later.
      const timer = this.createTimer(duration, () => this.complete(node), say);
    }
  }
}

/** Nothing of its own: fights begin after their story. */
export class Node_Battle extends Node_Base<typeof NodeID.BATTLE> {
  protected execute(node: StoryNode<typeof NodeID.BATTLE>): void {
    this.complete(node);
  }
}

/** Takes actors out of the scene. */
export class Node_Destroy extends Node_Base<typeof NodeID.DESTROY> {
  protected execute(node: StoryNode<typeof NodeID.DESTROY>): void {
    // The actors are gone before the nodes that follow look for them.
    for (const id of node.props.mon_id) m.story_m.deleteIEntities(id);
    this.complete(node);
  }
}

/** Hides actors, or shows them again. */
export class Node_Hide extends Node_Base<typeof NodeID.HIDEMODEL> {
  protected execute(node: StoryNode<typeof NodeID.HIDEMODEL>): void {
    const { id: ids, op } = node.props;
    for (const { node: model } of ids.flatMap((id) => m.story_m.getIEntities(id))) {
      // An op of 0 shows the model, another value hides it.
      if (model) model.active = op === 0;
    }
    this.complete(node);
  }
}

/** Hangs one actor on another. */
export class Node_Bind extends Node_Base<typeof NodeID.BIND> {
  protected execute(node: StoryNode<typeof NodeID.BIND>): void {
    const { targetID, followID, bindingName, offsetPos, offsetEular } = node.props;
    // Of several actors with one id, the first carries and the first is carried.
    const carrier = m.story_m.getIEntities(targetID)[0]?.node;
    const [carried] = m.story_m.getIEntities(followID);
    const sprite = carried?.node?.sp;
    if (!carrier) ELog.e(`没有找到目标对象: ${targetID}`);
    else if (!carried || !sprite) ELog.e(`没有找到跟随对象: ${followID}`);
    else {
      // Speed 0 counts just for an actor who had no legs.
      makeMover(carried, 0);
      MovementSystem.stopTarMove(carried, true);
      // A bind node of that name goes before a helper.
      const point = carrier.getBindNodeSp(bindingName) ?? carrier.helperMap.get(bindingName);
      if (point) point.addChild(sprite);
      else ELog.e(`没有找到绑点:${bindingName}, 绑定对象：${carrier.sp.name}`);
      // Set after addChild, because local values count from the new parent. The x axis is mirrored
      // and the yaw turned by half: [10, 30, 0] becomes -10, 150, 0.
      sprite.localPosition = new Vector3(-offsetPos[0], offsetPos[1], offsetPos[2]);
      sprite.localRotation = new Vector3(-offsetEular[0], 180 - offsetEular[1], offsetEular[2]);
    }
    this.complete(node);
  }
}
