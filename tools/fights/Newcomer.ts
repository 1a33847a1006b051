/*
 * Plays one account from its first request on, without a screen. It reads the state from the
 * player's record but changes it by requests, whose answers, or the changes they leave in the
 * record, tell whether something was achieved. Each step tries every kind of action once, in a
 * fixed order. Helpers charge seconds through the callback given to the constructor, and a step in
 * which none of them reports success ends with a wave. Stage fights are first tried out in
 * simulation, and only promising ones are asked for.
 */
import { Deed } from '#src/Its/Deed';
import { pheromone, wages } from '../../content/tables/kit/goods';
import { genesOf } from '../../server/common/genes';
import { slotsOf } from '../../server/common/heroGenes';
import { squadOf } from '../../server/common/squad';
import { topLevel } from '../../server/common/standing';
import { tasksOf } from '../../server/features/tasks';
import { writeReport } from '../../server/fights/writeReport';
import { now } from '../../server/game/clock';
import type { Game } from '../../server/game/Game';
import type { PlayerRecord } from '../../server/game/PlayerRecord';
import { Person } from '../../server/people/Person';

/** Seconds that players take for what they do, with the way there. */
const takes = {
  wave: 12,
  story: 20,
  entering: 15,
  leaving: 12,
  wearing: 6,
  raising: 1,
  strengthening: 1,
  melting: 8,
  claiming: 5,
  recruiting: 40,
  learning: 1,
  searching: 3,
};
/** Fights in mind by which somebody judges a stage, and the victories among them that make him try. */
const [guesses, enough] = [10, 6];
/** Seconds between two looks into the idle box. */
const boxEvery = 180;
const recruitBox = 30001;
/** What the day's activity opens, by their ids. */
const activityBoxes = [1, 2, 3, 4, 5];
/** Hero levels from which he can do so. */
const opensAt = {
  strengthen: 4,
  melt: 6,
  genes: 11,
  quickBattles: 16,
  talents: 17,
  arena: 18,
  tactics: 24,
  reagents: 26,
  blood: 36,
};

/** Somebody who begins to play and does whatever can be done, by the requests of a client, in a time of his own. */
export class Newcomer {
  /**
   * Counts the stage fights that did not end with war_res 1. Fights in the arena and those in mind
   * are not counted.
   */
  losses = 0;
  private readonly client: Person;
  /**
   * Clock time before which openBox() does not ask for the idle box again; 0 lets the first call
   * through.
   */
  private boxAt = 0;
  /** Power and stage at which he last thought of a fight, and decided against it. */
  private shied = '';

  constructor(
    private readonly game: Game,
    /** Classes in the order in which he wants them. */
    private readonly classes: readonly number[],
    private readonly pass: (seconds: number) => void,
  ) {
    // An empty list of classes still gives a hero to begin with, the one with id 1.
    const [hero_id = 1] = classes;
    const account_id = 1;
    const token = game.admit(account_id, 1);
    const character = {
      name: '新兵',
      classes,
      level: 1,
      pace: 100,
      guild: undefined,
      hours: [0, 24],
      voice: '-',
    } as const;
    this.client = new Person(game, character, []);
    game.clients.add(this.client);
    // The first wanted class goes along with this request, and recruit() takes the next from the
    // list by the number of heroes he has.
    this.client.ask(10010002, { account_id, token, nickname: '新兵', hero_id });
    this.client.ask(10010001, { account_id, token });
    this.client.ask(10010003, {});
  }

  get player(): PlayerRecord {
    return this.client.player;
  }

  /** Does what is to be done; when there is nothing, a wave goes by. */
  step(): void {
    // An array literal calls all of these, in this order, where a chain of || would stop at the
    // first success. The fight stands last, so that chance() judges the squad as the calls before
    // it have left it.
    const did = [
      this.followTasks(),
      this.claim(),
      this.openBox(),
      this.recruit(),
      this.raise(),
      this.wear(),
      this.strengthen(),
      this.melt(),
      this.fightQuickly(),
      this.learn(),
      this.growGenes(),
      this.spar(),
      this.goOn(),
      this.fight(),
    ];
    if (did.some(Boolean)) return;
    // Time goes by before the request, so the wave is asked for at its end.
    this.pass(takes.wave);
    this.client.ask(10040005, {});
  }

  /**
   * Returns true so that callers can set their result and charge the time in one expression, or
   * put it behind && to charge only after a success.
   */
  private spend(seconds: number): true {
    this.pass(seconds);
    return true;
  }

