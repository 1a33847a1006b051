import { PersonViewLayout } from '#layouts/Scenes/CommonPopUp/PersonView';
import { PopupView } from '../Common/pages/PopupView';
import { type Person, stateOf } from '../Common/people/Person';

/** A card of what is known of a player, with the picture of his class. */
export class PersonView extends PopupView<PersonViewLayout> {
  static readonly _name = 'PersonView';
  static readonly layout = PersonViewLayout;
  static readonly ress = ['res/atlas/uiRes/social.atlas'];
  private person: Person | undefined;

  override onUpdateUI(person: Person): void {
    this.person = person;
    this.redraw();
  }

  protected override draw(): void {
    const { ui, person } = this;
    if (!person) return;
    const { name, hero_id, level, away, notes = [] } = person;
    const { light, text, color } = stateOf(person);
    ui.figure.skin = m.st.getHeroBodyPic(hero_id) ?? '';
    ui.txt_name.text = name;
    ui.txt_class.text = m.st.getProfessionName(hero_id);
    ui.box_state.visible = away !== undefined;
    ui.box_state.data = { light, state: { text, color } };
    const lines = [...(level === undefined ? [] : [`等级 ${level}`]), ...notes];
    ui.txt_notes.text = lines.join('\n');
  }
}
