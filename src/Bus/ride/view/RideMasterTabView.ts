import { RideMasterTabViewLayout } from '#layouts/Scenes/Ride/RideMasterTabView';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { Toast } from '#src/core/utils/Toast';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { format } from '#src/Torv/TorvCore/utils/format';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { popIn } from '#src/Torv/TorvEngine/utils/popIn';
import { LiveView } from '../../Common/pages/LiveView';
import { showRules } from '../../Common/pages/showRules';
import { canPay } from '../../Common/prices/purse';
import { showPrice } from '../../Common/prices/showPrice';
import { UID3ModelShowComp } from '../../Common/UID3ModelShowComp';
import { drivingLadder } from '../ladders';

/** Row of `cfg_mode`. */
const steeringWheel = 6401;
const stars = 10;

const digit = (value: number): string => `uiRes/ride/img_carfont_lv${value % 10}.png`;

/** Behind the wheel: how well the squad drives, which makes heroes and mounts better. */
export class RideMasterTabView extends LiveView<RideMasterTabViewLayout> {
  static readonly _name = 'RideMasterTabView';
  static readonly layout = RideMasterTabViewLayout;
  /** The stage of the wheel. */
  static readonly ress = ['d3Res/d3Scenes/character_gene.ls'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.ride_m.model.rides.changed, m.bag_m.item_num_change];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_upgrade, rule_tips } = this.ui;
    btn_upgrade.on('click', () => void this.climb(btn_upgrade, () => this.upGrade()), this);
    rule_tips.on('click', () => showRules(Language.RIDE_RULE, Language.RIDE_RULE_DES_2), this);
  }

  override afterShow(): void {
    super.afterShow();
    const preview = this.ui.wheel.getScript(UID3ModelShowComp);
    preview?.show();
    preview?.showModel(m.st.getModelRes(steeringWheel) ?? []);
  }

  protected override load() {
    return m.ride_m.model.rides.load();
  }

  protected override draw(): void {
    const { ui } = this;
    const { now, next, gives, price } = this.rung;
    if (!now) return;
    const { ride_lv_rank: rank, ride_lv_star: lit, ride_hp_add, ride_att_add, num_limit } = now;
    ui.level2.skin = digit(Math.floor(rank / 10));
    ui.level2.visible = rank > 9;
    ui.level1.skin = digit(rank);
    ui.list_star.fill(Array.from({ length: stars }, (_, i) => ({ star: i < lit, icon: i >= lit })));
    ui.list_attr.fill(
      gives.map(([id, value]) => ({
        curhp: `所有角色${m.st.getRoleSumAttr(id)?.display_name ?? ''}`,
        nexthp: `+${value}`,
      })),
    );
    ui.list_add.fill([
      { curhp: '所有座驾生命加成', nexthp: `+${ride_hp_add}` },
      { curhp: '所有座驾攻击加成', nexthp: `+${ride_att_add}` },
    ]);
    showPrice(ui.list_cost, price, { enough: Colors.GAIN });
    const missing = num_limit - m.ride_m.ActiveRideNum;
    ui.btn_upgrade.visible = next !== undefined && missing <= 0;
    ui.btn_dot.visible = canPay(price);
    ui.txt_condition.visible = next !== undefined && missing > 0;
    ui.txt_condition.markup = RichTxt.convertAll(
      format(m.st.getLanguage(Language.RIDE_MASTER_CONDITION), missing),
    );
    ui.label_tipLv_tips.visible = !next;
  }

  private get rung() {
    return drivingLadder.at(m.st, m.ride_m.RideLv);
  }

  private async upGrade(): Promise<Answer<unknown> | undefined> {
    if (!canPay(this.rung.price)) {
      Toast.Show('道具不足！');
      return undefined;
    }
    const answer = await m.ride_m.model.upGradeRide();
    if (answer.ok && this.isShow()) this.shine();
    return answer;
  }

  /** The star that has just been lit comes up, and with the first one of a rank its plate. */
  private shine(): void {
    const lit = this.rung.now?.ride_lv_star ?? 0;
    const star = this.ui.list_star.getCell(lit - 1)?.getChildByName('star');
    if (star) popIn(star);
    if (lit === 1) popIn(this.ui.rank_plate);
  }
}