  private followTasks(): boolean {
    const tasks = tasksOf(this.player);
    let did = false;
    if (tasks.main && !tasks.isRunning) this.client.ask(10150006, { task_id: tasks.main });
    const row = this.game.st.table.cfg_mission.rows.get(String(tasks.main));
    // A talk takes its time here but does not count as something done. Only an answer to one of
    // the requests below makes the method return true.
    if (row?.target1_type === Deed.talk) {
      this.spend(takes.story);
      this.client.ask(10150008, { task_id: tasks.main });
    }
    if (tasks.main && this.client.ask(10150007, { task_id: tasks.main })) did = this.spend(takes.claiming);
    // Each of the three requests is tried by itself, so one step may charge for claiming up to
    // three times here.
    if (tasks.promotion) {
      if (this.client.ask(10150002, { t_id: tasks.promotion })) did = this.spend(takes.claiming);
      if (this.client.ask(10150003, { t_id: tasks.promotion })) did = this.spend(takes.claiming);
      if (this.client.ask(10150004, {})) did = this.spend(takes.claiming);
    }
    return did;
  }

  /** Takes whatever sign-in, letters, the tasks of day and squad and the achievements give, and shows a title. */
  private claim(): boolean {
    const { client } = this;
    // The second request goes out only if the flag is exactly 0; without an answer the flag is
    // undefined and nothing is sent.
    if (client.ask(10090001, {})?.flag === 0) client.ask(10090002, {});
    client.ask(10260006, { type: 1 });
    // The squad's level is kept here to be compared after the claims. Missing lists become empty
    // ones, so that a refused request just adds nothing to claim.
    const { team_lv, team_cur = [] } = client.ask(10160001, { id: 1 }) ?? {};
    const { achieve_list = [] } = client.ask(10460001, { id: 1 }) ?? {};
    const { task_msg = [] } = client.ask(10080001, { id: 0 }) ?? {};
    const due = task_msg.filter(({ award_num = 0 }) => award_num > 0);
    // The elements are worked out in order: the tasks that are due, then the boxes of activity if
    // any task was due, then squad and achievements. The last one asks for the squad's level again
    // and counts if it differs from the one read above; without an answer the old level stands in
    // and nothing has changed.
    const claimed = [
      ...due.map(({ daily_id }) => client.ask(10080002, { daily_id })),
      due.length > 0 && activityBoxes.map((award_id) => client.ask(10080003, { award_id })),
      ...team_cur.map(({ task_id, get_award }) => !get_award && client.ask(10160003, { task_id })),
      ...achieve_list.map(({ achieve_id }) => client.ask(10460002, { achieve_id })),
      (client.ask(10160002, { id: 0 })?.team_lv ?? team_lv) !== team_lv,
    ];
    const { epithet_list = [], wear_show_id } = client.ask(10330001, { id: 0 }) ?? {};
    const [title] = epithet_list;
    if (title && !wear_show_id) client.ask(10330003, { epithet_id: title.epithet_id ?? 0 });
    // However much was claimed, the time is charged once.
    return claimed.some(Boolean) && this.spend(takes.claiming);
  }

  private openBox(): boolean {
    // The filter makes a list of its own, so the loop below is not disturbed if opening a gift
    // takes it out of the bag. Gifts are opened at each call, free of time and without a say in
    // the result.
    const gifts = this.player.bag.filter(({ base_id }) => base_id === recruitBox || base_id === wages);
    for (const { id, num } of gifts) this.client.ask(10030007, { id, use_num: num, select_id: 0 });
    if (now() < this.boxAt) return false;
    if (!this.client.ask(10040009, {})) return false;
    // Set only after an answer, so a refused request is tried again at the next step instead of
    // three minutes later.
    this.boxAt = now() + boxEvery;
    return this.spend(takes.claiming);
  }

  private recruit(): boolean {
    const { heroes } = this.player;
    // The number of heroes is the index of the next wish: with two heroes it is classes[2], the
    // third. Past the end it is undefined, and he recruits nobody.
    const wanted = this.classes[heroes.length];
    if (!wanted || !this.client.ask(10020009, { hero_id: wanted })) return false;
    return this.spend(takes.recruiting);
  }

  private raise(): boolean {
    let did = false;
    const tried = new Set<number>();
    // Goes on until each hero has been refused once. A success does not put a hero into the set,
    // so he may be raised several times in one step.
    for (;;) {
      // Sorts a copy, since sort would reorder the player's own list, and does so afresh each time
      // because grades have changed. With grades 3, 1 and 2 the second hero is raised first, until
      // he is no longer the lowest or is refused.
      const hero = [...this.player.heroes].sort((a, b) => a.grade - b.grade).find(({ id }) => !tried.has(id));
      if (!hero) return did;
      if (this.client.ask(10020004, { hid: hero.id })) did = this.spend(takes.raising);
      else tried.add(hero.id);
    }
  }

