import { topLevel } from '../../../server/common/standing';
import type { Game } from '../../../server/game/Game';
import { Person } from '../../../server/people/Person';

/** Somebody who begins to play, by the requests of a client and in a time of his own. */
export class Newcomer extends Person {
  losses = 0;
  /** When he next looks into the idle box. */
  boxAt = 0;
  /** Power and stage at which he last thought of a fight, and decided against it. */
  shied = '';

  constructor(
    game: Game,
    /** Classes in the order in which he wants them. */
    readonly classes: readonly number[],
    private readonly wait: (seconds: number) => void,
  ) {
    const name = '新兵';
    super(game, { name, classes, level: 1, pace: 100, guild: undefined, hours: [0, 24], voice: '-' }, []);
    const [hero_id = 1] = classes;
    const account_id = 1;
    const token = game.admit(account_id, 1);
    game.clients.add(this);
    this.ask(10010002, { account_id, token, nickname: name, hero_id });
    this.ask(10010001, { account_id, token });
    this.ask(10010003, {});
  }

  get level(): number {
    return topLevel(this.player);
  }

  /** Lets the time go by that something takes. */
  spend(seconds: number): true {
    this.wait(seconds);
    return true;
  }
}
