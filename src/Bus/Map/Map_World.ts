import { Box, nextFrame, set, tween } from '#engine';
import { WorldMapLayout } from '#layouts/Scenes/Map/WorldMap';
import { Colors } from '#src/Const/Colors';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { showBoxTweemScale } from '#src/Torv/TorvEngine/utils/tweenEffects/motions';
import type { IT_worldmap } from '#tables';
import { ChapterBox } from './ChapterBox';
import { StageMarker } from './StageMarker';
import { currentStage, isChapterEnd } from './stages';

/** From a box to the left edge of the screen when it stands in the middle. */
const aside = 253;

/** What the window shows of a chapter. */
const pictureOf = ({ worldmap_src }: IT_worldmap): string => `uiRes/battle/${worldmap_src}`;

/** The ground of the next chapter is there by the time the player sets out. */
function loadNextScene(): void {
  const stage = m.st.getBattleItem(m.battle_m.getCurBattleId() + 1);
  void m.resMgr.load(m.st.table.cfg_map.rows.get(String(stage?.map_afk))?.mapUrl);
}

/** All chapters of the campaign. At the end of one it opens the next, once, and leads there. */
export class Map_World extends UIPanel<WorldMapLayout> {
  static readonly _name = 'map_world';
  static readonly layout = WorldMapLayout;
  static readonly ress = ['res/atlas/uiRes/battle.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;

  private boxes: readonly ChapterBox[] = [];
  private readonly arrow = new StageMarker();
  private readonly effectBox = set(new Box(), { width: 100, height: 100 });
  /** Chapter after whose end the player has seen the next one open. */
  private openedAfter = 0;
  private readonly shows = new Latest();

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { ui } = this;
    this.boxes = [...m.st.table.cfg_worldmap.rows.values()].map((row) => new ChapterBox(row));
    for (const box of this.boxes) {
      ui.parent_box.addChild(box.image).on('click', () => this.showWin(box.row), this);
    }
    ui.parent_box.addChild(this.arrow.image);
    ui.parent_box.addChild(this.effectBox);
    ui.btn_close.on('click', () => m.map.hide_world(), this);
    for (const node of [ui.box_close, ui.win_mask]) node.on('click', this.hideWin, this);
    ui.btn_go.on('click', () => m.map.gotoFieldFight(), this);
    ui.mask_box.visible = false;
  }

  override afterShow(): void {
    super.afterShow();
    const { left_cloud, right_cloud } = this.ui;
    for (const cloud of [left_cloud, right_cloud]) tween.stop(cloud);
    set(left_cloud, { x: 0, alpha: 1 });
    set(right_cloud, { x: 380, alpha: 1 });
    this.onUpdateUI();
  }

  override afterHide(): void {
    super.afterHide();
    this.shows.end();
    for (const node of [this.ui.mask_box, this.ui.win_box, this.ui.win_mask]) node.visible = false;
  }

  override onUpdateUI(): void {
    const { arrow, boxes, goal } = this;
    const reached = (goal ?? this.currentBox)?.row.id ?? 0;
    arrow.stop();
    arrow.image.visible = goal !== undefined;
    this.ui.area1.visible = false;
    this.ui.box_close.visible = this.canClose;
    for (const [i, box] of boxes.entries()) {
      if (box.row.id > reached) continue;
      this.reveal(i);
      if (box === goal) arrow.float(box.image.x + 75, box.image.y - 130);
      else box.showPassed();
    }
    if (this.isShow()) nextFrame(this, this.open);
  }

  /** Tells about a chapter, and leads there if the player may go. */
  showWin(row: IT_worldmap): void {
    const { chapter, ui } = this;
    const { id, name, detail } = row;
    const isPassed = id < chapter || (id === chapter && isChapterEnd());
    const canGo = !isPassed && (id === chapter || isChapterEnd());
    ui.map_name.text = name;
    ui.map_op.skin = pictureOf(row);
    ui.details.text = detail;
    ui.btn_go.visible = canGo;
    set(ui.map_tips, {
      visible: !canGo,
      text: isPassed ? '已通关' : '未抵达',
      color: isPassed ? Colors.GAIN : Colors.LOSS,
    });
    ui.win_mask.visible = true;
    showBoxTweemScale(ui.win_box, 0, 1, 400);
  }

