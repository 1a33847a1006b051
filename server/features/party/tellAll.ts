import type { Party } from '../../common/parties';
import type { Message, PushId } from '../../game/Feature';
import type { Game } from '../../game/Game';

/** Tells all members something, except one. */
export function tellAll<Id extends PushId>(
  game: Game,
  { members }: Party,
  id: Id,
  message: Message<Id>,
  except?: number,
): void {
  for (const role_id of members) if (role_id !== except) game.clientOf(role_id)?.push(id, message);
}
