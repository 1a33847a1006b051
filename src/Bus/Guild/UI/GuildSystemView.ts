import { GuildSystemViewLayout } from '#layouts/Scenes/Guild/GuildSystemView';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { guildDots } from '../dots';
import { GuildPage } from './GuildPage';

/** Levels of the hall from which on the yard has grown. */
const grown = [7, 4];

/** The yard at a level of the hall. */
export const yardOf = (level: number): string => {
  const stage = grown.findIndex((from) => level >= from);
  return `uiRes/guild/yard_${stage < 0 ? 1 : 3 - stage}.jpg`;
};

/** The yard, whose places are the guild's buildings. */
export class GuildSystemView extends GuildPage<GuildSystemViewLayout> {
  static readonly _name = 'GuildSystemView';
  static readonly layout = GuildSystemViewLayout;
  protected override readonly follows = [
    ...[m.guild_m.model].flatMap(({ system, hall, research, shop, boxes, points, bounties }) =>
      [system, hall, research, shop, boxes, points, bounties].map(({ changed }) => changed),
    ),
    m.YMain.coinItemChange,
  ];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { guild_m } = m;
    const { guild_hall, guild_research, guild_store, guild_box, guild_task } = this.ui;
    guild_hall.on('click', () => void guild_m.showGuildHall(), this);
    guild_research.on('click', () => void guild_m.showGuildSkill(), this);
    guild_store.on('click', () => void guild_m.showGuildStore(), this);
    guild_box.on('click', () => void guild_m.showGuildBox(), this);
    guild_task.on('click', () => void guild_m.showGuildMission(), this);
  }

  protected override load() {
    return this.model.system.load();
  }

  protected override draw(): void {
    const { ui, model } = this;
    // who has just been sent away reads why before the yard he knows
    if (!m.guild_m.isGuild) return;
    const { faction_name = '', faction_lv = 1, funds = 0 } = model.system.value ?? {};
    ui.yard.skin = yardOf(faction_lv);
    ui.guild_name.text = faction_name;
    ui.guild_lv.text = `Lv.${faction_lv}`;
    ui.guild_rating.text = '普通';
    ui.guild_funds.text = numTranfer(funds) ?? '';
    ui.box_dot.visible = guildDots.boxes(model);
    ui.hall_dot.visible = guildDots.hall(model);
    ui.skill_dot.visible = guildDots.research(model);
    ui.store_dot.visible = guildDots.shop(model);
    ui.task_dot.visible = guildDots.bounties(model);
  }
}

declare global {
  interface Views {
    GuildSystemView: GuildSystemView;
  }
}
