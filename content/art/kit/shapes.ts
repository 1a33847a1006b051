import type { Drawing } from './Drawing';

/** How a shape is filled and framed. */
export interface Look {
  readonly fill?: string;
  readonly line?: string;
  /** Thickness of the frame, which lies inside the shape's size. */
  readonly lineWidth?: number;
  readonly opacity?: number;
}

/** Rectangle with the top-left and bottom-right corners cut off by `corner`. */
export function cut(x: number, y: number, width: number, height: number, corner: number, look: Look): string {
  const half = look.line ? (look.lineWidth ?? 2) / 2 : 0;
  const left = x + half;
  const top = y + half;
  const right = x + width - half;
  const bottom = y + height - half;
  const c = corner - half * (2 - Math.SQRT2);
  const path = `M${left + c},${top}H${right}V${bottom - c}L${right - c},${bottom}H${left}V${top + c}Z`;
  return `<path d="${path}" ${attributes(look)}/>`;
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

/** Pictures of a button, one below the other. A clear line around each keeps the next one out when scaled. */
export function states(width: number, height: number, grid: string, svgs: readonly string[]): Drawing {
  const svg = svgs.map((part, index) => `<g transform="translate(0,${index * height})">${part}</g>`).join('');
  return { width, height: height * svgs.length, svg, grid, states: svgs.length === 3 ? 3 : 2 };
}

function attributes({ fill = 'none', line, lineWidth = 2, opacity }: Look): string {
  const stroke = line ? ` stroke="${line}" stroke-width="${lineWidth}"` : '';
  return `fill="${fill}"${stroke}${opacity === undefined ? '' : ` opacity="${opacity}"`}`;
}
