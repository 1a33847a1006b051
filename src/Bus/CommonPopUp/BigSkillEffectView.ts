import { circularOut, set, Timeline } from '#engine';
import { BigSkillEffectViewLayout } from '#layouts/Scenes/CommonPopUp/BigSkillEffectView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

export interface Stunt {
  /** Full-body picture of who casts it. */
  readonly heroUrl: string;
  /** Picture of the stunt's name. */
  readonly nameUrl: string;
  readonly isOwn: boolean;
  readonly overCb?: (() => void) | undefined;
}

/** Where portrait and name come to rest. */
const ownPlaces = { portrait: 0, name: 230 };
const enemyPlaces = { portrait: 375, name: 265 };

/** Flashes who casts a stunt, and its name. */
export class BigSkillEffectView extends UIPanel<BigSkillEffectViewLayout> {
  static readonly _name = 'BigSkillEffectView';
  static readonly layout = BigSkillEffectViewLayout;
  override layerType = LayerType.OverPageUILayer;
  private overCb: (() => void) | undefined;
  private timeline = new Timeline();

  override afterShow(): void {
    super.afterShow();
    const { img_hero, box_name, img_enemy_hero, box_enemy_name } = this.ui;
    for (const part of [img_hero, box_name, img_enemy_hero, box_enemy_name]) part.visible = false;
  }

  override onUpdateUI({ heroUrl, nameUrl, isOwn, overCb }: Stunt): void {
    this.overCb = overCb;
    // without a name there is nothing to show, and the next stunt must not wait for it
    if (!nameUrl) {
      this.onHide();
      return;
    }
    const { ui } = this;
    const [portrait, picture, name, word] = isOwn
      ? [ui.img_hero, ui.pic_hero, ui.box_name, ui.img_name]
      : [ui.img_enemy_hero, ui.pic_enemy, ui.box_enemy_name, ui.img_enemy_name];
    picture.skin = heroUrl;
    word.skin = nameUrl;
    for (const part of [portrait, name]) {
      set(part, { x: isOwn ? -part.width : ui.width + part.width / 2, alpha: 1, visible: true });
    }
    const places = isOwn ? ownPlaces : enemyPlaces;
    this.timeline = new Timeline()
      .to(portrait, { x: places.portrait }, 600, { ease: circularOut, offset: 200 })
      .to(name, { x: places.name }, 900, { ease: circularOut, offset: -600 })
      .to(portrait, { alpha: 0 }, 400)
      .to(name, { alpha: 0 }, 700, { offset: -200 });
    this.timeline.play(() => this.onHide());
  }

  /** Cut short by a story, it doesn't come back when that gives the screen free. */
  override afterHide(): void {
    super.afterHide();
    this.timeline.stop();
    m.uiMgr.closeUI(BigSkillEffectView);
    const { overCb } = this;
    this.overCb = undefined;
    overCb?.();
  }
}