  /** At the end of a chapter the window stays: it leads on. */
  hideWin(): void {
    if (this.canClose) this.ui.win_box.visible = this.ui.win_mask.visible = false;
  }

  /** Parts the clouds. */
  async moveCloud(): Promise<void> {
    const { left_cloud, right_cloud } = this.ui;
    tween.to(right_cloud, { x: 780, alpha: 0 }, 800);
    await tween.to(left_cloud, { x: -400, alpha: 0 }, 800).ended;
  }

  private get chapter(): number {
    return currentStage()?.chapter ?? 0;
  }

  private get currentBox(): ChapterBox | undefined {
    return this.boxes.find(({ row }) => row.id === this.chapter);
  }

  /** The chapter that the player may go on to now. */
  private get nextBox(): ChapterBox | undefined {
    const { currentBox } = this;
    return currentBox && isChapterEnd() ? this.boxes[this.boxes.indexOf(currentBox) + 1] : undefined;
  }

  /** Where the arrow points: the next chapter once the player has seen it open; nowhere when all are won. */
  private get goal(): ChapterBox | undefined {
    const { currentBox, nextBox } = this;
    if (!currentBox || !isChapterEnd()) return currentBox;
    return nextBox && this.openedAfter !== currentBox.row.id ? currentBox : nextBox;
  }

  private get canClose(): boolean {
    return !this.nextBox;
  }

  /** Shows where the player is, or how the next chapter opens. */
  private async open(): Promise<void> {
    const { currentBox, nextBox } = this;
    const matters = this.shows.begin();
    if (nextBox) {
      loadNextScene();
      void m.resMgr.load(pictureOf(nextBox.row));
    }
    if (currentBox) this.lookAt(nextBox ? (currentBox.image.x + nextBox.image.x) / 2 : currentBox.image.x);
    if (currentBox && nextBox) {
      if (this.openedAfter !== currentBox.row.id) await this.chapterEndShow(currentBox, nextBox, matters);
      else await this.moveCloud();
      if (matters()) this.showWin(nextBox.row);
    } else await this.moveCloud();
  }

  /** Opens the next chapter before the player's eyes; meanwhile he can't touch the map. */
  private async chapterEndShow(from: ChapterBox, to: ChapterBox, matters: () => boolean): Promise<void> {
    const { mask_box } = this.ui;
    const { image } = to;
    this.openedAfter = from.row.id;
    mask_box.visible = true;
    to.unlock();
    await this.moveCloud();
    await m.ueMgr.play(UE.UE_WORLD_MAP_UNLOCK, image, { x: 10, y: 12 });
    await m.ueMgr.play(UE.UE_ANI_MAP_UNLOCK_BOOM, image, { x: 30, y: 20 });
    if (!matters()) return;
    void this.arrow.flyTo(image.x + 75, image.y - 80, [700, 600]);
    set(this.effectBox, { x: image.x + 75, y: image.y - 20 });
    await tween.to(this.effectBox, {}, 700 + 480).ended;
    await m.ueMgr.play(UE.UE_MAPBOOM, this.effectBox, { x: 50, y: 50 });
    if (!matters()) return;
    from.showPassed();
    this.reveal(this.boxes.indexOf(to));
    mask_box.visible = false;
  }

  /** Takes lock and fog from a chapter. */
  private reveal(index: number): void {
    this.boxes[index]?.unlock();
    const cover = this.ui.parent_box.getChildByName(`area${index + 1}`);
    if (cover) cover.visible = false;
  }

  private lookAt(x: number): void {
    const { scrollBar } = this.ui.map_panel;
    scrollBar.value = Math.min(scrollBar.max, x - aside);
  }
}
