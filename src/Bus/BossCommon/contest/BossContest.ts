import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { showColorTipsLeftOrRight } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_instanceBossWorld } from '#tables';
import type { PushedPlayer } from '../../Battle/BossFight/players';

/** A boss as lists tell of it. */
export interface BossEntry {
  readonly id: number;
  readonly boss_id: number;
  boss_init_hp: number;
  boss_now_hp: number;
  readonly boss_alive: number;
  /** Seconds until it is back. */
  readonly cool_time: number;
  readonly team_num: number;
  readonly role_info_list: readonly { readonly nickname: string; readonly get_time: number }[];
}

/** What the server tells of a fight once a second. */
export interface FightNews {
  readonly boss_info: { readonly boss_id: number; readonly init_hp: number; readonly now_hp: number } | null;
  readonly bel_role_info: PushedPlayer | null;
  readonly com_role_info: readonly PushedPlayer[];
}

/** A duel as the server numbers it; 0 is one's own attack. */
export interface DuelNews {
  readonly flag: number;
  readonly nickname: string;
  readonly play_id: number;
}

const attacked = 1;

/** What the player reads of a duel, by its `flag`. */
const captions: readonly ((nickname: string) => string)[] = [
  (nickname) => `我对玩家${nickname}发起了攻击`,
  (nickname) => `玩家${nickname}对你发起了攻击`,
  (nickname) => `您已成功击杀玩家${nickname}`,
  (nickname) => `您已被玩家${nickname}击杀`,
  () => 'pk结束',
];

/** A fight for a boss: whose it is, who else wants it, and who has attacked whom. */
export class BossContest {
  readonly changed = new Signal('changed');
  boss: BossEntry | undefined;
  row: IT_instanceBossWorld | undefined;
  owner: PushedPlayer | null = null;
  readonly rivals = new Map<number, PushedPlayer>();
  /** Who attacks the player, and whom he attacks. */
  attacker: number | null = null;
  attackee: number | null = null;

  /** Begins anew, with a boss or without one. */
  reset(row?: IT_instanceBossWorld, boss?: BossEntry): void {
    this.boss = boss;
    this.row = row;
    this.owner = null;
    this.rivals.clear();
    this.endDuel();
  }

  /** Takes over what the server tells, and hands it to the fight. */
  follow({ boss_info, bel_role_info: owner, com_role_info }: FightNews): void {
    const { boss } = this;
    if (boss && boss.boss_id === boss_info?.boss_id) {
      boss.boss_init_hp = boss_info.init_hp;
      boss.boss_now_hp = boss_info.now_hp;
    }
    this.owner = owner;
    this.rivals.clear();
    for (const rival of com_role_info) this.rivals.set(rival.play_id, rival);

    const { plyId } = m.YMain;
    const all = new Map(this.rivals);
    if (owner) all.set(owner.play_id, owner);
    const own = all.get(plyId ?? Number.NaN);
    if (own) all.delete(own.play_id);
    m.battle_m.onBossFightPlayersUpdate(own, all);
    showOwnHealth(own);
    this.changed.dispatch();
  }

  onDuel({ flag, nickname, play_id }: DuelNews): void {
    setCaptions(nickname, flag);
    if (flag === attacked) this.attacker = play_id;
    else this.endDuel();
  }

  endDuel(): void {
    this.attacker = null;
    this.attackee = null;
  }

  /** The player has attacked somebody. */
  attack(player: number, nickname: string): void {
    setCaptions(nickname, 0);
    this.attackee = player;
  }

  get isMine(): boolean {
    return this.owner !== null && this.owner.play_id === m.YMain.plyId;
  }

  getPly(player: number, isOwner = false): PushedPlayer | undefined {
    return isOwner ? (this.owner ?? undefined) : this.rivals.get(player);
  }

  /** Class of the hero who stands for a player. */
  getFirstRole(player: number, isOwner = false): number | undefined {
    return this.getPly(player, isOwner)?.hero_info_list.find(({ index }) => index === 1)?.hero_id;
  }

  /** What helps the owner against so many rivals: [rivals, attribute, value]. */
  getOwnerHPAdd(): readonly [rivals: number, attribute: number, value: number] | undefined {
    return this.row?.attribute?.findLast(([rivals]) => rivals <= this.rivals.size);
  }

  ifAttackerOrAttackee(player: number | undefined): boolean {
    return player !== undefined && (player === this.attacker || player === this.attackee);
  }
}

export function setCaptions(nickname: string, flag: number): void {
  const caption = captions[flag];
  if (caption) showColorTipsLeftOrRight(caption(nickname), 26, '#fcf5f5', false);
}

/** Shows on the main screen's heads how the player's heroes do. */
export function showOwnHealth(own: PushedPlayer | undefined): void {
  if (!own) return;
  const share = (now: number, all: number): number => Math.min(1, Math.floor((100 * now) / all) / 100 || 0);
  m.YMain.set_hp_perc(
    Object.fromEntries(
      own.hero_info_list.map(({ id, hero_now_hp, hero_init_hp }) => [id, share(hero_now_hp, hero_init_hp)]),
    ),
  );
}
