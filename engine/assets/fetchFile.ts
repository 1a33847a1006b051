import { Turns } from './Turns';

/** While developing there is no line, only a machine that may be busy. */
const isHere = import.meta.env.DEV;

/** ms without a byte after which the server counts as gone. */
const patience = isHere ? 120_000 : 10_000;

/** ms before each further try. */
const pauses = [1000, 3000];

/** Files that are on their way at a time. More would keep the requests of players waiting on a slow line. */
const fetching = new Turns(isHere ? 40 : 3);

/** The server doesn't have the file or doesn't give it: asking again is no use. */
export class FileRefused extends Error {}

/** Fetches a file whole. Lines lose requests, so it is asked for again before it counts as failed. */
export async function fetchFile(address: string): Promise<Response> {
  for (const pause of pauses) {
    try {
      return await fetching.take(() => tryOnce(address));
    } catch (error) {
      if (error instanceof FileRefused) throw error;
      await new Promise((goOn) => setTimeout(goOn, pause));
    }
  }
  return fetching.take(() => tryOnce(address));
}

async function tryOnce(address: string): Promise<Response> {
  const control = new AbortController();
  let watch = 0;
  const wait = (): void => {
    clearTimeout(watch);
    watch = window.setTimeout(() => control.abort(new Error('no answer')), patience);
  };
  const heard = new TransformStream<Uint8Array, Uint8Array>({
    transform(bytes, output) {
      wait();
      output.enqueue(bytes);
    },
  });
  wait();
  try {
    const response = await fetch(address, { signal: control.signal });
    const { ok, status, body } = response;
    if (!ok) throw new (isFinal(status) ? FileRefused : Error)(`${status}`);
    return new Response(await unpack(await new Response(body?.pipeThrough(heard), response).blob()));
  } finally {
    clearTimeout(watch);
  }
}

/** Releases hold packed what gets much smaller by it: few hosts would pack files of these kinds on the way. */
async function unpack(file: Blob): Promise<Blob> {
  const start = new Uint8Array(await file.slice(0, 2).arrayBuffer());
  if (start[0] !== 0x1f || start[1] !== 0x8b) return file;
  return new Response(file.stream().pipeThrough(new DecompressionStream('gzip'))).blob();
}

/** Other refusals pass: too many requests at a time, a server that starts. */
const isFinal = (status: number): boolean => status < 500 && status !== 408 && status !== 429;
