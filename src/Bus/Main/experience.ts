import { General } from '#src/Const/General';
import { addTab } from '../CommonBg/addTab';
import { ExpPoolExpBabyView } from './UI/ExpPoolExpBabyView';
import { ExpPoolExpCardView } from './UI/ExpPoolExpCardView';
import { ExpPoolUIView } from './UI/ExpPoolView';

const poolWindow = 'ExpPoolUIView';

/** Hangs the pool into a window of its own. */
export const addPoolTab = (): void =>
  addTab(poolWindow, ExpPoolUIView, '虚拟经验池', 'uiRes/main-view/icon_sys_jingyanchi.png');

/** Where the player deals out experience among his heroes. */
export const showExpPool = (): Promise<void> => m.common_tab.showETabViewByType(poolWindow);

/** Cards that make idle fights bring in more. */
export const showExpCard = (): Promise<unknown> => m.uiMgr.showUI(ExpPoolExpCardView);
/** Pets that do the same, for heroes without one. */
export const showExpBaby = (): Promise<unknown> => m.uiMgr.showUI(ExpPoolExpBabyView);

/** Where experience comes from. */
export function showExpPop(): void {
  const ways = m.st.generalCfgItem(General.levelWays)?.value2 ?? [];
  m.common_popUp_m.showCommonGetWay(ways.map(([view]) => Number(view)));
}

/** Before something that brings experience: little more of it finds room. */
export const tipExpPoolisFull = (onLeave: () => void): void =>
  offerPool('经验池累计经验超过80%，无法获得更多经验', onLeave);

/** In place of taking an idle reward. */
export const tipExpPoolFull = (onLeave?: () => void): void => offerPool('经验池已满，无法领取', onLeave);

/** `onLeave` closes what the player leaves for the pool. */
function offerPool(content: string, onLeave?: () => void): void {
  const go = (): void => {
    onLeave?.();
    void showExpPool();
  };
  void m.common_tips.showTipsDialog({ content, sureBtn: { btnName: '前往', cb: go }, cancelBtn: {} });
}
