import { set } from '#engine';
import { CreateRolesViewLayout } from '#layouts/Scenes/login/CreateRolesView';
import { ResConfig } from '#src/Config/ResConfig';
import { General } from '#src/Const/General';
import { LayerType } from '#src/Const/LayerType';
import { longestName } from '#src/Const/nameLengths';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { canHaveClass } from '../../Common/people/canHaveClass';
import { busy } from '../../Common/touch/busy';
import { UID3ModelShowComp } from '../../Common/UID3ModelShowComp';

/** One class in the list. */
interface RoleBtnItem {
  /** The class. */
  readonly h_id: number;
  readonly h_name: string;
  readonly skin: string;
  readonly frame: string;
  readonly name_bg: string;
  /** Whether the next hero may have it. */
  readonly if_canSel: boolean;
}

/** Classes above this one are not for players. */
const lastClass = 100;
/** How many the list shows at once. */
const seenClasses = 5;
const nameGround = 'uiRes/createRole/lab_create_head_02.png';
/** Scale and offset of the classes that are not chosen. */
const small = { scaleX: 0.9, scaleY: 0.9, offsetX: 7.4, offsetY: 7.4 };
const full = { scaleX: 1, scaleY: 1, offsetX: 0, offsetY: 0 };
/** How far from the middle each of two buttons stands. */
const beside = 175;
const { createRole, headicon } = ResConfig.engineUIRes.atlas;

/** Shows the classes; the player may take one of them into his squad, or only look. */
export class CreateRoleUIView extends UIPanel<CreateRolesViewLayout> {
  static readonly _name = 'CreateRoleUIView';
  static readonly layout = CreateRolesViewLayout;
  /** With the stage of the models. */
  static readonly ress = [createRole, headicon, 'd3Res/d3Scenes/character_gene.ls'];
  override layerType = LayerType.UseCommonTabViewLayer;

  private isCreateView = false;
  /** Which hero is created, from 1. */
  private order = 0;
  private curShowId = 0;
  private classes: readonly RoleBtnItem[] = [];
  /** The name that was proposed last; a refusal brings another. */
  private offered = '';

  override afterInit(): void {
    const { role_list, name_sure, create_sure, goback } = this.ui;
    role_list.renderHandler = (cell, index) => set(cell, this.isShown(this.classes[index]) ? full : small);
    role_list.pointerHandler = ({ kind }, index) => {
      const tapped = this.classes[index];
      if (kind === 'click' && tapped && !this.isShown(tapped)) this.changeShowHero(tapped.h_id);
    };
    role_list.scrollBar.on('change', this.showArrows, this);
    name_sure.on('click', this.changeName, this);
    create_sure.on('click', () => busy(create_sure, () => this.createRole()), this);
    goback.on('click', this.goBack, this);
  }

  /** Closes the window from which it was opened: its frame would lie over the screen. */
  override onShow(): void {
    m.common_tab.hideETabView();
    super.onShow();
  }

  override afterShow(): void {
    super.afterShow();
    this.isCreateView = m.role_m.getIfCreate();
    this.order = m.role_m.createRoleTime;
    this.initRoleListData();
    this.ui.name_box.visible = this.isFirst;
    this.ui.create_sure.label = this.isFirst ? '进入游戏' : '创 建';
    this.showCondition();
    this.changeName();
    this.preview?.show();
    this.randomShowCanSel();
    this.showArrows();
  }

  /** Whether the next hero may have a class. */
  limitCreateRole(classId: number): boolean {
    return canHaveClass(m.st, m.role_m.getAllRoleJobId() ?? [], classId);
  }

  /** Shows one of the classes that the player can have, if there is one. */
  randomShowCanSel(): void {
    const classId = this.randomCanSelId();
    if (classId === undefined) this.showButtons(false);
    else this.changeShowHero(classId);
  }

  randomCanSelId(): number | undefined {
    const open = this.classes.filter(({ if_canSel }) => if_canSel);
    const index = Math.floor(Math.random() * open.length);
    this.scrollToHero(index);
    return open[index]?.h_id;
  }

  scrollToHero(index: number): void {
    if (index >= seenClasses) this.ui.role_list.scrollTo(index);
  }

