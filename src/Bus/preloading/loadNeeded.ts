/**
 * Loads files without which the client cannot go on. `onLoaded` runs only when all of them are there; otherwise the
 * player is told, and can reload.
 */
export function loadNeeded(
  urls: readonly string[],
  onLoaded: () => void,
  onProgress?: (progress: number, resName: string) => void,
): void {
  const failed: string[] = [];
  const finish = (): void => {
    if (failed.length === 0) onLoaded();
    else m.env.showFailure();
  };
  void m.resMgr.load(urls, finish, onProgress, (url) => failed.push(url));
}
