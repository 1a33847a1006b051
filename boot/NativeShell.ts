/** The application around the page on a phone; it publishes itself as `nativeShell`. */
export interface NativeShell {
  call(name: string): unknown;
  callWithValue(name: string, value: string): unknown;
  setOrientation?(orientation: string): void;
  hideLoading?(): void;
}

export function findShell(): NativeShell | undefined {
  return Reflect.get(globalThis, 'nativeShell');
}
