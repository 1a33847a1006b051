import { Box, type Node, set } from '#engine';
import { FIELD_VIEW_ID } from '#src/Const/homeViews';
import { UE } from '#src/Const/UE';
import { Module } from '#src/Torv/TorvCore/Module';
import { onceOpen } from '../Common/opening/onceOpen';
import { Map_Chapter } from './Map_Chapter';
import { Map_World } from './Map_World';
import { currentStage } from './stages';

/** Size of the small map's drawing beside the chapter's. */
const smallScale = 0.3;

/** The maps of the campaign. What the chapter's map shows is also the small map on the main screen. */
export class MapModule extends Module {
  static readonly _name = 'map';
  /** How far the player is ahead of the others, 0 to 10000; it grows with the cube of their share. */
  rank = 0;
  /** The drawing that the chapter's map and the small one share. */
  private miniMap: Node | undefined;
  /** Where the main screen has its small map. */
  private holder: Node | undefined;
  /** Turns around the present stage on the small map. */
  private scanning: Node | undefined;

  override afterStart(): void {
    onceOpen(FIELD_VIEW_ID, this.onFuncOpen, this);
  }

  /** False when its files can't be had. */
  async show_chapter(): Promise<boolean> {
    return Boolean(await m.uiMgr.showUI(Map_Chapter));
  }

  hide_chapter(): void {
    m.uiMgr.hideUI(Map_Chapter);
  }

  show_world(): void {
    void m.uiMgr.showUI(Map_World);
  }

  hide_world(): void {
    m.uiMgr.hideUI(Map_World);
  }

  /** Leads to the idle field, at the end of a chapter to that of the next one. */
  gotoFieldFight(): void {
    this.hide_chapter();
    this.hide_world();
    void m.battle_m.goNextChapter();
  }

  setMiniMap(drawing: Node): void {
    this.miniMap = drawing;
  }

  /** Shows the surroundings of the present stage on the main screen, as long as `holder` is visible there. */
  async onSmallMapShowChange(holder: Node): Promise<void> {
    this.holder = holder;
    this.takeMiniMap();
  }

  /** Takes the drawing to the main screen, unless the chapter's map needs it. */
  takeMiniMap(): void {
    const { holder, miniMap } = this;
    if (!holder || !miniMap || m.uiMgr.isShowing(Map_Chapter)) return;
    if (!holder.visible) {
      this.hideScanning();
      return;
    }
    const stage = currentStage();
    if (!stage) return;
    m.uiMgr.updateUI(Map_Chapter);
    const frame = holder.getChildByName('miniMap') ?? holder;
    frame.addChild(set(miniMap, { scaleX: smallScale, scaleY: smallScale }));
    const [x, y] = stage.pos;
    this.scan(miniMap, x, y);
    set(miniMap, {
      x: -scrollTo(x, miniMap.width, frame.width),
      y: -scrollTo(y, miniMap.height, frame.height),
    });
  }

  hideScanning(): void {
    if (!this.scanning) return;
    m.ueMgr.hide(UE.UE_ROT_SCA, this.scanning);
    this.scanning.remove();
  }

  private scan(miniMap: Node, x: number, y: number): void {
    this.scanning ??= set(new Box(), { width: 0, height: 0, scaleX: 2, scaleY: 2 });
    miniMap.addChild(set(this.scanning, { x, y }));
    m.ueMgr.show(UE.UE_ROT_SCA, this.scanning, { x: 0, y: 0 });
  }

  /** With the idle field come its maps. The drawing is made ahead, for the small one. */
  private async onFuncOpen(): Promise<void> {
    m.uiMgr.registUI(Map_Chapter);
    m.uiMgr.registUI(Map_World);
    await m.battle_m.GetBattleId();
    await m.uiMgr.loadUIAsync(Map_Chapter, true);
    this.takeMiniMap();
  }
}

/** Brings a place into the middle of the frame, as far as the drawing reaches. */
function scrollTo(place: number, size: number, frame: number): number {
  const most = size * smallScale - frame;
  return Math.max(0, Math.min(most, place * smallScale - frame / 2));
}

declare global {
  interface Registry {
    map: MapModule;
  }
}
