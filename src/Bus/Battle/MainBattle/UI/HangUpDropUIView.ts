import { DropGoodsViewLayout } from '#layouts/Scenes/battle/DropGoodsView';
import { showRewards } from '#src/Bus/Common/goods/showRewards';
import { PopupView } from '#src/Bus/Common/pages/PopupView';
import { ResConfig } from '#src/Config/ResConfig';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';

const { atlas } = ResConfig.engineUIRes;
const speed = (amount: number): string => (amount ? `${amount}/分` : '');

/** What the present idle field yields. */
export class HangUpDropUIView extends PopupView<DropGoodsViewLayout> {
  static readonly _name = 'HangUpDropUIView';
  static readonly layout = DropGoodsViewLayout;
  static readonly ress = [atlas.common1, atlas.headicon, atlas.goods];
  protected override readonly follows = [m.battle_m.curBattleIdChange];

  protected override draw(): void {
    const { idleStage } = m.battle_m.progress;
    if (!idleStage) {
      refuse('暂无挂机点');
      this.onHide();
      return;
    }
    const { exp_speed, coin_speed, goods_list } = this.ui;
    exp_speed.text = speed(idleStage.drop_exp);
    coin_speed.text = speed(idleStage.drop_gold);
    showRewards(goods_list, { items: idleStage.drop_item.map((id) => [id, 1]) });
  }
}
