import { realClock } from '#engine';
import type { PushedPlayer } from '#src/Bus/Battle/BossFight/players';
import type { TrialBoss } from './trialBoss';

/** Seconds in which somebody loses his health, and for which he lies down then. */
const [fights, lies] = [12, 4];
const health = 1000;
const names = ['阿列', '灰狐', '小满', '铁叔', '夜莺', '七月', '老井'];

/** Plays a fight against a boss to its end, with all that a server would tell. */
export class BossRehearsal {
  private second = 0;

  constructor(private readonly trial: TrialBoss) {}

  async start(): Promise<boolean> {
    const { map, boss, others } = this.trial;
    const { battle_m, bossCommon_m } = m;
    const begins = others
      ? battle_m.startMutiPlayerBossFight(map, boss)
      : battle_m.startSingleBossFight(map, boss);
    if (!(await begins)) return false;
    const { monstername: name, lv: lvl, show_blood: bloodNum } = m.st.getMoster(boss) ?? {};
    await bossCommon_m.showBossHpUI({
      name,
      lvl,
      bloodNum,
      headIcon: m.st.getMonsterHeadIcon(boss),
      top: 137,
    });
    realClock.loop(1000, this, this.tell);
    return true;
  }

  /** Back to the idle field, at any time. */
  async leave(): Promise<void> {
    realClock.clear(this, this.tell);
    m.bossCommon_m.hideBossHpUI();
    await (this.trial.others ? m.battle_m.stopMpBossFight() : m.battle_m.stopSingleBossFight());
    await m.battle_m.showMatchUI();
  }

  private tell(): void {
    const { seconds, others } = this.trial;
    const left = seconds - ++this.second;
    m.bossCommon_m.updateBossHpBar({ curHp: left, initHp: seconds });
    const players = Array.from({ length: others }, (_, i) => this.playerOf(i)).flat();
    m.battle_m.onBossFightPlayersUpdate(this.own, new Map(players.map((player) => [player.play_id, player])));
    if (left <= 0) void this.end();
  }

  private async end(): Promise<void> {
    realClock.clear(this, this.tell);
    await (this.trial.others ? m.battle_m.onMutiPlayerBossDead() : m.battle_m.onSingleBossDead());
    await this.leave();
  }

  private get own(): PushedPlayer {
    const heroes = m.ecsCtrl.selfTeamCfgs.map(({ heroId, clasId, lvl }, i) => ({
      id: heroId,
      hero_id: clasId,
      index: i + 1,
      hero_grade: lvl,
      hero_init_hp: health,
      hero_now_hp: this.healthOf(i),
    }));
    const { plyId: play_id = 0, nickName: nickname = '' } = m.YMain;
    return {
      play_id,
      nickname,
      title: '',
      role_init_hp: health,
      role_now_hp: health,
      hero_info_list: heroes,
    };
  }

  /** Comes two seconds after the one before; the first one leaves in the middle of the fight. */
  private playerOf(place: number): PushedPlayer | [] {
    const hasLeft = place === 0 && this.second > this.trial.seconds / 2;
    if (hasLeft || this.second < 2 * (place + 1)) return [];
    const now = this.healthOf(place + 2);
    const hero = { id: place, hero_id: 1 + (place % 5), index: 1, hero_grade: 20 };
    return {
      play_id: -1 - place,
      nickname: names[place % names.length] ?? '',
      title: '',
      role_init_hp: health,
      role_now_hp: now,
      hero_info_list: [{ ...hero, hero_init_hp: health, hero_now_hp: now }],
    };
  }

  private healthOf(place: number): number {
    const since = (this.second + 5 * place) % (fights + lies);
    return Math.max(0, Math.round(health * (1 - since / fights)));
  }
}
