enum EState {
  stop,
  run,
  /** All urls are done; new ones are loaded at once. */
  wait,
}

/** Fetches files ahead, one at a time, while nothing else loads. */
export class FreeLoader {
  private _state = EState.stop;
  private readonly _urls: string[] = [];
  /** The next one to take. */
  private _urlIdx = 0;
  /** True while a load is being started, which itself changes the number of files on their way. */
  private _isWork = false;
  private isLoading = false;

  addUrl(url: string): void {
    this.addUrls([url]);
  }

  addUrls(urls: readonly string[]): void {
    this._urls.push(...urls.filter(Boolean));
    if (this._state === EState.wait) void this.next();
  }

  /** A file that is on its way when the loader stops still arrives. */
  updateState(load: boolean): void {
    if (this._isWork) return;
    if (!load) {
      this._state = EState.stop;
    } else if (this._state === EState.stop) {
      this._state = EState.run;
      void this.next();
    }
  }

  async next(): Promise<void> {
    if (this.isLoading) return;
    this.isLoading = true;
    while (this._state !== EState.stop) {
      const url = this._urls[this._urlIdx];
      this._state = url ? EState.run : EState.wait;
      if (!url) break;
      this._urlIdx++;
      if (m.resMgr.filterResUrls([url]).length === 0) continue;
      this._isWork = true;
      const loading = m.resMgr.load(url, undefined, m.resMgr.releasePreload);
      this._isWork = false;
      await loading;
    }
    this.isLoading = false;
  }
}
