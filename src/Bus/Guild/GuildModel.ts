import { vorlane_pt } from '#messages';
import { chatChannelType } from '#src/Const/chatChannels';
import { TopCoinType } from '#src/Const/coins';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import type { ReplyOf } from '#src/Torv/TorvCore/Net/INet';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { ring } from '../Common/goods/ring';
import { ApplyState, Office } from './GuildConst';

type Asked = Promise<Answer<unknown>>;

/** What the server last told of the guild, and everything that the player asks of it. Pages follow the records. */
export class GuildModel {
  /** The player's place in his guild. */
  readonly state = new Held(10200017, {});
  /** All guilds of the server. */
  readonly list = new Held(10200001, {});
  readonly system = new Held(10200020, {});
  readonly info = new Held(10200016, {
    get faction_id() {
      return m.YMain.plyId ?? 0;
    },
  });
  readonly applications = new Held(10200014, {});
  readonly hall = new Held(10250001, {});
  readonly research = new Held(10230001, {});
  readonly shop = new Held(10240001, {});
  readonly boxes = new Held(10270001, {});
  /** What the player's own boxes have brought him. */
  readonly points = new Held(10270004, {});
  readonly bounties = new Held(10310001, {});
  /** Members who ask for help with theirs. */
  readonly calls = new Held(10310004, {});
  readonly bosses = new Held(10300001, { boss_id: 0 });
  /** What the yard shows. */
  readonly yard = [this.system, this.hall, this.research, this.shop, this.boxes, this.points, this.bounties];
  private guild = 0;

  constructor() {
    this.state.changed.add(() => {
      if (this.guildId === this.guild) return;
      const { chat } = m.YMain;
      // the first one after a login may have spoken before it is known
      if (this.guild) chat.forget(chatChannelType.sect);
      void chat.viable.load();
      this.guild = this.guildId;
      // what one guild has told says nothing of the next
      for (const held of [...this.yard, this.info, this.applications, this.calls]) held.forget();
    });
  }

  /** 0 without a guild. */
  get guildId(): number {
    return this.state.value?.faction_id ?? 0;
  }

  /** Of the hall, which is the guild's. */
  get level(): number {
    return this.state.value?.faction_lv ?? 0;
  }

  get office(): Office {
    return this.state.value?.position ?? Office.member;
  }

  /** The one purse of the guild, and the player's own contribution: every page shows these. */
  get funds(): number {
    return this.system.value?.funds ?? 0;
  }
  get contribution(): number {
    return m.YMain.getCoinById(TopCoinType.guildCoin) ?? 0;
  }

  async create(faction_name: string): Asked {
    const answer = await ask(10200002, { faction_name });
    if (answer.ok) await this.state.load();
    return answer;
  }

  apply(faction_id: number): Asked {
    return this.act(ask(10200003, { faction_id }), (reply) => this.setApplyState(reply));
  }
  withdraw(faction_id: number): Asked {
    const request = { faction_id, role_id: m.YMain.plyId };
    return this.act(ask(10200004, request), (reply) => this.setApplyState(reply));
  }
  applyToAll(): Asked {
    return this.act(ask(10200005, {}), () => {
      for (const guild of this.list.value?.faction_list ?? []) {
        if (guild.apply_state === ApplyState.allowed) guild.apply_state = ApplyState.asked;
      }
      this.list.set();
    });
  }

  leave(): Asked {
    return this.act(ask(10200006, {}), ({ faction_list }) => this.quit(faction_list), '退出成功');
  }
  dissolve(): Asked {
    return this.act(ask(10200007, {}), ({ faction_list }) => this.quit(faction_list));
  }

  async answerApplicant(apply_id: number, isWelcome: boolean): Asked {
    const answer = await ask(10200010, { id: Number(isWelcome), apply_id });
    // one who has found another guild leaves the list too
    if (answer.ok || answer.code === joinedElsewhere) this.keepApplicants((id) => id !== apply_id);
    return answer;
  }
  answerAll(areWelcome: boolean): Asked {
    // there may be room for some only
    return this.act(ask(areWelcome ? 10200012 : 10200011, {}), () => this.applications.load());
  }
  setConditions(need_combat: number, isOpen: boolean): Asked {
    return this.act(ask(10200015, { need_combat, auto: Number(isOpen) }), (reply) => {
      const { value } = this.applications;
      if (value) Object.assign(value, { combat: reply.need_combat, auto_examine: reply.auto });
      this.applications.set();
    });
  }

