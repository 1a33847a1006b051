import { Box, Image, type Node, set, stage } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';

const black = 'uiRes/common/dialog/black.png';
const dark = 'uiRes/common2/all_ui_mask.png';
const searching = 'uiRes/battle/lab_search_01.png';
const falling = 'AnimRes/uiAnimRes/ue/screen_fall.atlas';
/** Height at which the squad's search and the boss's coming are announced. */
const searchTop = 340;
const bossTop = 540;

/** What leads from the idle field into the fight for a stage: darkness, a search, a warning, and a screen that breaks. */
export class MainLineEffectUIView {
  private readonly mask = overStage();
  private readonly search = new Image();
  /** Takes all taps while it is up. */
  private readonly boss = overStage();
  private readonly screenBlock = overStage();
  /** The pictures of the broken screen are drawn at half its size. */
  private readonly broken = set(new Box(), {
    centerX: 0,
    centerY: 0,
    width: 1,
    height: 1,
    scaleX: 2,
    scaleY: 2,
  });
  private loading: Promise<unknown> | undefined;
  private endBlock: (() => void) | undefined;

  /** Loads the pictures, once. */
  preload(): Promise<unknown> {
    this.loading ??= m.resMgr.load(['res/atlas/uiRes/battle.atlas', black]).then(() => {
      this.mask.addChild(set(new Image(), { skin: black, grid: '2,2,2,2', ...whole }));
      this.boss.addChild(set(new Image(), { skin: dark, ...whole }));
      this.screenBlock.addChild(this.broken);
      set(this.search, { skin: searching, centerX: 0, y: searchTop });
    });
    return this.loading;
  }

  showTransMask(): void {
    this.put(this.mask);
  }

  hideTransMask(): void {
    this.mask.remove();
  }

  showSearchingEf(): void {
    this.put(this.search);
    m.ueMgr.show(UE.UE_BRUSH_SCANNING, this.search);
  }

  hideSearchingEf(): void {
    m.ueMgr.hide(UE.UE_BRUSH_SCANNING, this.search);
    this.search.remove();
  }

  showBossComingEf(): void {
    if (this.boss.parent) return;
    this.put(this.boss, LayerType.MaskUILayer);
    m.ueMgr.show(UE.UE_BOSS_COMING, this.boss, { x: stage.width / 2, y: bossTop });
  }

  hideBossComingEf(): void {
    m.ueMgr.hide(UE.UE_BOSS_COMING, this.boss);
    this.boss.remove();
  }

  /** Breaks the screen, which stays broken; or, with `isDrop`, lets the pieces fall. Settles at the end, or when it is hidden. */
  async showScreenBlock(isDrop: boolean): Promise<void> {
    this.put(this.screenBlock, LayerType.MaskUILayer);
    const loaded = m.resMgr.load(falling);
    if (isDrop) {
      // else the fight would show before its pieces do
      await loaded;
      if (!this.screenBlock.parent) return;
      m.ueMgr.hide(UE.UE_SCREEN_BLOCK, this.broken);
    }
    const effect = isDrop ? UE.UE_SCREEN_BLOCK_DROP : UE.UE_SCREEN_BLOCK;
    await new Promise<void>((end) => {
      this.endBlock = end;
      m.ueMgr.show(effect, this.broken, null, end, isDrop);
    });
    if (isDrop) this.hideScreenBlock();
  }

  hideScreenBlock(): void {
    m.ueMgr.hide(UE.UE_SCREEN_BLOCK, this.broken);
    this.screenBlock.remove();
    this.endBlock?.();
  }

  /** Whatever is up but the darkness. */
  hideAll(): void {
    this.hideSearchingEf();
    this.hideBossComingEf();
    this.hideScreenBlock();
  }

  private put(node: Node, layer = LayerType.PageLayer): void {
    m.gLayerMgr.addNodeToLayer(node, layer);
  }
}

const whole = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** It takes all taps, but those for a question to the player, which shares its layer. */
const overStage = (): Box => set(new Box(), { ...whole, hit: 'area', zOrder: -1 });
