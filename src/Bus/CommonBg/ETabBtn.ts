import { TopCoinType } from '#src/Const/coins';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import type { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import type { IPoolObj } from '#src/Torv/TorvEngine/ObjPool/LPoolMgr';
import type { TabBtn } from './ETabViewConfig';

const poolSign = 'ETabBtn';

/** A tab that stands for one view. */
export class ETabBtn implements TabBtn, IPoolObj {
  poolSign?: string;
  type = '';
  showName = '';
  viewTitle = '';
  icon = '';
  uiKey = '';
  coinTypes: readonly TopCoinType[] = [];
  viewDesText = '';
  uiPanelCls: ViewClass | null = null;

  static create(
    type: string,
    uiCls: ViewClass<UIPanel>,
    btnLabel: string,
    btnIcon: string,
    viewTitle = btnLabel,
    coinTypes: readonly TopCoinType[] = [TopCoinType.gold_coin, TopCoinType.diamond],
    viewDesText = '',
  ): ETabBtn {
    const button = m.gPoolMgr.getByClass(poolSign, ETabBtn);
    return Object.assign(button, {
      type,
      showName: btnLabel,
      viewTitle,
      icon: btnIcon,
      uiKey: uiCls._name ?? '',
      coinTypes,
      viewDesText,
      uiPanelCls: uiCls,
    });
  }

  /** False for a page that can't be shown. */
  async onSelect(): Promise<boolean> {
    return this.uiPanelCls !== null && (await m.uiMgr.showUI(this.uiPanelCls)) !== undefined;
  }

  onUnSelect(): void {
    if (this.uiPanelCls) m.uiMgr.hideUI(this.uiPanelCls);
  }

  onClickBackBtn(): void {
    this.onUnSelect();
  }
}
