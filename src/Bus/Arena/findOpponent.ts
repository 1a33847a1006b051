import { realClock } from '#engine';
import { General } from '#src/Const/General';
import { explain } from '#src/Torv/TorvCore/Net/explain';

/** Has the server look for an opponent. False when there is nobody: the player has read why by then. */
export async function findOpponent(): Promise<boolean> {
  const search = {};
  const isFound = await new Promise<boolean>((settle) => {
    const giveUp = async (): Promise<void> => {
      settle(false);
      explain(await m.arena_m.send_CancelMatch());
    };
    const patience = m.st.generalCfg(General.searchTime);
    if (patience) realClock.once(patience * 1000, search, giveUp);
    const begin = async (): Promise<void> => {
      const answer = await m.arena_m.send_StartMatch(() => settle(true));
      explain(answer);
      if (!answer.ok) settle(false);
    };
    void begin();
  });
  realClock.clearAll(search);
  return isFound;
}
