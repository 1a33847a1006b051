/** A place on the ground: x runs against the columns of the grid, y along its rows, which is the scene's z. */
export interface IPos {
  x: number;
  y: number;
}

/** A cell of the grid, or the place that it stands for. */
export interface MapPoint extends IPos {
  /** Degrees that whoever stands there is turned by. */
  euler?: string;
}

/** "map/map_<id>.json" */
export interface MapFile {
  readonly mapId: number;
  /** Scene that the grid was made for. */
  readonly mapUrl: string;
  readonly mapWidth: number;
  readonly mapHeight: number;
  /** Cells by what stands there, an id of `cfg_monster`. */
  readonly itemData: Readonly<Record<string, readonly MapPoint[]>>;
  /** Legend for editors of the file. */
  readonly mapItems: Readonly<Record<string, MapLegend>>;
}

export interface MapLegend {
  readonly id: number;
  readonly color: string;
  readonly visible: boolean;
  readonly type: string;
  readonly range: string;
  readonly euler?: string;
}

/** 0 for each cell that can be walked on, by column and row. */
export type WalkGrid = number[][];

/** Marks blocked cells. */
export const wallId = 40000;

export const mapPath = (mapId: number): string => `map/map_${mapId}.json`;

/** Ids of a map in rising order. */
export const idsOf = ({ itemData }: MapFile): number[] =>
  Object.keys(itemData)
    .map(Number)
    .sort((a, b) => a - b);

/** `kindOf` is asked once a cell for the kind of what stands there; 0 is a wall. */
export function make2dMapData(file: MapFile, kindOf: (id: number) => number): WalkGrid {
  const grid = Array.from({ length: file.mapWidth }, () => new Array<number>(file.mapHeight).fill(0));
  for (const id of idsOf(file)) {
    for (const { x, y } of file.itemData[id] ?? []) {
      const column = grid[x];
      const wall = kindOf(id) < 1;
      if (column?.[y] !== undefined) column[y] = wall ? 1 : 0;
    }
  }
  return grid;
}

/** Centre of a cell on the ground. */
export const getClientPosByMapPos = ({ x, y }: IPos): IPos => ({ x: -x - 0.5, y: y + 0.5 });

/** The cell that a place on the ground lies in. */
export const cellOf = ({ x, y }: IPos): IPos => ({ x: Math.floor(Math.abs(x)), y: Math.floor(y) });