  private wear(): boolean {
    let did = false;
    for (const { id } of [...this.player.heroes]) {
      // The answer to the request does not tell whether anything was put on, so the clothes of all
      // heroes are compared as text before and after. Reading them anew for each hero charges the
      // time only for those who changed something.
      const before = this.dress;
      this.client.ask(10060003, { hid: id });
      if (this.dress !== before) did = this.spend(takes.wearing);
    }
    return did;
  }

  /** What all heroes wear. */
  private get dress(): string {
    return JSON.stringify(this.client.ask(10020007, {}));
  }

  private strengthen(): boolean {
    if (topLevel(this.player) < opensAt.strengthen) return false;
    // Collects the places of all heroes in one list. The level is the last three digits of
    // strong_id: 2015 gives 15, and a missing one gives 0.
    const places = this.player.heroes.flatMap(({ id: hid }) =>
      (this.client.ask(10060007, { hid })?.pos_strong ?? []).map(({ pos = 0, strong_id = 0 }) => ({
        hid,
        pos,
        level: strong_id % 1000,
      })),
    );
    let did = false;
    // The lowest places come first, so that means that run short go to them. Each place is asked
    // for once per step, and the order is not renewed in between.
    for (const { hid, pos } of places.sort((a, b) => a.level - b.level)) {
      if (this.client.ask(10060008, { hid, pos })) did = this.spend(takes.strengthening);
    }
    return did;
  }

  private melt(): boolean {
    if (topLevel(this.player) < opensAt.melt) return false;
    const item_list = this.client.ask(10060004, {})?.item_list ?? [];
    // An empty list ends it here, without a request and without time spent.
    if (item_list.length < 1) return false;
    this.client.ask(10060005, { item_list });
    return this.spend(takes.melting);
  }

  private fightQuickly(): boolean {
    if (topLevel(this.player) < opensAt.quickBattles) return false;
    const before = this.player.exper_pool;
    this.client.ask(10320002, {});
    // Success is read from the growth of the pool, not from the answer, so a request that brings
    // nothing costs no time.
    return this.player.exper_pool > before && this.spend(takes.claiming);
  }

  private learn(): boolean {
    const level = topLevel(this.player);
    let did = false;
    if (level >= opensAt.talents) {
      for (const [i] of this.player.heroes.entries()) {
        for (let talent_id = 1; talent_id <= 18; talent_id++) {
          const request = { index_id: i + 1, talent_id, flag: 0, gemstone_id: 0 };
          // Repeats one request until it is refused, so a talent is taken as far as it goes before
          // the next is tried. Each success costs a second. Heroes are counted from 1 in index_id.
          while (this.client.ask(10560002, request)) did = this.spend(takes.learning);
        }
      }
    }
    if (level >= opensAt.tactics) {
      const [tactic] = this.client.ask(10510001, {})?.tactics ?? [];
      // Asks for the tactic whose id follows the current one: from 1003 to 1004. Without a tactic
      // the old id is 0 and the new one 1001.
      const request = {
        old_tactics_id: tactic?.tactics_id ?? 0,
        new_tactics_id: (tactic?.tactics_id ?? 1000) + 1,
      };
      if (this.client.ask(10510006, request)) did = this.spend(takes.learning);
      if (!tactic && did) this.client.ask(10510005, { tactics_id: 1001 });
    }
    if (level >= opensAt.reagents) {
      for (const reagent_id of [20901, 20902, 20903]) {
        while (this.client.ask(10280002, { reagent_id })) did = this.spend(takes.learning);
      }
    }
    if (level >= opensAt.blood) {
      for (const id of this.client.ask(10290001, {})?.blood_list ?? []) {
        if (this.client.ask(10290002, { id: Number(id) })) did = this.spend(takes.learning);
      }
    }
    return did;
  }

  /** Fights in the arena as often as the day lets him. */
  private spar(): boolean {
    if (topLevel(this.player) < opensAt.arena || !this.client.ask(10450002, { multi_flag: false }))
      return false;
    this.spend(takes.searching);
    // The search is answered first, then the game gets a beat, and only then is the report asked
    // for. The seconds of searching stay spent even if there is no report.
    this.game.beat();
    const report = this.client.ask(10450005, {})?.war_command;
    if (!report) return false;
    // The entries of bs count as tenths of a second: 300 of them make 15 + 30 + 12 = 57 seconds
    // with the way in and out.
    this.spend(takes.entering + (report.bs?.length ?? 0) / 10 + takes.leaving);
    this.client.ask(10450006, {});
    return true;
  }

