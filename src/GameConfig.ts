import { designHeight, designWidth, registerClass } from '#engine';

/** Classes by the path under which layouts name them. */
export type Scripts = Readonly<Record<string, Parameters<typeof registerClass>[1]>>;

/** Design size of all layouts, and the scripts that they name. */
export class GameConfig {
  static readonly width = designWidth;
  static readonly height = designHeight;

  /** Registers the scripts of features; once, when the main part is loaded. */
  static init(features: readonly { readonly scripts?: Scripts }[]): void {
    for (const { scripts = {} } of features) {
      for (const [path, type] of Object.entries(scripts)) registerClass(path, type);
    }
  }
}
