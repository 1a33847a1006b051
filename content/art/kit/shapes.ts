import type { Drawing } from './Drawing';

/** How a shape is filled and framed. */
export interface Look {
  readonly fill?: string;
  readonly line?: string;
  /** Thickness of the frame, which lies inside the shape's size. */
  readonly lineWidth?: number;
  readonly opacity?: number;
}

/** Place, size, and how much is cut off the top-left and bottom-right corners. */
export type Cut = readonly [x: number, y: number, width: number, height: number, corner: number];

/** Rectangle with two corners cut off, the shape of everything here. */
export function cut([x, y, width, height, corner]: Cut, look: Look): string {
  const half = look.line ? (look.lineWidth ?? 2) / 2 : 0;
  const left = x + half;
  const top = y + half;
  const right = x + width - half;
  const bottom = y + height - half;
  const c = inner(corner, half);
  const path = `M${left + c},${top}H${right}V${bottom - c}L${right - c},${bottom}H${left}V${top + c}Z`;
  return `<path d="${path}" ${attributes(look)}/>`;
}

/** A band along the lower edge of such a rectangle, inside its frame. */
export function foot([x, y, width, height, corner]: Cut, thickness: number, look: Look, frame = 2): string {
  const c = inner(corner, frame);
  const slope = Math.min(thickness, c);
  const left = x + frame;
  const right = x + width - frame;
  const bottom = y + height - frame;
  const start = `M${left},${bottom - thickness}H${right - c + slope}V${bottom - slope}`;
  return `<path d="${start}L${right - c},${bottom}H${left}Z" ${attributes(look)}/>`;
}

/** A band along the upper edge. */
export function brow([x, y, width, height, corner]: Cut, thickness: number, look: Look, frame = 2): string {
  const turned = foot([0, 0, width, height, corner], thickness, look, frame);
  return `<g transform="translate(${x + width},${y + height}) rotate(180)">${turned}</g>`;
}

export function rect(x: number, y: number, width: number, height: number, fill: string, round = 0): string {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${fill}"/>`;
}

export function circle(x: number, y: number, radius: number, look: Look): string {
  const half = look.line ? (look.lineWidth ?? 2) / 2 : 0;
  return `<circle cx="${x}" cy="${y}" r="${radius - half}" ${attributes(look)}/>`;
}

/** A drawing that isn't stretched. */
export function drawing(width: number, height: number, svg: string): Drawing {
  return { width, height, svg, grid: '', states: 1 };
}

/** A drawing whose borders keep their size when it is stretched. */
export function sliced(width: number, height: number, grid: string, svg: string): Drawing {
  return { width, height, svg, grid, states: 1 };
}

/** Ground of any size: the outer thirds are border, the middle is stretched. */
export function plate(corner: number, look: Look): Drawing {
  const border = corner + 4;
  const shape: Cut = [0, 0, border * 3, border * 3, corner];
  return sliced(border * 3, border * 3, `${border},${border},${border},${border}`, cut(shape, look));
}

/**
 * Pictures of a button, one below the other: normal, pressed, selected. Each leaves its first and last line
 * clear, so that a scaled one doesn't show the edge of the next.
 */
export function states(
  width: number,
  height: number,
  grid: string,
  svgs: readonly [string, string, string],
): Drawing {
  const svg = svgs.map((part, index) => `<g transform="translate(0,${index * height})">${part}</g>`).join('');
  return { width, height: height * 3, svg, grid, states: 3 };
}

/** What is left of a cut corner at a distance inside it. */
function inner(corner: number, distance: number): number {
  return corner - distance * (2 - Math.SQRT2);
}

function attributes({ fill = 'none', line, lineWidth = 2, opacity = 1 }: Look): string {
  const stroke = line ? ` stroke="${line}" stroke-width="${lineWidth}"` : '';
  return `fill="${fill}"${stroke}${opacity < 1 ? ` opacity="${opacity}"` : ''}`;
}
