// What the framework tells of views on the global event bus.

export const UI_LOADING_EVENT_KEY = 'UI_LOADING';
export const UI_LOADED_EVENT_KEY = 'UI_LOADED';
export const UI_SHOWED_EVENT_KEY = 'UI_SHOWED';
export const UI_HIDED_EVENT_KEY = 'UI_HIDED';

/** Which view an event is about. */
interface OfView {
  /** Its class's key; none for a class that was never registered. */
  readonly typeKey?: string;
}

declare global {
  interface GlobalEvents {
    /** `progress` of the view's files, 0 to 1. */
    [UI_LOADING_EVENT_KEY]: OfView & { readonly progress: number };
    [UI_LOADED_EVENT_KEY]: OfView & { readonly isOk: boolean };
    [UI_SHOWED_EVENT_KEY]: OfView;
    [UI_HIDED_EVENT_KEY]: OfView;
  }
}
