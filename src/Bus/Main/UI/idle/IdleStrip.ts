import type { MainViewLayout } from '#layouts/Scenes/MainView';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';

/** Function of the idle field. */
const FIELD_FUNC_ID = 380101;
/** Heights of the strip and the box at its edge: below the map, and without one. */
const belowMap = { strip: 185.5, box: 157 };
const atMap = { strip: 64, box: 100 };

/** Where the squad fights by itself, and what that yields. */
export class IdleStrip {
  constructor(
    private readonly ui: MainViewLayout,
    /** Runs when the yield has opened or closed. */
    private readonly onTurn: () => void,
  ) {
    ui.mapBox.on('click', () => m.map.show_chapter(), this);
    ui.open_detail.on('click', () => this.open(true), this);
    for (const node of [ui.UImask, ui.output_close]) node.on('click', this.close, this);
    // the life of a boss takes the same place
    m.bossCommon_m.barChange.add(() => {
      ui.idle.visible = !m.bossCommon_m.isBarShown;
    });
  }

  /** Shows the present stage and what its idle fight yields. */
  showStage(): void {
    const { mapBox, exp_tips, hand_box, hangup_name } = this.ui;
    this.close();
    void m.map.onSmallMapShowChange(mapBox);
    hangup_name.text = m.battle_m.getCurBattleName();
    const heights = mapBox.visible ? belowMap : atMap;
    exp_tips.top = heights.strip;
    hand_box.top = heights.box;
    this.showYield();
  }

  /** With every stage cleared the last one's yield stays. */
  showYield(): void {
    const stage = m.st.getBattleItem(m.battle_m.getCurBattleId());
    if (!stage) return;
    this.ui.output_gold.text = `${stage.drop_gold}/分钟`;
    const items = stage.drop_item.flatMap((id) => m.st.GetItemData(id) ?? []);
    this.ui.output_list.fill(items.map(({ rare, src }) => ({ frame: rareFrameSrc[rare], skin: src })));
  }

  showSpeed(): void {
    const { exp_speed, output_exp, expTitleL } = this.ui;
    const isOpen = m.YMain.isOpen(FIELD_FUNC_ID);
    expTitleL.visible = isOpen ?? false;
    const text = isOpen ? speedText(m.battle_m.getHangUpExpSpeed()) : openingText();
    output_exp.text = text;
    exp_speed.text = `EXP: ${text}`;
  }

  close(): void {
    this.open(false);
  }

  private open(isOpen: boolean): void {
    if (this.ui.output.visible === isOpen) return;
    this.ui.output.visible = isOpen;
    this.onTurn();
  }
}

const speedText = (speed: number | undefined): string =>
  speed && speed > 0 ? `${numTranfer(speed, 0)}/分钟` : '效率计算中';

function openingText(): string {
  const [, level] = m.st.table.cfg_functionopen.rows.get(String(FIELD_FUNC_ID))?.lvl_num ?? [];
  return level ? `${level}级开启` : '还未开启';
}
