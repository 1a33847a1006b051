import { refusals } from '../../content/tables/kit/refusals';

type Codes = { readonly [Name in keyof typeof refusals]: (typeof refusals)[Name][0] };

/** Why the server refuses a request, by the code that it answers. */
export const ErrorCode = Object.fromEntries(
  Object.entries(refusals).map(([name, [code]]) => [name, code]),
) as Codes;
export type ErrorCode = Codes[keyof Codes];

/** Thrown by a handler that refuses; nothing of what it changed stays. */
export class Refusal extends Error {
  constructor(readonly code: ErrorCode) {
    super(`refused with ${code}`);
  }
}
