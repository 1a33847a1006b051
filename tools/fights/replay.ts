/*
 * Runs the rounds of a fight report through the client's battle code with nothing on the screen.
 * It sets the fight host, enters both sides, then for each round enters newcomers, plays the
 * round, shows the fighters to the caller and moves them for some ticks. Fighters are kept twice,
 * as a list in order of entry and as a map by number, and both must grow together. All calls share
 * one world, which is emptied at the end, so a replay must not be started from within another.
 */
import type { vorlane_pt } from '#messages';
import { FighterUIType } from '#src/Bus/Battle/ECS/Comps/FighterComp';
import { ROLE_STATE, RoleStateComp } from '#src/Bus/Battle/ECS/Comps/RoleStateComp';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { AutoFightAI } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/AutoFightAIV2';
import { MovementSystem } from '#src/Bus/Battle/ECS/Systems/MovementSystem';
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import { updateFighter } from '#src/Bus/Battle/fightData/updateFighter';
import { heroParts, reportMonsterParts, tableMonsterParts } from '#src/Bus/Battle/rules/FighterParts';
import { type FightHost, setFightHost, unseen } from '#src/Bus/Battle/rules/FightHost';
import type { Lookups } from '#src/Bus/Store/Lookups';
import type { Component, IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { SeededRandom } from '#src/Torv/TorvCore/utils/MathUtil';
import type { Member } from '../../server/common/squad';

const world = new ECSWorld();
world.addSys(MovementSystem);

export interface ReplayOptions {
  /** What the client knows of its heroes. */
  readonly heroes: readonly Member[];
  /** Movement ticks before the next round; a hidden page has none. */
  readonly ticks: (round: number) => number;
  /**
   * Builds the second side from hero parts instead of monster parts; false when left out.
   */
  readonly isPvp?: boolean;
  /** After each round, with all fighters by their numbers. */
  readonly watch: (fighters: ReadonlyMap<number, IEntity>) => void;
}

/** Plays a report as the client does, without showing it. */
export function replay(st: Lookups, report: vorlane_pt.Pt_war_command, options: ReplayOptions): void {
  const { heroes, ticks, isPvp = false, watch } = options;
  setFightHost(clientOf(st, heroes));
  const byNumber = new Map<number, IEntity>();
  const fighters: IEntity[] = [];
  const mapId = 0;
  // Without a number a fighter gets the next place in the list: after three fighters it is 4. When
  // no entity comes of the parts, nothing is entered and the number stays free.
  const enter = (parts: readonly Component[] | undefined, number = fighters.length + 1) => {
    const entity = parts && world.addEntityToWorld(parts);
    if (!entity) return;
    RoleStateComp.setFighterLife(entity, ROLE_STATE.FIGHT);
    fighters.push(entity);
    byNumber.set(number, entity);
  };
  // A hero who is dead on arrival takes no number, so if the second of three has fallen, the third
  // becomes number 2.
  for (const cfg of FightDataUtil.warHeroAtt2FighterCfg(side(report, 1))) {
    const entity = world.addEntityToWorld(heroParts(cfg, 1, { mapId }) ?? []);
    if (!entity) continue;
    // The order counts: the report's values go in first, the state is set after them, and only
    // then is it asked whether he is dead.
    updateFighter(entity, cfg, { isResetCd: true, isUseSvrNowAtt: true });
    RoleStateComp.checkHpSetState(entity, ROLE_STATE.FIGHT, FighterUIType.NORMAL);
    if (entity[EAFCompType.Fighter]?.isDead) continue;
    fighters.push(entity);
    byNumber.set(fighters.length, entity);
  }
  for (const cfg of FightDataUtil.getFighterCfgs(side(report, 2))) {
    enter(isPvp ? heroParts(cfg, 2, { mapId }) : reportMonsterParts(cfg, { mapId }));
  }
  for (const [index, round] of report.bs.entries()) {
    // Newcomers enter before their round is played, so that it can already refer to them. They
    // keep the number that the report gives them; entries without a monster, or with one that
    // isn't known, are passed over.
    for (const { cc, ix, iy } of round.pch) {
      const monster = cc && FightDataUtil.getMonsterData(cc.mid);
      if (monster) enter(tableMonsterParts(monster, { mapId, pos: { x: ix, y: iy } }), cc.wid);
    }
    AutoFightAI.playOnRoundV2(fighters, byNumber, round, index, world);
    // The caller sees the fighters after the round but before the movement that follows it.
    watch(byNumber);
    // Ticks are asked for once a round, by an index from 0. Each is a sixtieth of a second, so 60
    // make one second; 0 goes straight to the next round.
    for (let i = ticks(index); i > 0; i--) ECSWorld.onTickUpdate.dispatch(1 / 60);
  }
  world.destroyAllEntities();
}

const side = ({ war_heros }: vorlane_pt.Pt_war_command, camp: number) =>
  war_heros.filter(({ camp_type }) => camp_type === camp);

function clientOf(st: Lookups, heroes: readonly Member[]): FightHost {
  return {
    st,
    random: new SeededRandom(),
    show: unseen,
    canMove: () => true,
    ground: () => undefined,
    hero: (hid) => {
      // A hero who isn't in the caller's list gives undefined.
      const member = heroes.find(({ hero }) => hero.id === hid);
      return member && { name: '', lvl: member.hero.grade, power: member.power };
    },
    title: '',
    glow: () => undefined,
  };
}
