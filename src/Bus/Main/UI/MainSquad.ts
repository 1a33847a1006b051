import { type Image, type Node, nextFrame } from '#engine';
import type { MainViewLayout } from '#layouts/Scenes/MainView';
import { heroHead } from '../../Common/people/heroHead';
import type { RoleItem } from '../../Role/RoleItem';
import type { HpShares } from '../PlayerState';

/** What one head of the squad stands for; the free place has no hero. */
export interface RoleHeadData {
  readonly hid: number | null;
  readonly role_id: number | null;
  /** Level within the military rank. */
  readonly rank_num: string;
  /** Badge of the military rank. */
  readonly rank_bg: string;
  readonly skin: string;
}

/** Most heroes beside the first. */
const others = 4;
const freePlace: RoleHeadData = { hid: null, role_id: null, rank_num: '', rank_bg: '', skin: '' };

/** The player's name and heroes on the main screen, with the health that they have in the fight. */
export class MainSquad {
  private heads: readonly RoleHeadData[] = [];
  private leader: RoleHeadData | undefined;

  constructor(
    private readonly ui: MainViewLayout,
    onHeadClick: (head: RoleHeadData | undefined) => void,
  ) {
    ui.f_role.on('click', () => onHeadClick(this.leader), this);
    ui.role_list.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') onHeadClick(this.heads[index]);
    };
    this.showSquad();
    const redraw = (): void => nextFrame(this, this.showSquad);
    m.role_m.roleDataChange.add(redraw);
    m.role_m.nextRoleChange.add(redraw);
  }

  /** Where the next hero is created, once there may be one. */
  get placeOfNext(): Node | undefined {
    const place = m.role_m.canCreateNextRole ? this.heads.indexOf(freePlace) : -1;
    return this.ui.role_list.getCell(place) ?? undefined;
  }

  /** Shows the share of their health that the heroes have. */
  onHeroHpChange(shares: HpShares): void {
    if (this.leader) fill(this.ui.r_hp, shareOf(shares, this.leader));
    this.ui.role_list.cells.forEach((cell, index) => {
      const head = this.heads[index];
      const bar = cell.getChildByName('hp');
      if (head?.hid) fill(bar, shareOf(shares, head));
    });
  }

  private showSquad(): void {
    this._changeNickname();
    this._changeRoles();
  }

  private _changeNickname(): void {
    this.ui.nick_name.text = m.YMain.nickName;
  }

  private _changeRoles(): void {
    const heroes = m.role_m.getRolesArr();
    if (!heroes) return;
    const [first, ...rest] = heroes;
    if (first) this.showLeader(first);
    this.heads = rest.map(headOf);
    if (this.heads.length < others) this.heads = [...this.heads, freePlace];
    this.ui.role_list.fill(
      this.heads.map((head) => {
        const isHero = head.hid !== null;
        const { rank_num, rank_bg, skin } = head;
        return {
          heroBox: isHero && { skin, rank_num, rank_bg },
          hp: isHero,
          hp_skin: isHero,
          add: !isHero,
          ready: !isHero && m.role_m.canCreateNextRole,
        };
      }),
    );
    this.onHeroHpChange(m.YMain.hp_perc);
  }

  private showLeader(hero: RoleItem): void {
    this.leader = headOf(hero);
    this.ui.r_skin.skin = this.leader.skin;
    this.ui.img_rank.skin = this.leader.rank_bg;
    this.ui.rank_num.text = this.leader.rank_num;
  }
}

function headOf(hero: RoleItem): RoleHeadData {
  const { lv: rank_num, ...head } = heroHead(hero);
  return { hid: hero.h_id, role_id: hero.role_id, rank_num, ...head };
}

const shareOf = (shares: HpShares, { hid }: RoleHeadData): number => shares[String(hid)] ?? 0;

/** Makes a bar as long as its share of the length that the layout gives it. */
function fill(bar: Image | Node | null, share: number): void {
  if (bar) bar.width = (bar.fromLayout('width') ?? 0) * Math.min(1, Math.max(0, share));
}
