/** ms without a byte after which the server counts as gone. */
const patience = 20_000;

/** Fetches a file; fails when the server refuses it or falls silent. */
export async function fetchFile(address: string): Promise<Response> {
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
    flush: () => clearTimeout(watch),
  });
  wait();
  try {
    const response = await fetch(address, { signal: control.signal });
    if (!response.ok) throw new Error(`${response.status}`);
    return new Response(response.body?.pipeThrough(heard) ?? null, response);
  } catch (error) {
    clearTimeout(watch);
    throw error;
  }
}
