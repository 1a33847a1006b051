/** A picture of a view as a prepared player sees it. */
export interface Shot {
  /** Key of the view, or its number in `cfg_uiview`. */
  readonly view: string;
  /** Who plays. */
  readonly as: string;
  /** CSS pixels of the phone. */
  readonly width: number;
  readonly height: number;
  /** What to tap before, one after the other: names in the layout, or what is written on a thing. */
  readonly taps: readonly string[];
}

export interface Picture {
  /** A PNG in base64; absent when it didn't come to that. */
  readonly png?: string;
  /** What went wrong in the page. */
  readonly errors: readonly string[];
}
