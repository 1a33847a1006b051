/** Pictures of a view as a prepared player sees it. */
export interface Shot {
  /** Key of the view, or its number in `cfg_uiview`. */
  readonly view: string;
  /** Who plays. */
  readonly as: string;
  /** CSS pixels of the phone. */
  readonly width: number;
  readonly height: number;
  /** Before each picture, what to tap one after the other, as `Player` finds it. */
  readonly taps: readonly (readonly string[])[];
}

export interface Pictures {
  /** PNGs in base64. After a failure the last one shows how far it came. */
  readonly pngs: readonly string[];
  /** What went wrong in the page. */
  readonly errors: readonly string[];
}
