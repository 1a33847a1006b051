import { type Image, realClock, tween } from '#engine';
import { AssetsTipsViewLayout } from '#layouts/Scenes/Tip/AssetsTipsView';
import { TopCoinSkin, TopCoinType } from '#src/Const/coins';
import { LayerType } from '#src/Const/LayerType';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import type { CurrencyGain } from '../Currencies';

/** More gains than these wait in vain: the oldest is left out. */
const mostWaiting = 11;
/** ms between two bubbles. */
const pause = 500;
const riseTime = 2000;
const riseWay = 300;

/** Gains of currencies, which rise over the screen one after the other, the newest first. */
export class AssetsAwardView extends UIPanel<AssetsTipsViewLayout> {
  static readonly _name = 'AssetsAwardView';
  static readonly layout = AssetsTipsViewLayout;
  override layerType = LayerType.EffectLayer;
  private m_listData: CurrencyGain[] = [];
  private m_idleNodes: Image[] = [];
  private readonly m_actNodes = new Set<Image>();

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { img_head1, img_head2, img_head3, img_head4, img_head5 } = this.ui;
    this.m_idleNodes = [img_head1, img_head2, img_head3, img_head4, img_head5];
  }

  override afterShow(): void {
    super.afterShow();
    realClock.loop(pause, this, this.pop);
  }

  override afterHide(): void {
    realClock.clear(this, this.pop);
    super.afterHide();
  }

  override onUpdateUI(gain: CurrencyGain): void {
    this.add(gain);
  }

  add(gain: CurrencyGain): void {
    this.m_listData = [...this.m_listData.slice(1 - mostWaiting), gain];
    if (this.m_actNodes.size === 0) this.pop();
  }

  /** Forgets what waits, and takes away what rises. */
  deleteAllPop(): void {
    this.m_listData = [];
    for (const node of this.m_actNodes) this.free(node);
    m.uiMgr.hideUI(AssetsAwardView);
  }

  /** Lets the next gain rise, if there is a bubble for it. */
  private pop(): void {
    const [node, gain] = [this.m_idleNodes.at(-1), this.m_listData.at(-1)];
    if (!node || !gain) return;
    this.m_idleNodes.pop();
    this.m_listData.pop();
    this.m_actNodes.add(node);
    const [type, amount] = gain;
    const text = type === TopCoinType.gold_coin ? numTranfer(amount, 0) : amount;
    node.data = { box: { img_icon: TopCoinSkin[type] ?? '', txt_count: `+${text}` } };
    node.alpha = 1;
    const onEnd = (): void => this.end(node);
    tween.to(node, { offsetY: -riseWay, alpha: 0 }, riseTime, { clock: realClock, onEnd });
  }

  private end(node: Image): void {
    this.free(node);
    if (this.m_listData.length === 0 && this.m_actNodes.size === 0) this.deleteAllPop();
  }

  private free(node: Image): void {
    tween.stop(node);
    node.offsetY = 0;
    node.alpha = 0;
    this.m_actNodes.delete(node);
    this.m_idleNodes.push(node);
  }
}
