/** Protocol id and request number, four bytes each, little-endian; the body fills the rest of the message. */
const headSize = 8;

export interface Frame {
  readonly id: number;
  /** 0 for a push, and for a request that awaits no reply. */
  readonly reqId: number;
  readonly body: Uint8Array;
}

export function writeFrame({ id, reqId, body }: Frame): Uint8Array<ArrayBuffer> {
  const bytes = new Uint8Array(headSize + body.length);
  const head = new DataView(bytes.buffer);
  head.setUint32(0, id, true);
  head.setUint32(4, reqId, true);
  bytes.set(body, headSize);
  return bytes;
}

/** Undefined when the message is too short for a frame. */
export function readFrame(message: Uint8Array): Frame | undefined {
  if (message.length < headSize) return undefined;
  const head = new DataView(message.buffer, message.byteOffset);
  return { id: head.getUint32(0, true), reqId: head.getUint32(4, true), body: message.subarray(headSize) };
}
