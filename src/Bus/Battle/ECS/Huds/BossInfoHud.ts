import type { Node } from '#engine';
import { BossInfoHudViewLayout } from '#layouts/Scenes/HudViews/BossInfoHudView';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { showHMS } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import type { IMapBossInfo } from '../Comps/ShownInfo';
import { EAFCompType } from '../Const/CompType';
import { BaseHud } from './BaseHud';
import { onClickNPC } from './clicks';

/** `state` of a boss that waits to come back to life. */
const killed = 2;

/** Over a boss that stands on a map: how it is, or when it is back. */
export class BossInfoHud extends BaseHud<BossInfoHudViewLayout> {
  static readonly _name = 'BossInfoHud';
  static readonly layout = BossInfoHudViewLayout;

  override initHud(root: Node, entity: IEntity): void {
    super.initHud(root, entity);
    const info = bossOf(entity);
    if (!info) return;
    this.ui.bossName.text = info.nickName;
    this.ui.bossLv.text = `${info.lvl} 级`;
    this.updateHudInfo(info);
    this.isInited = true;
  }

  override updateView(entity: IEntity): void {
    const info = bossOf(entity);
    if (info) this.updateHudInfo(info);
  }

  override onClick(entity: IEntity): void {
    const info = bossOf(entity);
    if (!info) return;
    ELog.i(`点击了：npcId:${info.npcId},copy_id:${info.copy_id},eId：${entity.id}`);
    onClickNPC.dispatch([entity.id, info]);
  }

  private updateHudInfo({ state, countdownTime, now_hp = 0, maxHp = 0 }: IMapBossInfo): void {
    const { countDownBox, countdownLabel, liveStateLabel, hpBox, hp_bar } = this.ui;
    const isKilled = state === killed;
    countDownBox.visible = isKilled && countdownTime !== undefined;
    liveStateLabel.visible = isKilled;
    hpBox.visible = !isKilled;
    if (isKilled) countdownLabel.text = countdownTime ? showHMS(countdownTime) : '00:00:00';
    else hp_bar.scaleX = Math.min(1, Math.max(0, now_hp / maxHp || 0));
  }
}

function bossOf(entity: IEntity): IMapBossInfo | undefined {
  const info = entity[EAFCompType.RoleInfoComp]?.info;
  return info && 'isNPC' in info ? info : undefined;
}
