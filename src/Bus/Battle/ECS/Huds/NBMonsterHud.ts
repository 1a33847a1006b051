import { NBMonsterHudViewLayout } from '#layouts/Scenes/HudViews/NBMonsterHudView';
import { BaseRoleHud } from './BaseRoleHud';

/** Over the head of an elite. */
export class NBMonsterHud extends BaseRoleHud<NBMonsterHudViewLayout> {
  static readonly _name = 'NBMonsterHud';
  static readonly layout = NBMonsterHudViewLayout;
}
