import { type MessageType, vorlane_pt } from '#messages';
import { type Frame, writeFrame } from '#src/Torv/TorvCore/Net/frame';
import { ErrorCode, Refusal } from './ErrorCode';

const types: Readonly<Record<string, MessageType>> = vorlane_pt;

export function isRequest(id: number): boolean {
  return `Cs_${id}` in types;
}

/** Whether a request is answered with the report of a fight. */
export function isFight(id: number): boolean {
  const reply = types[`Sc_${id}`]?.create() ?? {};
  return 'war_command' in reply || 'bs' in reply;
}

/** A request as it arrives: with all its fields. */
export function requestOf(id: number, fields: object): object {
  return Object.assign(types[`Cs_${id}`]?.create() ?? {}, fields);
}

/** What a request carries; one that can't be read is refused. */
export function decode({ id, body }: Frame): object {
  const type = types[`Cs_${id}`];
  try {
    const request = type?.decode(body);
    if (request && type?.verify(request) === null) return request;
  } catch {
    // refused below
  }
  throw new Refusal(ErrorCode.BAD_REQUEST);
}

/** Writes a reply or push, which reports success unless it says otherwise; undefined when the id has none. */
export function encode({ id, reqId }: Pick<Frame, 'id' | 'reqId'>, message?: object): Uint8Array | undefined {
  const type = types[`Sc_${id}`];
  if (!type) return undefined;
  const whole = { res: { result: 1 }, ...message };
  const fault = type.verify(whole);
  if (fault) throw new Error(`Sc_${id}: ${fault}`);
  return writeFrame({ id, reqId, body: type.encode(whole).finish() });
}

/** Writes why a request is refused; a reply whose type has no header can only say nothing. */
export function encodeRefusal(frame: Frame, code: ErrorCode): Uint8Array | undefined {
  const header = { res: { result: code } };
  return encode(frame, types[`Sc_${frame.id}`]?.verify(header) ? { res: undefined } : header);
}
