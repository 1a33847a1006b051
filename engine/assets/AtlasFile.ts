/** Page, x, y, width, height; a trimmed picture adds its offset and its full size. */
export type AtlasFrame =
  | readonly [page: number, x: number, y: number, width: number, height: number]
  | readonly [
      page: number,
      x: number,
      y: number,
      width: number,
      height: number,
      offsetX: number,
      offsetY: number,
      fullWidth: number,
      fullHeight: number,
    ];

/** Content of an ".atlas" file: many pictures on few pages. */
export interface AtlasFile {
  /** Files of the pages, beside the atlas file. */
  readonly pages: readonly string[];
  /** Picture path, as views name it, to its place. */
  readonly frames: Readonly<Record<string, AtlasFrame>>;
}
