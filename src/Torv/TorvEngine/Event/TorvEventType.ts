/** Names of the framework's own events on the global bus. */
export enum TorvEventType {
  /** The stage or the canvas changed its size. */
  RESIZE_STAGE = 'ResizeStage',
}

declare global {
  interface GlobalEvents {
    [TorvEventType.RESIZE_STAGE]: undefined;
  }
}
