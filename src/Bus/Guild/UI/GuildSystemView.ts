import { GuildSystemViewLayout } from '#layouts/Scenes/Guild/GuildSystemView';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { levelText } from '../../Common/opening/viewRows';
import { guildDots } from '../dots';
import { guildPlaces } from '../GuildConst';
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
    ...m.guild_m.model.yard.map(({ changed }) => changed),
    m.YMain.coinItemChange,
  ];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    for (const { place, view } of this.places)
      place.on('click', () => void m.main_m.openViewById(view), this);
  }

  /** The places with their signs, and what these say while a place is closed. */
  private get places() {
    const { ui } = this;
    const { hall, research, shop, boxes, bounties } = guildPlaces;
    return [
      { view: hall, place: ui.guild_hall, sign: ui.hall_sign, opening: ui.hall_opening },
      { view: research, place: ui.guild_research, sign: ui.skill_sign, opening: ui.skill_opening },
      { view: shop, place: ui.guild_store, sign: ui.store_sign, opening: ui.store_opening },
      { view: boxes, place: ui.guild_box, sign: ui.box_sign, opening: ui.box_opening },
      { view: bounties, place: ui.guild_task, sign: ui.task_sign, opening: ui.task_opening },
    ];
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
    for (const { view, sign, opening } of this.places) {
      const isOpen = m.YMain.get_is_open(view);
      sign.alpha = isOpen ? 1 : 0.6;
      opening.text = isOpen ? '' : levelText(m.st.getUIViewItem(view));
    }
    ui.box_dot.visible = guildDots.boxes(model);
    ui.hall_dot.visible = guildDots.hall(model);
    ui.skill_dot.visible = guildDots.research(model);
    ui.store_dot.visible = guildDots.shop(model);
    ui.task_dot.visible = guildDots.bounties(model);
  }
}
