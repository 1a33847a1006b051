import { realClock } from '#engine';
import { WarRes } from '#src/Const/warResults';
import { askTwice } from '#src/Torv/TorvCore/Net/askTwice';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { barOf } from '../BossCommon/barOf';
import { FightTrip } from '../Common/fights/FightTrip';
import { coverWhile } from '../Common/touch/coverWhile';
import { PersonalBossBattleUIView } from './UI/PersonalBossBattleUIView';

/** Life of each of the boss's bars. */
const barLife = 100;

/** How far a fight has come, in seconds. */
interface Clock {
  readonly war_time: number;
  readonly war_rate_time: number;
}

/** The fight against a personal boss: its life is a clock, which stands still while the whole squad lies there. */
export class PersonalBossFight {
  private copy = 0;
  private clock: Clock = { war_time: 0, war_rate_time: 0 };
  private life = { initHp: 0, curHp: 0, hurt: 0 };
  /** Nobody in the squad can fight. */
  private ifStop = false;
  /** Asked after each wait: another fight may have begun since. */
  private isOn = (): boolean => false;
  private readonly trip = new FightTrip({
    views: [PersonalBossBattleUIView, 'WorldBossResultUIView'],
    start: (isOn, leave) => this.start(isOn, leave),
    stop: () => this.stop(),
    home: () => m.main_m.showMainScene(),
  });

  /** Leads into a fight that the server has begun, or into the rest of it. */
  async go(copy: number, clock: Clock): Promise<void> {
    this.copy = copy;
    this.clock = clock;
    if (!this.row) refuse('参数错误');
    else await this.trip.go();
  }

  leave(): Promise<void> {
    return this.trip.end();
  }

  private get row() {
    return m.st.table.cfg_instanceBossPerson.rows.get(String(this.copy));
  }

  private async start(isOn: () => boolean, leave: () => void): Promise<boolean> {
    this.isOn = isOn;
    const { row, copy } = this;
    const { war_time, war_rate_time } = this.clock;
    const boss = row?.monster_id[0];
    if (!row || boss === undefined) return false;
    leave();
    await m.uiMgr.showUI(PersonalBossBattleUIView);
    const { blood_num: bloodNum } = row;
    const initHp = bloodNum * barLife;
    const hurt = Math.floor(initHp / war_time) || 1;
    this.life = { initHp, hurt, curHp: hurt * (war_time - war_rate_time) };
    this.ifStop = false;
    const bar = barOf(boss);
    await m.bossCommon_m.showBossHpUI({ ...bar, name: row.name ?? bar.name, bloodNum, bottom: 24 });
    m.bossCommon_m.updateBossHpBar(this.life);
    if (!isOn()) return false;
    // the server's clock runs while the ground loads
    realClock.loop(1000, this, this.loopCutBlood);
    return m.battle_m.startPersonBB(copy, (shares) => {
      this.ifStop = Object.keys(shares).length === 0;
      if (!this.ifStop) m.YMain.set_hp_perc(shares);
    });
  }

  private loopCutBlood(): void {
    const { life } = this;
    if (this.ifStop) return;
    life.curHp = Math.max(0, life.curHp - life.hurt);
    m.bossCommon_m.updateBossHpBar(life);
    if (life.curHp > 0) return;
    realClock.clear(this, this.loopCutBlood);
    void this.win();
  }

  private async win(): Promise<void> {
    const { copy, trip, isOn, row } = this;
    // it may still ask whether he leaves, or tell of the boss
    m.common_tips.hideTipsDialog();
    m.common_popUp_m.hideBossInfoDialog();
    await m.battle_m.onPersonBossDead();
    if (!isOn()) return;
    const answer = await coverWhile(askTwice(10110003, { boss_id: copy }));
    if (!isOn()) return;
    const leave = (): Promise<void> => trip.end();
    if (answer.ok) await showGains(answer.data, row?.monster_id[0], leave);
    else {
      // it pays when the player comes again
      explain(answer);
      await leave();
    }
  }

  private async stop(): Promise<void> {
    realClock.clear(this, this.loopCutBlood);
    m.bossCommon_m.hideBossHpUI();
    await m.battle_m.stopPBFight();
    m.YMain.resetHp();
  }
}

type Gains = Parameters<typeof m.WarResult_m.showSpoils>[0];

/** Shows what a beaten boss has left. */
export async function showGains(gains: Gains, monster?: number, close?: () => unknown): Promise<void> {
  const { WarResult_m, YMain } = m;
  WarResult_m.war_res = WarRes.won;
  WarResult_m.fallen = { monster, owner: YMain.nickName ?? '' };
  await WarResult_m.setGainGoods(gains.base_goods_list, gains.base_gene_list, close);
}
