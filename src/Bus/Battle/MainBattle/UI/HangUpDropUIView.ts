import { DropGoodsViewLayout } from '#layouts/Scenes/battle/DropGoodsView';
import { showRewards } from '#src/Bus/Common/goods/showRewards';
import { fitRows } from '#src/Bus/Common/pages/fitRows';
import { PopupView } from '#src/Bus/Common/pages/PopupView';
import { ResConfig } from '#src/Config/ResConfig';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';

/** Pages of the bosses to whom the squad finds tickets. */
const [personalBosses, radiationJungle] = [391102, 391103];

/** Rows of things that are in sight at once, and the room below them. */
const [rows, foot] = [4.6, 36];

const { atlas } = ResConfig.engineUIRes;
const speed = (amount: number): string => (amount ? `${amount}/分` : '');

/** What the present idle field yields. */
export class HangUpDropUIView extends PopupView<DropGoodsViewLayout> {
  static readonly _name = 'HangUpDropUIView';
  static readonly layout = DropGoodsViewLayout;
  static readonly ress = [atlas.common1, atlas.headicon, atlas.goods];
  protected override readonly follows = [m.battle_m.curBattleIdChange, m.battle_m.hangUpExpSpeedChange];

  protected override draw(): void {
    const { idleStage } = m.battle_m.progress;
    if (!idleStage) {
      refuse('暂无挂机点');
      this.onHide();
      return;
    }
    const { exp_speed, coin_speed, goods_list, contentBg } = this.ui;
    exp_speed.text = speed(m.battle_m.getHangUpExpSpeed() ?? idleStage.drop_exp);
    coin_speed.text = speed(idleStage.drop_gold);
    showRewards(goods_list, { items: [...tickets(), ...idleStage.drop_item].map((id) => [id, 1]) });
    fitRows(goods_list, rows);
    contentBg.height = goods_list.y + goods_list.height + foot;
  }
}

/** What leads to bosses: passes for the classes in the squad, and the ticket to the jungle. */
function tickets(): number[] {
  const { percopy_m, RadJungle_m, role_m, YMain } = m;
  const classes = new Set((role_m.getRolesArr() ?? []).map(({ role_id }) => role_id));
  const passes = [...classes].flatMap((id) => percopy_m.ladderOf(id)[0]?.expend[0]?.[0] ?? []);
  const jungle = RadJungle_m.entries.item_cost?.[0];
  return [
    ...(YMain.get_is_open(personalBosses) ? passes : []),
    ...(jungle && YMain.get_is_open(radiationJungle) ? [jungle] : []),
  ];
}
