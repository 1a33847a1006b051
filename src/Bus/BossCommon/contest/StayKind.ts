import type { ECopy } from '#src/Const/ECopy';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import type { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import type { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import type { IT_instanceBossWorld } from '#tables';
import type { BossEntry } from './BossContest';
import type { BossStay } from './BossStay';

/** A fallen boss, and who has owned it then. */
export interface Fallen {
  readonly monster: number | undefined;
  readonly owner: string;
}

type Asked = Promise<Answer<unknown>>;
type Inspires = Promise<Answer<{ readonly inspire: number }>>;

/** What one kind of bosses brings to the stay among them. */
export interface StayKind {
  readonly copyType: ECopy.WorldBoss | ECopy.RedJungle;
  readonly battleView: ViewClass<UIPanel>;
  readonly safeZoneView: ViewClass<UIPanel>;
  /** Tells how all bosses are, once a second. */
  readonly onBossInfoUpdate: Signal<ReadonlyMap<number, BossEntry>>;
  bosses(): ReadonlyMap<number, BossEntry>;
  rowOf(copy: number): IT_instanceBossWorld | undefined;
  startFight(copy: number): Promise<boolean>;
  readonly ask: {
    enter(copy: number): Asked;
    leave(copy: number): Asked;
    goHome(copy: number): Asked;
    relive(copy: number, type: number): Asked;
    attack(copy: number, player: number): Asked;
    /** How many inspires the player has for the fight; the other one buys the next. */
    inspires(copy: number): Inspires;
    inspire(copy: number): Inspires;
  };
  /** Hears what is told in a fight, and what is told from the safe zone on; both return what ends each. */
  hearFight(stay: BossStay): readonly (() => void)[];
  hearStay?(stay: BossStay): readonly (() => void)[];
}
