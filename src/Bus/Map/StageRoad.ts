import { Box, Image, set } from '#engine';
import type { IT_instanceplot } from '#tables';

const picture = (name: string): string => `uiRes/battle/${name}.png`;

const beacon = picture('btn_checkpoint_big_boss');
/** Pictures of a node by its kind: ahead of the player, and reached. */
const nodePictures: Readonly<Record<number, readonly [ahead: string, reached: string]>> = {
  1: [picture('btn_checkpoint_small'), picture('btn_checkpoint_small2')],
  2: [picture('btn_checkpoint_big'), picture('btn_checkpoint_big2')],
  3: [beacon, beacon],
  4: [beacon, beacon],
};
const nodeAnchors: Readonly<Record<number, number>> = { 2: 0.6, 3: 0.8 };

const litLine = picture('img_map_line_01');
const darkLine = picture('img_map_line_02');

/** The stages of a chapter as nodes, and the lines that join them, lit up to the present one. */
export class StageRoad {
  readonly lines = new Box();
  readonly nodes = new Box();
  /** Images that wait for their next use, the oldest first. */
  private readonly imgs: Image[] = [];

  /** Draws a chapter anew. */
  lay(stages: readonly IT_instanceplot[], current: number): void {
    for (const image of [...this.lines.children, ...this.nodes.children]) {
      image.remove();
      if (!(image instanceof Image)) continue;
      image.width = null;
      this.imgs.push(set(image, { visible: true, scaleX: 1 }));
    }
    for (const [i, stage] of stages.entries()) {
      const { id, point, pos } = stage;
      if (!pos) ELog.e(`小地图位置配置为空,id:${id}`);
      const [x, y] = pos ?? [0, 0];
      const node = set(this.image(), { x, y, anchorX: 0.5, anchorY: nodeAnchors[point] ?? 0.5, rotation: 0 });
      this.nodes.addChild(node);
      const before = stages[i - 1];
      if (before) this.join(before, stage);
    }
    this.light(stages, current);
  }

  /** Shows these stages as they are for the player; the present one is marked by an effect in place of its node. */
  light(stages: readonly IT_instanceplot[], current: number): void {
    for (const { id, section, point } of stages) {
      const isReached = id <= current;
      const node = this.nodeAt(section);
      const skin = nodePictures[point]?.[isReached ? 1 : 0] ?? '';
      if (node) set(node, { skin, visible: id !== current });
      const line = this.lineTo(section);
      if (line) line.skin = isReached ? litLine : darkLine;
    }
  }

  nodeAt(section: number): Image | undefined {
    const node = this.nodes.children[section - 1];
    return node instanceof Image ? node : undefined;
  }

  /** The line that leads to a stage; the first one has none. */
  lineTo(section: number): Image | undefined {
    const line = this.lines.children[section - 2];
    return line instanceof Image ? line : undefined;
  }

  /** Makes a line dark again, under a lit one that can grow over it. */
  dim(line: Image): Image {
    const { x, y, width, rotation } = line;
    line.skin = darkLine;
    const lit = set(this.image(), {
      skin: litLine,
      anchorX: 1,
      anchorY: 0.5,
      scaleX: 0,
      x,
      y,
      width,
      rotation,
    });
    return this.lines.addChild(lit);
  }

  private join({ pos: from }: IT_instanceplot, { pos: to }: IT_instanceplot): void {
    const [[x, y], [nextX, nextY]] = [from ?? [0, 0], to ?? [0, 0]];
    const rotation = (Math.atan2(y - nextY, x - nextX) * 180) / Math.PI;
    const width = Math.hypot(x - nextX, y - nextY);
    this.lines.addChild(set(this.image(), { x, y, anchorX: 1, anchorY: 0.5, width, rotation }));
  }

  private image(): Image {
    return this.imgs.shift() ?? set(new Image(), { grid: '0,9,0,7' });
  }
}
