import { set, tween } from '#engine';
import { ChapterMapLayout } from '#layouts/Scenes/Map/ChapterMap';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { format } from '#src/Torv/TorvCore/utils/format';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import type { IT_instanceplot } from '#tables';
import { surpassed } from '../Common/people/surpassed';
import { advanceTime, ChapterDrawing } from './ChapterDrawing';
import { currentStage, hasAdvanced } from './stages';

/** The present stage is kept between these lines, in units from the left edge. */
const [lineLeft, lineRight] = [275, 475];

/** The chapter with its stages. After a victory it shows the way to the next one, and leads out of the fight. */
export class Map_Chapter extends UIPanel<ChapterMapLayout> {
  static readonly _name = 'Map_ChapterUIView';
  static readonly layout = ChapterMapLayout;
  static readonly ress = ['res/atlas/uiRes/battle.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;

  private drawing!: ChapterDrawing;
  /** Stage that was brought into sight last; the player may have scrolled on since. */
  private seen = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { ui } = this;
    this.drawing = new ChapterDrawing(ui, () => this.goFight());
    m.map.setMiniMap(ui.node_layer);
    ui.btn_world.on('click', () => m.map.show_world(), this);
    ui.btn_close.on('click', () => m.map.hide_chapter(), this);
  }

  override onLanguage(): void {
    const { ui } = this;
    const [, , normal = '', elite = ''] = m.st.getLanguage(Language.MAP_BUTTONS).split(',');
    this.setBtnTxt(ui.btn_normal, normal);
    this.setBtnTxt(ui.btn_elite, elite);
    ui.mWorld.text = m.st.getLanguage(Language.MAP_BOTTOMS).split(',')[1] ?? '';
  }

  override afterShow(): void {
    super.afterShow();
    const { node_layer, parent_box } = this.ui;
    m.map.hideScanning();
    parent_box.addChild(
      set(node_layer, { x: node_layer.fromLayout('x') ?? 0, y: 0, scaleX: 1, scaleY: 1 }),
      0,
    );
    this.onUpdateUI();
    void this.showProgress();
  }

  override afterHide(): void {
    super.afterHide();
    m.map.takeMiniMap();
  }

  /** Draws the present stage, also for the small map while this view is hidden. */
  override onUpdateUI(): void {
    const stage = currentStage();
    if (!stage) return;
    this.ui.mName.text = m.st.table.cfg_worldmap.rows.get(String(stage.chapter))?.name ?? '';
    const isWon = this.isShow() && hasAdvanced();
    const before = this.drawing.draw(stage, isWon);
    if (!this.isShow()) return;
    if (this.seen !== stage.id) this.lookAt((isWon && before) || stage);
    this.seen = stage.id;
    if (isWon) void this.leaveFight(stage, before);
  }

  /** Shows the way to the next stage, then goes back to the idle field. */
  private async leaveFight(stage: IT_instanceplot, before: IT_instanceplot | undefined): Promise<void> {
    this.showButtons(false);
    if (before) {
      void this.drawing.advance(stage);
      this.follow(before, stage);
    }
    await this.drawing.dropMarker(stage);
    this.drawing.floatMarker(stage);
    try {
      // whoever has hidden the map leads on himself
      if (!this.isShow()) return;
      await m.battle_m.stopBattleFight();
      m.map.hide_chapter();
    } finally {
      this.showButtons(true);
    }
  }

  /** To the stage under the marker, whose window lies below the map. */
  private goFight(): void {
    if (!this.isShow() || !this.ui.btn_close.visible) return;
    m.map.hide_chapter();
    void m.battle_m.goMatchDetailsUI();
  }

  private showButtons(isShown: boolean): void {
    const { btn_normal, btn_elite, btn_world, btn_close } = this.ui;
    for (const button of [btn_normal, btn_elite, btn_world, btn_close]) button.visible = isShown;
  }

  private lookAt({ pos }: IT_instanceplot): void {
    const { map_panel, node_layer } = this.ui;
    const { scrollBar, width } = map_panel;
    scrollBar.value = Math.min(scrollBar.max, (pos?.[0] ?? 0) + node_layer.x - width / 2);
  }

  /** Scrolls along with the fire, as far as it has to. */
  private follow({ pos: [from] }: IT_instanceplot, { pos: [to] }: IT_instanceplot): void {
    const { scrollBar } = this.ui.map_panel;
    const { value, max } = scrollBar;
    const x = to + this.ui.node_layer.x;
    const goal = to > from ? Math.max(value, x - lineRight) : Math.min(value, x - lineLeft);
    tween.to(scrollBar, { value: Math.min(max, Math.max(0, goal)) }, advanceTime);
  }

  private async showProgress(): Promise<void> {
    if (!(await m.active_m.reqRank())) return;
    const text = format(m.st.getLanguage(Language.MAP_PROGRESS), surpassed(m.map.rank).toFixed(2));
    this.ui.mProgress.markup = RichTxt.convertColor(text);
  }
}
