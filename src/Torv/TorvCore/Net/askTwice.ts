import { type Answer, type AskedId, ask } from './ask';
import type { ReplyOf, RequestOf } from './INet';

/** Asks once more when no answer comes: for requests that the server answers the same way again. */
export async function askTwice<Id extends AskedId>(
  id: Id,
  payload: RequestOf<Id>,
): Promise<Answer<ReplyOf<Id>>> {
  const answer = await ask(id, payload);
  return answer.timedOut ? ask(id, payload) : answer;
}
