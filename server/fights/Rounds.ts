import type { Payload, vorlane_pt } from '#messages';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { FightLogUtil } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/FightLogUtil';
import { beginRound, dealFighterDead } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/rounds/begin';
import {
  type Command,
  playCommand,
  type Stage,
} from '#src/Bus/Battle/ECS/Systems/AutoFightSys/rounds/command';
import { type Acts, dealSkillHit, decide } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/rounds/decide';
import { SkillProcceser } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/SkillProcceser';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { SeededRandom } from '#src/Torv/TorvCore/utils/MathUtil';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import type { Field } from './Field';

const { Fighter, Transform, MotionCtrl } = EAFCompType;

/** Lets the fighters of a field decide, round by round, and writes down what they do. */
export class Rounds {
  private index = 0;

  constructor(
    private readonly field: Field,
    private readonly random: SeededRandom,
    /** Another seed at each call. */
    private readonly seed: () => number,
  ) {}

  /** The next round; monsters may join first. */
  write(joining: readonly number[] = []): Payload<vorlane_pt.Pt_b> {
    const { field, random, seed } = this;
    const { world, fighters, byNumber } = field;
    const pch = field.join(joining);
    const r = seed();
    random.seed = r;
    if (FightLogUtil.openLog) FightLogUtil.setRound(this.index, byNumber);
    const { stood, living } = beginRound(fighters);
    const pcs: Command[] = [];
    const stage = { world, fighters, byNumber, living, place: `round:${this.index}` };
    const turns = this.turnsOf(living);
    for (const fighter of turns) {
      // what deciding draws, nobody has to repeat
      random.seed = seed();
      this.decide(fighter, stage, pcs);
    }
    dealSkillHit(turns, {
      hit: (caster, { skillId: k, tarIds }) => {
        const standing = tarIds.filter((id) => world.getEntityById(id)?.[Fighter]?.isDead === false);
        if (standing.length > 0)
          this.order(caster, { k, t: standing.map(field.numberOf), h: true }, stage, pcs);
      },
    });
    dealFighterDead(stood);
    field.walk();
    this.index++;
    return { r, pcs, ...(pch.length > 0 && { pch }) };
  }

  /** Chance mixes both sides: if one came after the other, the same one of two equal squads would find the better places. */
  private turnsOf(living: readonly IEntity[]): IEntity[] {
    const drawn = living.map((entity) => ({ entity, place: this.seed() }));
    return drawn.sort((a, b) => a.place - b.place).map(({ entity }) => entity);
  }

  private decide(entity: IEntity, stage: Stage, pcs: Command[]): void {
    const { [Transform]: trans, [MotionCtrl]: ctrl, [Fighter]: fighter } = entity;
    if (!trans || !ctrl || !fighter) return;
    const { skillState: state } = fighter;
    const { living, world } = stage;
    let stood: IPos = { x: trans.x, y: trans.y };
    /** Where it has flashed to by now. */
    const flash = () => {
      const { x, y } = trans;
      if (x === stood.x && y === stood.y) return undefined;
      stood = { x, y };
      return { x, y, f: true };
    };
    const acts: Acts = {
      passives: (_, passives) => {
        this.order(entity, { p: passives.map(({ id }) => id) }, stage, pcs);
        stood = { x: trans.x, y: trans.y };
      },
      walk: () => {
        const { x, y } = ctrl.targetPos;
        this.order(entity, { x, y, t: [this.field.numberOf(ctrl.lastTargetId)] }, stage, pcs);
      },
      cast: () => {
        const skill = state.initSkillItemMap.get(state.nowSkillId);
        if (!skill) return;
        const targets = SkillProcceser.targetsOfCast(skill, entity, living, world).map(({ id }) => id);
        const t = (targets.length > 0 ? targets : [state.targetEId]).map(this.field.numberOf);
        this.order(entity, { ...flash(), k: skill.id, t }, stage, pcs);
      },
      hit() {},
    };
    decide(entity, living, world, this.index, acts);
    const gone = flash();
    if (gone) this.order(entity, { ...gone, k: state.nowSkillId }, stage, pcs);
  }

  /** Writes a command down, and carries it out as the client will. */
  private order(entity: IEntity, what: Omit<Command, 's' | 'r'>, stage: Stage, pcs: Command[]): void {
    const command: Command = { s: this.field.numberOf(entity.id), r: this.seed(), ...what };
    playCommand(command, stage);
    if (FightLogUtil.openLog) command.fight_log = FightLogUtil.takeLog(stage.byNumber);
    pcs.push(command);
  }
}
