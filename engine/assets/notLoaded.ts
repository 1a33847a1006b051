/** The log line for a file that can't be had. */
export function logNotLoaded(path: string, error: unknown): void {
  console.error(`Not loaded: ${path} (${error instanceof Error ? error.message : error})`);
}
