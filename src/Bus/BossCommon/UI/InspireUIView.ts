import { InspireViewLayout } from '#layouts/Scenes/BossCommon/InspireView';
import type { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { format } from '#src/Torv/TorvCore/utils/format';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_inspire } from '#tables';
import { busy, paidTap } from '../../Common/touch/busy';
import { outlastTap } from '../../Common/touch/outlastTap';

/** What was bought until now in a fight. */
export interface Inspires {
  readonly diamonSpireNum: number;
  readonly coinSpireNum: number;
  readonly copyType: ECopy;
  /** Entries that the fight has taken: each inspire costs as often. */
  readonly several: number;
}

const Kind = { none: 0, diamond: 1, coin: 2 } as const;
type Kind = (typeof Kind)[keyof typeof Kind];

/** Sells courage: each one raises two attributes of the squad for a fight, and the next one costs more. */
export class InspireUIView extends UIPanel<InspireViewLayout> {
  static readonly _name = 'InspireUIView';
  static readonly layout = InspireViewLayout;
  override layerType = LayerType.PopUpUILayer;
  private row: IT_inspire | undefined;
  private kind: Kind = Kind.none;
  private copyType: ECopy | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_close, btn_cancel, btn_sure, btn_diamon, btn_coin } = this.ui;
    for (const button of [btn_close, btn_cancel]) button.on('click', this.onHide, this);
    btn_diamon.on('click', () => this.toggle(Kind.diamond), this);
    btn_coin.on('click', () => this.toggle(Kind.coin), this);
    btn_sure.on('click', () => void busy(btn_sure, () => this.buy(), paidTap), this);
  }

  override afterShow(): void {
    super.afterShow();
    outlastTap();
  }

  override onUpdateUI({ diamonSpireNum, coinSpireNum, copyType, several }: Inspires): void {
    const { ui } = this;
    const row = m.st.getInspireData(m.bossCommon_m.inspire_type);
    if (!row) {
      this.onHide();
      return;
    }
    const isNew = row !== this.row;
    this.row = row;
    this.copyType = copyType;
    const { inspire1: diamonds = [], inspire2: coins = [], property = [] } = row;
    const gain = (property[0]?.[1] ?? 0) / 100;
    const names = [0, 1].map((i) => m.st.getRoleSumAttr(property[i]?.[0])?.display_name.slice(0, 2) ?? '');
    const write = (text: number, ...values: readonly (string | number)[]): string =>
      RichTxt.convertColor(format(m.st.getLanguage(text), ...values));
    ui.tips.markup = write(
      Language.COM_INSPIREDES,
      gain,
      names[0] ?? '',
      names[1] ?? '',
      (diamonds.length + coins.length) * 10,
    );
    ui.nowState.markup = write(
      Language.COM_INSPIREDES2,
      names[0] ?? '',
      names[1] ?? '',
      gain * (diamonSpireNum + coinSpireNum),
    );
    ui.diamon.visible = diamonds.length > 0;
    ui.coin.visible = coins.length > 0;
    const priceAt = (list: typeof diamonds, bought: number): string =>
      format(m.st.getLanguage(Language.COM_NUMBER), several * ((list[bought] ?? list.at(-1))?.[1] ?? 0));
    ui.diamond_cost.text = priceAt(diamonds, diamonSpireNum);
    ui.coin_cost.text = priceAt(coins, coinSpireNum);
    if (isNew || this.kind === Kind.none) this.choose(this.firstOf(Kind.coin, Kind.diamond));
  }

  /** A tap on what is chosen takes the other one, if there is one. */
  private toggle(kind: Kind): void {
    const other = kind === Kind.coin ? Kind.diamond : Kind.coin;
    this.choose(this.kind === kind ? this.firstOf(other) : kind);
  }

  /** The first of these that something can be paid with here. */
  private firstOf(...kinds: readonly Kind[]): Kind {
    const { inspire1 = [], inspire2 = [] } = this.row ?? {};
    const lists = { [Kind.none]: [], [Kind.diamond]: inspire1, [Kind.coin]: inspire2 };
    return kinds.find((kind) => lists[kind].length > 0) ?? Kind.none;
  }

  private choose(kind: Kind): void {
    this.kind = kind;
    for (const [button, its] of [
      [this.ui.btn_diamon, Kind.diamond],
      [this.ui.btn_coin, Kind.coin],
    ] as const) {
      const mark = button.getChildByName('front');
      if (mark) mark.visible = kind === its;
    }
  }

  private async buy(): Promise<void> {
    const { kind, copyType } = this;
    if (kind === Kind.none) refuse('请选择鼓舞类型');
    else if (copyType !== undefined) await m.bossCommon_m.inspire(copyType, kind);
  }
}
