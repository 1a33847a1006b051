import { FighterComp } from '../Comps/FighterComp';
import type { HurtInfo, IFighterUIInfo } from '../Comps/RoleInfoComp';

/**
 * Moves the shown health by the hits whose time has come, after so many ms. Answers the health before the last of
 * them; when there was none, as it stands.
 */
export function showHurts(bars: IFighterUIInfo, ms: number): number {
  let before = bars.now_ui_hp;
  const { hurtQueue } = bars;
  if (hurtQueue.length === 0) return before;
  bars.hurtQueue = hurtQueue.filter((entry) => {
    const parts = Array.isArray(entry) ? entry : null;
    const hurt = parts ? parts[0] : entry;
    if (!hurt || Array.isArray(hurt)) return false;
    // a single hit shows a frame after it came
    if (parts ? hurt.delayTime > 0 : hurt.delayTime >= 0) {
      hurt.delayTime -= ms;
      return true;
    }
    before = bars.now_ui_hp;
    show(bars, hurt);
    parts?.shift();
    return Boolean(parts?.length);
  });
  return before;
}

/** Tells when a shown health went to 0, or rose from there. */
export function tellFall(entityId: number, before: number, after: number): void {
  if (before > 0 && after <= 0) FighterComp.onFighterShowDead.dispatch(entityId);
  else if (before <= 0 && after > 0) FighterComp.onFighterShowLife.dispatch(entityId);
}

/** What is no number changes nothing, or the bar would never move again. */
function show(bars: IFighterUIInfo, info: HurtInfo): void {
  bars.now_ui_hp = Math.min(bars.maxHp, Math.max(0, bars.now_ui_hp + (info.hurt || 0)));
  bars.nowHurtInfos.push(info);
  bars.needUpdate = true;
}
