import { Image, Label, type Node } from '#engine';

interface Place {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly alpha: number;
}

export interface DrawnPicture extends Place {
  readonly skin: string;
  /** "top,right,bottom,left" of nine parts. */
  readonly grid: string;
}

export interface DrawnText extends Place {
  readonly text: string;
  readonly size: number;
  readonly color: string;
  readonly bold: boolean;
  readonly stroke: number;
  readonly strokeColor: string;
}

export type Drawn = DrawnPicture | DrawnText;

/** What a screen shows, from back to front: enough to draw it again without the engine. */
export function drawnIn(node: Node, opacity = 1): Drawn[] {
  if (!node.visible) return [];
  const alpha = opacity * node.alpha;
  const { x, y } = node.toStage(0, 0);
  const end = node.toStage(node.width, node.height);
  const place = { x, y, width: end.x - x, height: end.y - y, alpha };
  const own: Drawn[] = [];
  if (node instanceof Image && node.skin) own.push({ ...place, skin: node.skin, grid: node.grid });
  if (node instanceof Label && node.text) {
    const { text, fontSize: size, color, bold, stroke, strokeColor } = node;
    own.push({ ...place, text, size, color: color || '#ffffff', bold, stroke, strokeColor });
  }
  return [...own, ...node.drawn.flatMap((child) => drawnIn(child, alpha))];
}
