import { OutLineDropViewLayout } from '#layouts/Scenes/HangUp/OutLineDropView';
import type { vorlane_pt } from '#messages';
import { showSpoils } from '#src/Bus/Common/goods/showSpoils';
import { PopupView } from '#src/Bus/Common/pages/PopupView';
import { outlastTap } from '#src/Bus/Common/touch/outlastTap';
import { ResConfig } from '#src/Config/ResConfig';
import { General } from '#src/Const/General';
import { ServerTime } from '#src/Sys/ServerTime';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { showHMS2 } from '#src/Torv/TorvEngine/EngineUI/presentation/times';

const { atlas } = ResConfig.engineUIRes;
/** Rows of things that are in sight at once. */
const rows = 4.6;
/** Room for the button, and for a line above it. */
const [foot, line] = [156, 36];

/** What the squad has brought in while it fought by itself, and the button that takes it. */
export class OuntLineDropUIView extends PopupView<OutLineDropViewLayout> {
  static readonly _name = 'OuntLineDropUIView';
  static readonly layout = OutLineDropViewLayout;
  static readonly ress = [atlas.common1, atlas.headicon, atlas.goods, atlas.battle];
  /** What the server said last; to be set before the view shows. */
  static outLineDrop: vorlane_pt.Sc_10040012 | undefined;
  /** When the squad set out, in ms of the server's clock. */
  private since = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.close2_btn.on('click', this.take, this);
  }

  override afterShow(): void {
    super.afterShow();
    const { on_hook_time = 0 } = OuntLineDropUIView.outLineDrop ?? {};
    this.since = ServerTime.serverTime - on_hook_time * 1000;
    ServerTime.on(this.drawTime, this);
  }

  override afterHide(): void {
    ServerTime.off(this.drawTime, this);
    super.afterHide();
  }

  protected override draw(): void {
    const { arward_exp = 0, arward_list } = OuntLineDropUIView.outLineDrop ?? {};
    const { v_title, exp_speed, coin_speed, goods_list, no_item_tips, room_tips, contentBg } = this.ui;
    v_title.text = m.battle_m.getHandUpName() || '挂机点';
    exp_speed.text = numTranfer(arward_exp);
    coin_speed.text = numTranfer(arward_list?.award_asset[0]?.asset_num ?? 0);
    no_item_tips.visible = showSpoils(goods_list, arward_list?.award_goods, rows) === 0;
    const content = no_item_tips.visible ? no_item_tips : goods_list;
    const room = m.YMain.getExpPoolRoom();
    room_tips.visible = room > 0 && room < arward_exp;
    room_tips.text = `经验池还装得下${numTranfer(room)}，剩下的留到下次领`;
    contentBg.height = content.y + content.height + foot + (room_tips.visible ? line : 0);
    this.drawTime();
  }

  private drawTime(): void {
    const seconds = Math.floor((ServerTime.serverTime - this.since) / 1000);
    this.ui.time.text = showHMS2(Math.min(seconds, 60 * (m.st.generalCfg(General.idleMinutes) ?? 0)));
  }

  /** A full pool would lose the experience. */
  private take(): void {
    if (m.YMain.checkExpPoolisFull2()) {
      m.YMain.tipExpPoolFull(() => this.onHide());
      return;
    }
    void m.battle_m.getFielAward();
    // the main task lies below it
    outlastTap();
    this.onHide();
  }
}
