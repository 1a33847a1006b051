import { Turns } from './Turns';

/** While developing there is no line, only a machine that may be busy. */
const isHere = import.meta.env.DEV;

/** Seconds without a byte after which the server counts as gone. */
const patience = isHere ? 120 : 10;

/** ms before each further try. */
const pauses = [1000, 3000];

/** Connections that a browser has to one server, and how many of them files leave to requests at first. */
const connections = 6;
const spared = 3;

/** Files that are on their way at a time. */
const fetching = new Turns(isHere ? 40 : connections - spared);
let hasAll = isHere;

/** Files take all connections from now on: nobody waits for a request beside them any more. */
export function takeAllConnections(): void {
  if (!hasAll) fetching.add(spared);
  hasAll = true;
}

/** The server doesn't have the file or doesn't give it: asking again is no use. */
export class FileRefused extends Error {}

/** What the server has sent. */
interface Whole {
  readonly bytes: ArrayBuffer;
  readonly type: string;
}

/** Fetches a file whole. Lines lose requests, so it is asked for again before it counts as failed. */
export async function fetchFile(address: string): Promise<Response> {
  for (const pause of pauses) {
    try {
      return await unpack(await fetching.take(() => tryOnce(address)));
    } catch (error) {
      if (error instanceof FileRefused) throw error;
      await new Promise((goOn) => setTimeout(goOn, pause));
    }
  }
  return unpack(await fetching.take(() => tryOnce(address)));
}

async function tryOnce(address: string): Promise<Whole> {
  const control = new AbortController();
  // a phone that slept or drew all the time has counted one second, however long that was
  let silence = 0;
  const watch = setInterval(() => {
    if (++silence >= patience) control.abort(new Error('no answer'));
  }, 1000);
  const heard = new TransformStream<Uint8Array, Uint8Array>({
    transform(bytes, output) {
      silence = 0;
      output.enqueue(bytes);
    },
  });
  try {
    const response = await fetch(address, { signal: control.signal });
    const { ok, status, body, headers } = response;
    if (!ok) throw new (isFinal(status) ? FileRefused : Error)(`${status}`);
    const bytes = await new Response(body?.pipeThrough(heard)).arrayBuffer();
    return { bytes, type: headers.get('content-type') ?? '' };
  } finally {
    clearInterval(watch);
  }
}

/** Releases hold packed what gets much smaller by it: few hosts would pack files of these kinds on the way. */
async function unpack({ bytes, type }: Whole): Promise<Response> {
  const headers = { 'content-type': type };
  const [first, second] = new Uint8Array(bytes);
  if (first !== 0x1f || second !== 0x8b) return new Response(bytes, { headers });
  const unpacked = new Response(bytes).body?.pipeThrough(new DecompressionStream('gzip'));
  return new Response(await new Response(unpacked).arrayBuffer(), { headers });
}

/** Other refusals pass: too many requests at a time, a server that starts. */
const isFinal = (status: number): boolean => status < 500 && status !== 408 && status !== 429;
