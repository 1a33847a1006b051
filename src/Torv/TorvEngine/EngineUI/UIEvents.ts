// What the framework tells of views on the global event bus; each carries the view's `typeKey`.

/** With the `progress` of its files, 0 to 1. */
export const UI_LOADING_EVENT_KEY = 'UI_LOADING';
/** With `isOk`. */
export const UI_LOADED_EVENT_KEY = 'UI_LOADED';
export const UI_SHOWED_EVENT_KEY = 'UI_SHOWED';
export const UI_HIDED_EVENT_KEY = 'UI_HIDED';
