import { Image, Label, List, type Node } from '#engine';
import type { CurrencyItem } from '#src/Const/coins';
import { MainViewState } from '#src/Const/MainViewState';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';

/** Views in which a currency can be got. */
const sourcesOf = (type: number): readonly number[] => m.st.getCurrencyData(type)?.get_currency ?? [];

/** What the player has of some currencies. A tap on one says where it comes from. */
export class CurrenCyListRunTime extends List<Node, CurrencyItem> {
  override renderHandler = drawCell;

  override pointerHandler: List['pointerHandler'] = ({ kind }, index) => {
    const item = this.array?.[index];
    if (kind === 'click' && item) showSources(item.type);
  };
}

/** Cells have in them, in this order, the currency's picture, a plus, the amount's ground and the amount. */
function drawCell(this: CurrenCyListRunTime, cell: Node, index: number): void {
  const item = this.array?.[index];
  const [icon, plus, , amount] = cell.children;
  if (!item) return;
  if (icon instanceof Image) icon.skin = item.icon ?? '';
  if (amount instanceof Label) amount.text = numTranfer(item.num, 0) ?? '';
  if (plus) plus.visible = sourcesOf(item.type).length > 0;
}

/** From a fight no way leads there. */
function showSources(type: number): void {
  const sources = sourcesOf(type);
  if (sources.length === 0 || m.main_m.curViewState === MainViewState.NONE) return;
  void m.common_popUp_m.showCommonGetWay(sources, '获取途径');
}