  /** Fills slots, then raises what is in them. */
  private growGenes(): boolean {
    const { player, client } = this;
    if (topLevel(player) < opensAt.genes) return false;
    let did = false;
    // Charges for an answered request and passes on whether there was one, so that it can serve as
    // the condition of a loop or of find().
    const done = (answer: object | undefined) => {
      if (answer) did = this.spend(takes.learning);
      return Boolean(answer);
    };
    for (const { id } of player.heroes) {
      // The body is empty on purpose: the request in the condition is repeated until it is
      // refused.
      while (done(client.ask(10100007, { id })));
      for (const [i, { gene }] of slotsOf(player, id).entries()) {
        const slot = { hero_id: id, pos_id: i + 1 };
        // Looks for genes with more stars than the one in the slot, best first. An empty slot
        // counts as -1, so a gene with 0 stars will do there. The find() below stops at the first
        // gene that is accepted.
        const better = genesOf(player)
          .filter((one) => one.star_rank > (gene?.star_rank ?? -1))
          .sort((a, b) => b.star_rank - a.star_rank);
        better.find((one) => done(client.ask(10100004, { ...slot, gene_id: one.id })));
      }
    }
    // Reads the slots again after they were filled, so genes put in just now are raised too,
    // beginning with the lowest strg_rank.
    for (const { hid, pos_id, gene } of this.carried().sort((a, b) => a.gene.strg_rank - b.gene.strg_rank)) {
      const slot = { hero_id: hid, gene_id: gene.id, pos_id };
      done(client.ask(10100008, { ...slot, flag: 1 }));
      // What may be given up is sought anew for each gene, as the fusion before may have used some
      // of it. Only genes of another base_id with no stars are taken.
      const others = genesOf(player).filter((one) => one.base_id !== gene.base_id && one.star_rank === 0);
      const count = this.game.st.getGeneFuseItem(gene.star_rank)?.cost_other_gene?.[1] ?? 0;
      const cost_gene_list = others.slice(0, count).map(({ id }) => id);
      // A gene without stars is not fused, whatever the table says about its cost.
      if (gene.star_rank > 0) done(client.ask(10100009, { ...slot, cost_gene_list }));
      done(client.ask(10100011, { id: hid, pos_id, item_id: pheromone }));
    }
    return did;
  }

  private carried() {
    // The position is taken from the index before empty slots are dropped: if the first slot is
    // empty and the second is filled, the gene gets pos_id 2.
    return this.player.heroes.flatMap(({ id: hid }) =>
      slotsOf(this.player, hid).flatMap(({ gene }, i) => (gene ? { hid, pos_id: i + 1, gene } : [])),
    );
  }

  private goOn(): boolean {
    // The order matters: the request goes out only after a won chapter, and the time is charged
    // only if it is answered.
    return this.player.chapter_won && Boolean(this.client.ask(10040010, {})) && this.spend(takes.story);
  }

  private fight(): boolean {
    const { player, client } = this;
    // As long as power and stage stay the same, this text does too, and a fight once declined is
    // not thought over again. That saves the ten simulated fights of chance() at each step.
    const thought = `${player.fighting} ${player.customs_id}`;
    // the first stage begins with the second task
    if (tasksOf(player).last === 0 || player.chapter_won || thought === this.shied) return false;
    if (this.chance() < enough) {
      this.shied = thought;
      return false;
    }
    const report = client.ask(10040002, { map_pos_index: 0 })?.war_command;
    if (!report) return false;
    this.spend(takes.entering + (report.bs?.length ?? 0) / 10 + takes.leaving);
    // A victory has to be reported by a request of its own; a defeat is only counted.
    if (report.war_res === 1) client.ask(10040003, { customs_id: player.customs_id, war_res: 1 });
    else this.losses++;
    return true;
  }

  /** Victories in as many fights as he plays in his mind. */
  chance(): number {
    const { st } = this.game;
    const stage = st.getBattleItem(this.player.customs_id);
    // An unknown stage counts as no victories, which is too few for fight() to try it.
    if (!stage) return 0;
    const heroes = squadOf(this.game, this.player);
    // Turns pairs of id and count into one entry per enemy: [7, 2] and [9, 1] become 7, 7, 9.
    const enemies = stage.boss.flatMap(([id, count]) => Array.from({ length: count }, () => id));
    // These fights go straight to writeReport, without the client, so they charge no time and
    // leave the count of losses alone.
    const fights = Array.from({ length: guesses }, () =>
      writeReport(st, { mapId: stage.map, heroes, enemies }),
    );
    return fights.filter(({ war_res }) => war_res === 1).length;
  }
}
