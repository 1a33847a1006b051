/** What layouts can set, for the step that checks them. */
export const classesFile = 'build/cache/classes.json';
