import { Box, Image, Label, set, tween } from '#engine';
import type { ChapterMapLayout } from '#layouts/Scenes/Map/ChapterMap';
import { UE } from '#src/Const/UE';
import type { IT_instanceplot } from '#tables';
import { StageMarker } from './StageMarker';
import { StageRoad } from './StageRoad';
import { stagesOf } from './stages';

/** Time in ms in which the line to the next stage lights up. */
export const advanceTime = 1300;
/** Middle of what is 100 × 100. */
const middle = { x: 50, y: 50 };

/** A chapter's map with its stages: the whole screen and the small map show this one drawing. */
export class ChapterDrawing {
  private readonly road = new StageRoad();
  private readonly title = set(new Image(), {
    skin: 'uiRes/battle/lab_map_01.png',
    anchorX: 0.5,
    anchorY: 0.5,
  });
  private readonly name = set(new Label(), { fontSize: 20, color: '#FFFFFF', centerX: 0, centerY: 0 });
  private readonly effectBox = set(new Box(), { width: 100, height: 100, anchorX: 0.5, anchorY: 0.5 });
  private readonly marker = new StageMarker();
  private chapter = 0;
  private stage = 0;

  /** `onMarkerTap` hears of taps on the small map too. */
  constructor(
    private readonly ui: Pick<ChapterMapLayout, 'node_layer' | 'op' | 'mapfire'>,
    onMarkerTap: () => void,
  ) {
    const { road, title, effectBox, marker } = this;
    title.addChild(this.name);
    for (const part of [road.lines, road.nodes, title, effectBox, marker.image, ui.mapfire])
      ui.node_layer.addChild(part);
    marker.image.on('click', onMarkerTap, this);
    this.showDot();
  }

  /**
   * Shows how far the player has come; tells the stage that was drawn before, if it lies in the same chapter. The
   * marker can stay there, to fly from there.
   */
  draw(stage: IT_instanceplot, keepsMarker: boolean): IT_instanceplot | undefined {
    const before = this.chapter === stage.chapter ? m.st.getBattleItem(this.stage) : undefined;
    if (before === stage) return undefined;
    const stages = stagesOf(stage.chapter);
    if (before) {
      const isNew = ({ id }: IT_instanceplot): boolean => id >= before.id && id <= stage.id;
      this.road.light(stages.filter(isNew), stage.id);
    } else {
      this.ui.op.skin = `uiRes/imgs/map/${m.st.table.cfg_worldmap.rows.get(String(stage.chapter))?.chapter_src}`;
      this.road.lay(stages, stage.id);
    }
    this.chapter = stage.chapter;
    this.stage = stage.id;
    this.name.text = stage.name;
    const [x, y] = stage.pos;
    set(this.title, { x, y: y + 56 });
    set(this.effectBox, { x, y });
    if (!keepsMarker || !before) this.floatMarker(stage);
    return before;
  }

  /** Lights the line to the present stage, with a fire that runs along it. */
  async advance({ section, pos: [x, y] }: IT_instanceplot): Promise<void> {
    const { road, effectBox, ui } = this;
    const { mapfire } = ui;
    const [line, from, node] = [road.lineTo(section), road.nodeAt(section - 1), road.nodeAt(section)];
    if (!line || !from || !node) return;
    node.visible = true;
    m.ueMgr.hide(UE.UE_CHAPTER_DOT, effectBox);
    set(mapfire, { x: from.x, y: from.y });
    m.ueMgr.show(UE.UE_MAPFIRE, mapfire, middle);
    tween.to(road.dim(line), { scaleX: 1 }, advanceTime);
    await tween.to(mapfire, { x, y }, advanceTime).ended;
    m.ueMgr.hide(UE.UE_MAPFIRE, mapfire);
    await m.ueMgr.play(UE.UE_MAPBOOM, mapfire, middle);
    await tween.to(mapfire, {}, 500).ended;
    node.visible = false;
    this.showDot();
  }

  /** The marker comes down at the present stage, and stays there for a moment. */
  async dropMarker({ pos: [x, y] }: IT_instanceplot): Promise<void> {
    const { marker } = this;
    await marker.flyTo(x - 50.5, y - 100, [720, 700]);
    await marker.rest(1200);
  }

  floatMarker({ pos: [x, y] }: IT_instanceplot): void {
    this.marker.float(x - 50.5, y - 150);
  }

  private showDot(): void {
    m.ueMgr.show(UE.UE_CHAPTER_DOT, this.effectBox, middle);
  }
}
