/**
 * Loads files without which the client cannot go on. `onLoaded` runs only when all of them are there; with the first
 * that fails the player is told, and can reload.
 */
export function loadNeeded(
  urls: readonly string[],
  onLoaded: () => void,
  onProgress?: (progress: number, resName: string) => void,
): void {
  let isWhole = true;
  const fail = (): void => {
    isWhole = false;
    m.env.showFailure();
  };
  void m.resMgr.load(urls, () => isWhole && onLoaded(), onProgress, fail);
}