  /** The server tells all members of the new offices. */
  appoint(role_id: number, position: Office): Asked {
    const sum = position === Office.leader ? 1 : 2;
    return this.act(ask(10200008, { sum, role_id, position }), () => this.info.load(), '任命成功');
  }
  expel(role_id: number): Asked {
    return this.act(ask(10200009, { role_id }), () => {
      const { value } = this.info;
      if (value) value.role_list = value.role_list.filter((member) => member.faction_role_id !== role_id);
      this.info.set();
    });
  }
  setBulletin(am_name: string): Asked {
    return this.act(ask(10200018, { am_name }), (reply) => {
      const { value } = this.info;
      if (value) value.announcement = reply.am_name;
      this.info.set();
    });
  }

  /** Gives gold (1) or diamonds (2). */
  async donate(type: 1 | 2): Asked {
    // the first one is free: without an answer nobody knows whether the next one still is
    const load = async (): Promise<void> => {
      if ((await this.hall.load()).timedOut) this.hall.forget();
    };
    const answer = await this.act(ask(10250003, { type }), load, '捐献成功');
    if (answer.timedOut) this.hall.forget();
    return answer;
  }
  raiseHall(): Asked {
    return this.act(ask(10250002, {}), () => this.hall.load(), raised);
  }

  learn(hero_id: number, skill_id: number): Asked {
    return this.act(
      ask(10230003, { hero_id, skill_id }),
      ({ skill_lv }) => {
        const heroes = this.research.value?.hero_skill_list ?? [];
        const subjects = heroes.find((hero) => hero.hero_id === hero_id)?.skill_list ?? [];
        const subject = subjects.find((one) => one.skill_id === skill_id);
        if (subject) subject.skill_lv = skill_lv;
        this.research.set();
      },
      raised,
    );
  }
  raiseResearch(): Asked {
    return this.act(ask(10230002, {}), () => this.research.load(), raised);
  }

  buy(shop_id: number): Asked {
    return this.act(
      ask(10240003, { shop_id }),
      ({ bug_sum }) => {
        const goods = this.shop.value?.shop_list.find((one) => one.shop_id === shop_id);
        if (goods) goods.bug_sum = bug_sum;
        this.shop.set();
      },
      '购买成功',
    );
  }
  raiseShop(): Asked {
    return this.act(ask(10240002, {}), () => this.shop.load(), raised);
  }

  claimBox(uuid: number): Asked {
    return this.act(ring(ask(10270002, { uuid })), () => this.boxes.load(), claimed);
  }
  claimBoxes(): Asked {
    return this.act(ring(ask(10270003, {})), () => this.boxes.load(), claimed);
  }
  /** Steps count from 1. */
  claimStep(integral_id: number): Asked {
    const change = ({ integra }: ReplyOf<10270005>): void => {
      const steps = this.points.value?.integral_state;
      const isNew = (step: { readonly integral_id: number }) =>
        steps?.every(({ integral_id }) => integral_id !== step.integral_id);
      steps?.push(...integra.filter(isNew));
      this.points.set();
    };
    return this.act(ring(ask(10270005, { id: 0, integral_id })), change, claimed);
  }

  /** Ends when the pages have what `change` brings: the next step may have another price. */
  private async act<Reply>(
    asked: Promise<Answer<Reply>>,
    change: (reply: Reply) => unknown,
    says?: string,
  ): Asked {
    const answer = await asked;
    if (!answer.ok) return answer;
    if (says) tell(says);
    await change(answer.data);
    return answer;
  }

  private setApplyState(reply: { readonly faction_id: number; readonly apply_state: ApplyState }): void {
    const guild = this.list.value?.faction_list.find(({ faction_id }) => faction_id === reply.faction_id);
    if (guild) guild.apply_state = reply.apply_state;
    this.list.set();
  }

  private quit(faction_list: vorlane_pt.Pt_Faction_info[]): void {
    this.list.set(vorlane_pt.Sc_10200001.create({ faction_list }));
    this.state.set(vorlane_pt.Sc_10200017.create({ faction_id: 0 }));
  }

  private keepApplicants(isKept: (id: number) => boolean): void {
    const { value } = this.applications;
    if (value) value.apply_list = value.apply_list.filter(({ apply_id }) => isKept(apply_id));
    this.applications.set();
  }
}

const [raised, claimed] = ['升级成功', '领取成功'];
/** The applicant is in another guild by now. */
const joinedElsewhere = 836;
