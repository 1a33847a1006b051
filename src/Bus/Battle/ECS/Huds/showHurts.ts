import type { HurtInfo, IFighterUIInfo } from '../Comps/RoleInfoComp';

/** Moves the shown health by the hits whose time has come, after so many ms. */
export function showHurts(bars: IFighterUIInfo, ms: number): void {
  const { hurtQueue } = bars;
  if (hurtQueue.length === 0) return;
  bars.hurtQueue = hurtQueue.filter((entry) => {
    const parts = Array.isArray(entry) ? entry : null;
    const hurt = parts ? parts[0] : entry;
    if (!hurt || Array.isArray(hurt)) return false;
    // a single hit shows a frame after it came
    if (parts ? hurt.delayTime > 0 : hurt.delayTime >= 0) {
      hurt.delayTime -= ms;
      return true;
    }
    show(bars, hurt);
    parts?.shift();
    return Boolean(parts?.length);
  });
}

function show(bars: IFighterUIInfo, info: HurtInfo): void {
  bars.now_ui_hp = Math.min(bars.maxHp, Math.max(0, bars.now_ui_hp + info.hurt));
  bars.nowHurtInfos.push(info);
  bars.needUpdate = true;
}
