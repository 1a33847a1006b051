import { ExpPoolViewLayout } from '#layouts/Scenes/exppool/ExpPoolView';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { General } from '#src/Const/General';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { openingOf } from '../../Common/opening/viewRows';
import { LiveView } from '../../Common/pages/LiveView';
import { heroHead } from '../../Common/people/heroHead';
import { Afterglow } from '../../Common/touch/Afterglow';
import { HoldRepeat } from '../../Common/touch/HoldRepeat';
import type { RoleItem } from '../../Role/RoleItem';
import { floatChange } from './floatChange';

/** The way that a pet opens; whoever has one doesn't need it. */
const babyViewId = 390604;
const petPart = 1;

const places = 5;
/** Height at which the vessel is empty, and how far its content rises. */
const [empty, rise] = [360, 380];
const pace = { waits: [400, 400, 400, 200], from: 'press' } as const;
const { createRole, headicon, advanced } = ResConfig.engineUIRes.atlas;

/** The experience that idle fights bring in, which the player deals out among his heroes. */
export class ExpPoolUIView extends LiveView<ExpPoolViewLayout> {
  static readonly _name = 'ExpPoolUIView';
  static readonly layout = ExpPoolViewLayout;
  static readonly ress = [createRole, headicon, advanced];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [
    m.YMain.poolExpChange,
    m.role_m.roleDataChange,
    m.role_m.nextRoleChange,
  ];

  /** By their places in the squad. */
  private heroes: readonly (RoleItem | undefined)[] = [];
  private ways: readonly number[] = [];
  /** By places: of the last step, which may have made the button the way to the next rank. */
  private readonly raised = Array.from({ length: places }, () => new Afterglow());
  /** Experience that the page shows; absent until it has been drawn. */
  private preExp: number | undefined;

  override afterInit(): void {
    const { list_hero, list_ways } = this.ui;
    list_hero.fill(Array.from({ length: places }, () => ({})));
    list_hero.cells.forEach((cell, place) => {
      const [head, button] = [cell.getChildByName('head'), cell.getChildByName('btn')];
      head.on('click', this.openHero, this, [place]);
      button.on('down', this.goPromote, this, [place]);
      for (const node of [head, button]) node.on('click', this.goRecruit, this, [place]);
      new HoldRepeat(this, button, pace, () => this.raise(place));
    });
    list_ways.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') this.go(this.ways[index]);
    };
  }

  override afterShow(): void {
    super.afterShow();
    this.preExp = undefined;
    m.ueMgr.show(UE.UE_EXPPOOL1, this.ui.box_level, { x: 104, y: 530 });
  }

  close(): void {
    m.common_tab.hideETabView();
  }

  protected override draw(): void {
    this.drawPool();
    this.drawHeroes();
    this.drawWays();
  }

  private drawPool(): void {
    const { expPool } = m.YMain;
    const most = m.YMain.getExpPoolMax();
    if (expPool === undefined || !most) return;
    const { exp_num, exp_per, box_level, box_tips } = this.ui;
    const share = expPool / most;
    exp_num.text = `${numTranfer(expPool)}/${numTranfer(most)}`;
    exp_per.text = `${(100 * share).toFixed(1)}%`;
    box_level.y = empty - rise * Math.min(1, Math.max(0, share));
    if (this.preExp !== undefined) floatChange(box_tips, expPool - this.preExp);
    this.preExp = expPool;
  }

  private drawHeroes(): void {
    const squad = m.role_m.getRolesArr() ?? [];
    this.heroes = Array.from({ length: places }, (_, place) => squad.find(({ index }) => index === place));
    this.ui.list_hero.fill(
      this.heroes.map((hero, place) => {
        if (hero) return rowOf(hero);
        return place < m.role_m.squadRoom ? recruitRow : lockedRow(place);
      }),
    );
  }

  private drawWays(): void {
    const ways = m.st.generalCfgItem(General.poolWays)?.value2?.map(([id]) => Number(id)) ?? [];
    const hasPets = m.role_m.getRolesArr()?.every(({ h_id }) => m.role_m.getRoleEquipBySlot(h_id, petPart));
    this.ways = ways.filter((id) => id !== babyViewId || !hasPets);
    this.ui.txt_noWay.visible = ways.length === 0;
    this.ui.list_ways.fill(
      this.ways.map((id) => {
        const { btnpath = '', name = '' } = m.st.getUIViewItem(id) ?? {};
        return { skin: btnpath, name };
      }),
    );
  }

  private async raise(place: number): Promise<boolean> {
    const hero = this.heroes[place];
    if (!hero || mustBePromoted(hero)) return false;
    const step = m.role_m.RoleUpateRank(hero.h_id);
    this.raised[place]?.begin(step);
    return step;
  }

  /** Leads to the next military rank, if the hero can't rise without it. */
  private goPromote(place: number): void {
    const hero = this.heroes[place];
    if (hero && mustBePromoted(hero) && !this.raised[place]?.swallows()) void m.military.showMilitaryView();
  }

  private goRecruit(place: number): void {
    if (!this.heroes[place] && place < m.role_m.squadRoom) void m.role_m.createNextRole();
  }

  private openHero(place: number): void {
    const hero = this.heroes[place];
    if (!hero) return;
    this.close();
    void m.equip_m.showEquipUIByHeroId(hero.h_id);
  }

  /** The page stays open under what opens. */
  private go(way: number | undefined): void {
    if (way === undefined) return;
    if (m.YMain.get_is_open(way)) void m.main_m.openViewById(way);
    else refuse(`功能未开启${openingOf(m.st.getUIViewItem(way))}`);
  }
}

const priceOf = ({ grade }: RoleItem): number => m.st.GetRoleRankExp(grade) ?? 0;

/** The best hero of the squad passes the last step of a rank only by promotion. */
const mustBePromoted = (hero: RoleItem): boolean =>
  priceOf(hero) === 0 && m.role_m.tallestLevel <= hero.grade;

/** What the next step of a hero takes: experience, a promotion, or nothing for who follows the best one. */
function needOf(hero: RoleItem, isHighest: boolean) {
  const price = priceOf(hero);
  if (isHighest) return { text: '已到最高等级', color: Colors.YELLOW };
  if (mustBePromoted(hero)) return { text: '军衔晋升后继续升级', color: Colors.YELLOW };
  const color = price <= (m.YMain.expPool ?? 0) ? Colors.GAIN : Colors.LOSS;
  return { text: price ? `消耗${numTranfer(price, 0)}经验` : '军衔已晋升，免费升级', color };
}

function rowOf(hero: RoleItem) {
  const isHighest = !m.st.GetRoleRankData(hero.grade + 1);
  return {
    head: { heroBox: heroHead(hero), lock: false, add: false, ready: false },
    name: hero.h_name,
    need_exp: needOf(hero, isHighest),
    btn: { label: mustBePromoted(hero) ? '前往进阶' : '升 级', visible: !isHighest },
  };
}

const recruitRow = {
  head: { heroBox: false, lock: false, add: true, ready: true },
  name: '新队员',
  need_exp: { text: '可招募', color: Colors.GAIN },
  btn: { label: '招 募', visible: true },
};

function lockedRow(place: number) {
  const stage = m.st.generalCfgItem(General.heroSlots)?.remark?.split(';')[place - 1] ?? '';
  return {
    head: { heroBox: false, lock: true, add: false, ready: false },
    name: '解锁条件',
    need_exp: { text: `通关关卡${stage}解锁`, color: Colors.LOSS },
    btn: { visible: false },
  };
}
