import { gameClock } from '#engine';
import type { AnimModelCtrl } from '#src/Bus/D3/AnimModelCtrl';
import { Effect3DSprite } from '#src/Bus/D3/Effect3DSprite';
import { EFFECT_LAYER } from '#src/Bus/D3/YD3Mgr';
import { General } from '#src/Const/General';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IEffectItem } from '../ECS/Comps/SkillState';
import { getRealEffectUrl } from '../fightData/skillItems';
import { after } from './placed';
import { playTogether } from './playing';

/** Hangs an effect on a bone, which it follows. */
export function playBindNodeEf(item: IEffectItem, model: AnimModelCtrl): number | undefined {
  return play(item, model, (effect, node) => {
    effect.setEffectLayer(EFFECT_LAYER);
    if (!model.linkSpToAvatarNode(node, effect.sp)) model.d3Model?.addChild(effect.sp);
  });
}

/** Shows an effect where a point of a model is now; it goes with the model. */
export function playEf(item: IEffectItem, model: AnimModelCtrl): void {
  play(item, model, (effect, node) => {
    model.sp.addChild(effect.sp);
    effect.Pos = model.getHelperPos(node);
  });
}

/** Somebody falls. The first one of all falls without it: the file is still to come. */
export function playDeadEffect({ node }: IEntity): void {
  const [url] = m.st.generalCfgItem(General.deathEffect)?.remark?.split(',') ?? [];
  if (!node || !url) return;
  const path = getRealEffectUrl(url);
  if (m.gPoolMgr.hasCreateFunc(path)) {
    playEf({ type: 'bindnode_ef', url, bindNodeName: 'effecthit', dur: 1000 }, node);
  } else {
    m.yd3Mgr.readyPool(path, Effect3DSprite, () => {});
  }
}

function play(
  { url, bindNodeName, delay = 0, dur = 0 }: IEffectItem,
  model: AnimModelCtrl,
  hang: (effect: Effect3DSprite, node: string) => void,
): number | undefined {
  if (!bindNodeName) ELog.e('绑点特效，绑点名为空，请改正配置');
  else if (!url) ELog.e('绑点特效，资源名为空');
  if (!bindNodeName || !url || dur <= 0) return undefined;
  const effect = m.gPoolMgr.get<Effect3DSprite>(getRealEffectUrl(url));
  if (!effect) {
    ELog.e(`实例化特效失败，url:${url}`);
    return undefined;
  }
  hang(effect, bindNodeName);
  model.holdEffect(effect);
  after(delay, effect, () => {
    effect.active = true;
  });
  gameClock.once(delay + dur, effect, () => m.gPoolMgr.free(effect));
  return playTogether([effect]);
}
