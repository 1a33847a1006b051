/*
 * Sets up a panel of inputs once, in afterInit: two life bars driven by two buttons, and four
 * inputs that write their last change to one line of text. Life is a share of 1 kept in the view;
 * after the start it changes only through setLife, which passes it on to both bars and the
 * counter. The scripts of the four inputs are looked up on their nodes, and an input whose script
 * is not found is left alone.
 */
import { sineIn } from '#engine';
import { InputsLayout } from '#layouts/Dev/Inputs';
import { CheckBoxComp } from '#src/Bus/Common/CheckBoxComp';
import { EComboxComp } from '#src/Bus/Common/EComboxComp';
import { NumInputComp } from '#src/Bus/Common/NumInputComp';
import { TriggleBoxComp } from '#src/Bus/Common/TriggleBoxComp';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

const segments = 5;
const skins = ['common1/blood_red', 'common1/blood_blue', 'common1/progress_02', 'topFrame/gblood_02'];

/** Each input says what the finger has set. */
export class InputsView extends UIPanel<InputsLayout> {
  static readonly _name = 'InputsView';
  static readonly layout = InputsLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.common1, ResConfig.engineUIRes.atlas.topFrame];
  override layerType = LayerType.UseCommonTabViewLayer;
  private life = 1;

  override afterInit(): void {
    const { bar_boss, bar_hero, btn_hit, btn_heal, combo_percent, num_power, tick_power, switch_auto } =
      this.ui;
    bar_boss.init(
      1,
      skins.map((name) => `uiRes/${name}.png`),
      segments,
    );
    bar_boss.setTweenParam(800);
    bar_hero.init(1, null, 1, false, true);
    bar_hero.setTweenParam(250, sineIn);
    // Eight hits empty the bars: seven leave 1 - 0.91 = 0.09, and the eighth would give -0.04,
    // which setLife holds at 0.
    btn_hit.on('click', () => this.setLife(this.life - 0.13), this);
    btn_heal.on('click', () => this.setLife(1), this);
    this.setLife(1);

    const percents = combo_percent.getScript(EComboxComp);
    percents?.init((item) => this.say(`自动鼓舞 ${item?.label}`));
    if (percents) {
      percents.datas = Array.from({ length: 10 }, (_, i) => ({ label: `${(i + 1) * 10}%` }));
      // The labels run from 10% to 100%, so index 4 starts the choice at 50%.
      percents.selectData = percents.datas[4];
    }
    const number = num_power.getScript(NumInputComp);
    if (number) number.okCb = (value) => this.say(`数量 ${value}`);
    const tick = tick_power.getScript(CheckBoxComp);
    if (tick) tick.checkCb = (isOn) => this.say(isOn ? '限制战力' : '不限战力');
    const auto = switch_auto.getScript(TriggleBoxComp);
    if (auto) auto.checkCb = (isOn) => this.say(isOn ? '已开启' : '已关闭');
  }

  private setLife(life: number): void {
    // Bounded from below only, so a caller must not pass more than 1.
    this.life = Math.max(0, life);
    this.ui.bar_boss.setPer(this.life);
    this.ui.bar_hero.setPer(this.life);
    // Rounds up so that a segment counts until it is empty: 0.87 * 5 = 4.35 shows x5, 0.74 * 5 =
    // 3.7 shows x4, and x0 appears only at 0.
    this.ui.txt_boss.text = `x${Math.ceil(this.life * segments)}`;
  }

  private say(text: string): void {
    this.ui.txt_said.text = text;
  }
}
