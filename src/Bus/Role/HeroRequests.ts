import type { vorlane_pt } from '#messages';
import { type AttrKey, attrKeyOf } from '#src/Const/RoleAttrMap';
import { Toast } from '#src/core/utils/Toast';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { refuse, tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { AttributeGains } from './AttributeGains';
import { Heroes } from './Heroes';

/** A hero's attributes as fights take them. */
export interface RoleAttrs {
  readonly id: number;
  readonly hero_id: number;
  readonly grade: number | undefined;
  readonly attrObj: Readonly<Partial<Record<AttrKey, number>>>;
}

/** What the game server does for the player's heroes. */
export class HeroRequests extends Heroes {
  private readonly gains = new AttributeGains();
  /** What the server last told of all heroes, by their ids. */
  private rolesAttrVals: ReadonlyMap<number, vorlane_pt.Pt_HeroAttList> | undefined;

  /** What grows is told to the player, for good and for the fight alone. */
  onReciveRoleAttrChange(): void {
    hear(10020008, (push) => this.showAttrChange(push));
    hear(10010008, ({ attr }) => showAttributes(attr));
  }

  /** Only what the panel shows is told: the rest of a gain is the same once more, under other names. */
  showAttrChange({ hero_att_list }: Pick<vorlane_pt.Sc_10020008, 'hero_att_list'>): void {
    for (const { hid, att_list } of hero_att_list) {
      const hero = this.getRoleById(hid);
      if (hero) hero.attrlist = att_list;
    }
    showAttributes(this.gains.take(hero_att_list).filter(({ att_id }) => m.st.getRoleAttr(att_id)));
  }

  /** All attributes of the shown hero by their ids; nothing when the server refuses. */
  async getRoleDetails(): Promise<ReadonlyMap<number, vorlane_pt.Pt_AttList> | undefined> {
    const hid = this.currentOrTip();
    if (!hid) return undefined;
    const answer = await ask(10020001, { hid });
    explain(answer);
    if (!answer.ok) return undefined;
    return new Map(answer.data.att_list.map((attribute) => [attribute.att_id, attribute]));
  }

  /** Raises a hero with experience of the pool. Who lacks it sees where it comes from. */
  async RoleUpateRank(hid: number): Promise<boolean> {
    const answer = await ask(10020004, { hid });
    if (answer.ok) {
      const { hero_info } = answer.data;
      if (hero_info) this.setRoleRank(hero_info.hid, hero_info.grade);
    } else if (answer.timedOut) explain(answer);
    else m.YMain.showExpPop();
    return answer.ok;
  }

  /** Renames the shown hero. */
  async ChangeRoleName(hero_name: string): Promise<Answer<vorlane_pt.Sc_10020006> | undefined> {
    const hid = this.currentOrTip();
    if (!hid) return undefined;
    const answer = await ask(10020006, { hid, hero_name });
    if (answer.ok) {
      tell('操作成功');
      this.setCurRoleName(hid, hero_name);
    } else explain(answer);
    return answer;
  }

  /** Fetches the attributes of all heroes, which fights start from. */
  async RolesAttrValues(): Promise<boolean> {
    const answer = await ask(10020008, { id: 1 });
    if (answer.ok) this.setRolesAttrValues(answer.data.hero_att_list);
    else m.netMgr.showNetError(answer.code);
    return answer.ok;
  }

  setRolesAttrValues(heroes: readonly vorlane_pt.Pt_HeroAttList[]): void {
    this.rolesAttrVals = new Map(heroes.map((hero) => [hero.hid, hero]));
  }

  /** By place in the squad; a place that nobody has stays empty. */
  getRolsAttrs(): RoleAttrs[] | undefined {
    if (!this.rolesAttrVals) return undefined;
    const squad: RoleAttrs[] = [];
    for (const { hid, hero_id, index_id, att_list } of this.rolesAttrVals.values()) {
      const attrObj: Partial<Record<AttrKey, number>> = {};
      for (const { att_id, att_value } of att_list) {
        const key = attrKeyOf(att_id);
        if (key) attrObj[key] = att_value;
      }
      squad[Math.max(0, index_id - 1)] = { id: hid, hero_id, grade: this.getRoleGrade(hid), attrObj };
    }
    return squad;
  }

  private currentOrTip(): number | undefined {
    const hid = this.getCurHid();
    if (!hid) refuse('参数错误！');
    return hid;
  }
}

/** As "攻击 +50", a line for each. */
function showAttributes(gains: readonly vorlane_pt.Pt_AttList[]): void {
  const lines = gains.flatMap(({ att_id, att_value }) => {
    const name = m.st.getRoleSumAttr(att_id)?.display_name;
    return name ? `${name} +${att_value}` : [];
  });
  if (lines.length > 0) Toast.addProperty(lines);
}