  changeShowHero(classId: number): void {
    this.curShowId = classId;
    this.ui.role_list.fill(this.classes.map((item) => this.cellOf(item)));
    const hero = m.st.GetHeroData(classId);
    if (!hero) return;
    const canSelect = this.limitCreateRole(classId);
    this.ui.ifCanSel.text = canSelect ? '' : '当前不可选';
    this.showButtons(canSelect);
    const model = m.st.GetHeroModelRes(classId);
    if (model) this.preview?.showModel(model, m.st.generalCfgItem(General.creationClip)?.remark);
    const [title = '', type = ''] = hero.describe_icon ?? [];
    this.ui.role_title.skin = title;
    this.ui.role_type.skin = type;
    this.ui.role_name.text = hero.attack_type ?? '';
  }

  /** Proposes a name for the player. */
  changeName(): void {
    this.offered = m.st.getName() ?? '';
    this.ui.name_input.text = this.offered;
  }

  /** Takes the shown class into the squad; who has no hero yet becomes a player by it. */
  async createRole(): Promise<void> {
    if (!this.limitCreateRole(this.curShowId)) return;
    if (this.isFirst) await this.createPlayer();
    else {
      await m.role_m.createRole(this.curShowId);
      m.YMain.resetHp();
      this.close();
    }
  }

  goBack(): void {
    this.close();
  }

  close(): void {
    m.uiMgr.hideUI(CreateRoleUIView);
  }

  private get preview(): UID3ModelShowComp | null {
    return this.ui.hero_show_box.getScript(UID3ModelShowComp);
  }

  /** The account has no player yet. */
  private get isFirst(): boolean {
    return this.isCreateView && this.order === 1;
  }

  private async createPlayer(): Promise<void> {
    const name = this.ui.name_input.text.trim();
    if (name.length === 0) refuse('昵称不能为空！');
    else if (name.length > longestName.player) refuse(`长度不得长于${longestName.player}！`);
    else if (await gPromise<boolean>((settle) => m.YMain.createPlayer(name, this.curShowId, settle))) {
      this.close();
      await m.YMain.loginSvr(true);
    } else if (name === this.offered) this.changeName();
  }

  /** Those that the player can have come first. */
  private initRoleListData(): void {
    const classes = [...m.st.GetAllHeroData().values()]
      .filter(({ id }) => id <= lastClass)
      .map(({ id, name }) => ({
        h_id: id,
        h_name: name,
        skin: m.st.GetHeroHeadRes(id) ?? m.YMain.default_skin,
        frame: 'uiRes/createRole/lab_create_head.png',
        name_bg: '',
        if_canSel: this.limitCreateRole(id),
      }));
    this.classes = classes.sort((a, b) => Number(b.if_canSel) - Number(a.if_canSel));
    this.ui.role_list.fill(this.classes.map((item) => this.cellOf(item)));
  }

  private cellOf(item: RoleBtnItem) {
    const { skin, frame, h_name, if_canSel } = item;
    const isShown = this.isShown(item);
    return {
      frame,
      skin: { skin, grey: !if_canSel },
      name_bg: isShown ? nameGround : '',
      h_name: isShown && h_name,
    };
  }

  private isShown(item: RoleBtnItem | undefined): boolean {
    return item?.h_id === this.curShowId;
  }

  /** Tells who can only look when the next hero may come. */
  private showCondition(): void {
    const stages = this.isCreateView ? undefined : m.st.getRoleUnlockItem(this.order)?.lvl_num;
    this.ui.condition.text = stages ? `战役占领${stages}块领地后可以加入` : '';
  }

  /** Only the first hero must be chosen. */
  private showButtons(canSelect: boolean): void {
    const { create_sure, goback } = this.ui;
    create_sure.visible = canSelect && this.isCreateView;
    goback.visible = !this.isFirst;
    // in the middle while it stands alone
    const side = create_sure.visible && goback.visible ? beside : 0;
    create_sure.centerX = side;
    goback.centerX = -side;
  }

  /** An arrow is dim where the list ends. */
  private showArrows(): void {
    const { role_list, arrow_top, arrow_bottom } = this.ui;
    const { value, max } = role_list.scrollBar;
    arrow_top.alpha = value <= 0 ? 0.2 : 1;
    arrow_bottom.alpha = value >= max ? 0.2 : 1;
  }
}
