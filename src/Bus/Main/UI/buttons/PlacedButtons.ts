import { Image } from '#engine';
import type { MainViewLayout } from '#layouts/Scenes/MainView';
import type { BtnItem } from '../../BtnItem';
import { ButtonBox } from './ButtonBox';
import { recordOf } from './ButtonList';

const lockedPool = 'uiRes/main-view/btn_maincity_rightdown_lock-.png';
const padlock = 'uiRes/common2/ty_icon_lock.png';

/** Where the taps of those lead that aren't like the others. */
interface OwnWays {
  readonly stronger: () => void;
  readonly vip: () => void;
  readonly buff: () => void;
}

/** Buttons of the main screen that have a place of their own in its layout. */
export class PlacedButtons {
  readonly friends: ButtonBox;
  readonly mail: ButtonBox;
  private readonly bottom: readonly ButtonBox[];
  private readonly expPool: ButtonBox;
  private readonly stronger: ButtonBox;
  private readonly vip: ButtonBox;

  constructor(
    private readonly ui: MainViewLayout,
    onClick: (item: BtnItem | undefined) => void,
    ways: OwnWays,
  ) {
    this.bottom = [ui.gene, ui.role, ui.sect].map((box) => new ButtonBox(box, onClick, drawBottom));
    this.expPool = new ButtonBox(ui.exp_pool, onClick);
    this.friends = new ButtonBox(ui.firendBtn, onClick);
    this.mail = new ButtonBox(ui.mailBtn, onClick);
    this.stronger = new ButtonBox(ui.be_stonger, ways.stronger);
    this.vip = new ButtonBox(ui.vipBtn, ways.vip);
    ui.buffBtn.on('click', ways.buff, this);
  }

  showBottom(items: readonly BtnItem[]): void {
    for (const [index, box] of this.bottom.entries()) box.show(items[index]);
  }

  showExpPool(item: BtnItem): void {
    const { exp_pool, exp_tank, expPerL } = this.ui;
    this.expPool.show(item);
    const frame = exp_pool.getChildByName('frame');
    if (frame instanceof Image) frame.skin = (item.isLock ? lockedPool : item.cfg.icon) ?? '';
    exp_tank.visible = expPerL.visible = !item.isLock;
  }

  /** It shows while it is locked: its lock stands for a defeat. */
  showStronger(item: BtnItem): void {
    this.stronger.show(item);
    this.ui.be_stonger.visible = item.isLock;
  }

  showVip(item: BtnItem): void {
    const grade = m.vip.vipGrade;
    const { vipBtn, one, two } = this.ui;
    vipBtn.visible = true;
    two.visible = grade >= 10;
    one.skin = digit(grade < 10 ? grade : Math.floor((grade % 100) / 10));
    two.skin = two.visible ? digit(grade % 10) : '';
    this.vip.show(item);
  }
}

const digit = (value: number): string => `uiRes/common2/ty_fclip_VIP_${value}.png`;

/** A closed button shows a padlock. */
function drawBottom(item: BtnItem): void {
  const { name, skin } = recordOf(item);
  if (item.node) item.node.data = { name, skin: item.isLock ? padlock : skin };
}
