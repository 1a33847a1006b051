import { callLater, type Node, type RichText } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { popIn } from '#src/Torv/TorvEngine/utils/popIn';
import { NumInputComp } from '../../Common/NumInputComp';
import { heroHead } from '../../Common/people/heroHead';
import { showWays } from '../../Common/prices/showWays';
import { paidTap } from '../../Common/touch/busy';
import { outlastTap } from '../../Common/touch/outlastTap';
import { TipParts } from './TipParts';

/** What the player has chosen in the tip. */
export interface TipChoice {
  /** The hero whom it is for; 0 without one. */
  readonly roleid: number;
  readonly count: number;
}

/** Something that can be done with the thing. The tip stays open unless this closes it. */
export type TipAction = readonly [label: string, run: (choice: TipChoice) => unknown];

/** Places for heroes. */
const places = 5;

/** The one window that tells about a thing, with what can be done with it, whom for, and where to get more. */
export class DetailsView extends TipParts {
  static readonly _name = 'DetailsView';
  override layerType = LayerType.TipsUILayer;
  outParam: TipChoice = { roleid: 0, count: 1 };
  private actions: readonly TipAction[] = [];
  private maxCount = 1;
  private countAction: ((count: number) => void) | null = null;
  /** It comes up with the first thing, and stays for those that follow it. */
  private comesUp = false;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_btn, list_role, btn_minus, btn_plus } = this.ui;
    list_btn.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') this.act(index);
    };
    list_role.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') this.chooseHero(index);
    };
    btn_minus.on('click', () => this.step(-1), this);
    btn_plus.on('click', () => this.step(1), this);
    if (this.input) this.input.inputCb = (count) => this.setCount(count);
  }

  override afterShow(): void {
    super.afterShow();
    this.comesUp = true;
  }

  /** Empty as it is then, it doesn't come back when a story gives the screen free. */
  override afterHide(): void {
    super.afterHide();
    this.clearPanel();
    m.uiMgr.closeUI(DetailsView);
  }

  override onClickMask(): void {
    this.onHide();
  }

  override async buildView(): Promise<this> {
    if (this.comesUp) {
      outlastTap(paidTap);
      callLater(this, () => popIn(this.ui.tip));
    }
    this.comesUp = false;
    return super.buildView();
  }

  override clearPanel(): void {
    super.clearPanel();
    const { list_btn, list_role, comp_access } = this.ui;
    for (const part of [list_btn, list_role, comp_access]) part.visible = false;
    this.actions = [];
    this.outParam = { roleid: 0, count: 1 };
    this.countAction = null;
    this.input?.hidePanel();
    DateUtil.countdownClearAll(this);
  }

  /** Adds buttons above those that there are. The uppermost stands out. */
  comp_BtnArray(actions: readonly TipAction[]): void {
    this.actions = [...actions, ...this.actions];
    const { list_btn } = this.ui;
    list_btn.visible = this.actions.length > 0;
    list_btn.fill(
      this.actions.map(([label], index) =>
        index === 0 ? { main: label, plain: false } : { plain: label, main: false },
      ),
    );
  }

  /** Shows where there is more of it; `views` are ids in `cfg_uiview`. */
  comp_Access(views: readonly number[]): void {
    const { stands } = this;
    this.ui.comp_access.visible = true;
    showWays(this.ui.list_access, views, () => stands() && this.onHide());
  }

  /** Lets the player choose whom it is for, first of all `likeliest`. With one hero there is nothing to choose. */
  comp_RoleList(likeliest = m.role_m.getCurHid()): void {
    const heroes = m.role_m.getRolesArr() ?? [];
    const current = heroes.findIndex(({ h_id }) => h_id === likeliest);
    this.ui.list_role.visible = heroes.length > 1;
    this.chooseHero(Math.max(0, current));
  }

  /** Lets the player choose how many, up to `max`. */
  comp_Count(count: number, max: number, action: (count: number) => void): Node {
    this.maxCount = max;
    this.setCount(count);
    this.countAction = action;
    return this.ui.comp_count;
  }

  /** Writes the seconds left behind a prefix, until there are none. One countdown runs at a time. */
  countTimer(seconds: number, text: RichText, prefix: string): void {
    DateUtil.countdownClearAll(this);
    const end = DateUtil.serverTime + seconds * DateUtil.MS_PER_SECOND;
    DateUtil.countdownTo(this, end, (left) => {
      text.markup = `${prefix}: ${DateUtil.getFormatBySecond(left, DateUtil.TIME_FORMAT_5, 4)}`;
    });
  }

  /** Whoever taps a button twice presses nothing below the closed tip. */
  private act(index: number): void {
    this.actions[index]?.[1](this.outParam);
    if (!this.isShow()) outlastTap();
  }

  private chooseHero(index: number): void {
    const heroes = m.role_m.getRolesArr() ?? [];
    if (index >= heroes.length) return;
    this.outParam = { ...this.outParam, roleid: heroes[index]?.h_id ?? 0 };
    this.ui.list_role.fill(
      Array.from({ length: places }, (_, place) => {
        const hero = heroes[place];
        return { heroBox: hero ? heroHead(hero) : false, lock: !hero, selectFrame: place === index };
      }),
    );
  }

  private step(by: 1 | -1): void {
    const count = this.outParam.count + by;
    if (count >= 1 && count <= this.maxCount) this.setCount(count);
  }

  private setCount(count: number): void {
    this.outParam = { ...this.outParam, count };
    this.input?.setNumLabelShow(count);
    this.countAction?.(count);
  }

  private get input(): NumInputComp | null {
    return this.ui.numInputBox.getScript(NumInputComp);
  }
}

declare global {
  interface Views {
    DetailsView: DetailsView;
  }
}
