import { BattleLayout } from '#layouts/Dev/Battle';

/** The main screen as the kit draws it. */
export class BattlePage extends BattleLayout {}
