import { loader } from '#engine';
import { ControlsLayout } from '#layouts/Dev/Controls';
import { color } from '../../content/art/palette';
import { ButtonsPage } from './ButtonsPage';
import { DuelPage } from './duel/DuelPage';
import { loadLayout } from './loadLayout';
import { MotionPage } from './MotionPage';
import { MaterialsPage } from './materials/MaterialsPage';
import { icon } from './samples';
import { TextsPage } from './TextsPage';
import { WindowPage } from './window/WindowPage';

/** Every control in its states, on pages like those of the client. */
export class ControlsPage extends ControlsLayout {
  private readonly tabs = [
    { name: '按钮', icon: 'button', page: new ButtonsPage() },
    { name: '文字', icon: 'text', page: new TextsPage() },
    { name: '动态', icon: 'motion', page: new MotionPage() },
    { name: '材质', icon: 'paint', page: new MaterialsPage() },
    { name: '窗口', icon: 'button', page: new WindowPage() },
    { name: '技能', icon: 'battle', page: new DuelPage() },
  ];

  /** The page, with all files that it shows. */
  static async open(): Promise<ControlsPage> {
    const layouts = ['Controls', 'Buttons', 'ItemWindow', 'Texts', 'Motion', 'Duel', 'Materials', 'Window'];
    const atlases = ['samples', 'headicon'].map((name) => `res/atlas/uiRes/${name}.atlas`);
    await Promise.all([loader.load(atlases), ...layouts.map((name) => loadLayout(`Dev/${name}.scene`))]);
    return new ControlsPage();
  }

  constructor() {
    super();
    this.list_currency.fill([
      { icon: icon('diamond'), num: '12,480' },
      { icon: icon('coin'), num: '98.4万' },
      { icon: icon('medal'), num: '3,200' },
    ]);
    this.list_tab.selectEnable = true;
    this.list_tab.selectHandler = (index) => this.open(index);
    this.list_tab.selectedIndex = 0;
  }

  private open(index: number): void {
    this.list_tab.fill(
      this.tabs.map((tab, i) => ({
        name: { text: tab.name, color: i === index ? color.value : color.caption },
        skin: { skin: icon(tab.icon), grey: i !== index },
        selectImg: i === index,
      })),
    );
    const tab = this.tabs[index];
    if (!tab) return;
    this.txt_title.text = tab.name;
    this.pages.removeChildren();
    this.pages.addChild(tab.page);
  }
}
