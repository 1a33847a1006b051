import { FileRefused } from './fetchFile';

/** The log line for a file that can't be had. */
export function logNotLoaded(path: string, error: unknown): void {
  console.error(`Not loaded: ${path} (${error instanceof Error ? error.message : error})`);
}

/** True when the next try would fail as well: the server lacks the file, or its content can't be read. */
export const isLost = (error: unknown): boolean =>
  error instanceof FileRefused || error instanceof SyntaxError || error instanceof DOMException;
