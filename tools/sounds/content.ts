/** What makes each sound, by its name. */
type Recordings = Readonly<Record<string, () => Float32Array>>;

/** The files of `content/sounds/` by their paths. */
export const files = Object.entries(
  import.meta.glob<Recordings>('/content/sounds/*.ts', { eager: true, import: 'default' }),
);
