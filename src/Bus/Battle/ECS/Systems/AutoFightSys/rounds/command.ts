/*
 * Replays one command of a fight's report on the fighters of a `Stage`. `playCommand` seeds the
 * random numbers, finds the fighter by its report number, and then moves it, releases its passive
 * skills and casts or hits, in this order. Unknown fighters, skills and targets are logged and
 * left out instead of thrown. Numbers of the report are turned into entity ids on the way, since
 * the skill code is given ids.
 */
import type { Payload, vorlane_pt } from '#messages';
import { host } from '#src/Bus/Battle/rules/FightHost';
import type { SpecialEfConfig } from '#src/Bus/Battle/rules/SpecialEfConfig';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import type { FighterComp } from '../../../Comps/FighterComp';
import type { ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { setRotation } from '../../../facing';
import { MovementSystem } from '../../MovementSystem';
import { MoveAI } from '../MoveAI';
import { SkillProcceser } from '../SkillProcceser';

const { Fighter, Transform } = EAFCompType;

export type Command = Payload<vorlane_pt.Pt_c>;

/** The fight that a command is part of. */
export interface Stage {
  readonly world: ECSWorld;
  readonly fighters: readonly IEntity[];
  /** Fighters by their numbers in the report. */
  readonly byNumber: ReadonlyMap<number, IEntity>;
  /** Those who lived when the round began. */
  readonly living: readonly IEntity[];
  readonly budget?: SpecialEfConfig | undefined;
  /** Where we are, for the log. */
  readonly place: string;
}

/** So near to a point nobody sets out for it. */
const sameSpot = 0.02;

/** Carries out a command of a report: move, passive skills, and a cast or its hit. Server and client do it alike. */
export function playCommand(command: Command, stage: Stage): void {
  const { s = 0, r = 0, k = 0, t = [], p = [], h } = command;
  // The seed has to be set before anything below can draw a number; it is set even if the fighter
  // turns out to be unknown.
  host.random.seed = r;
  const entity = stage.byNumber.get(s);
  const fighter = entity?.[Fighter];
  if (!entity || !fighter) {
    ELog.e(`entity is null,${stage.place},entityId:${s}`);
    return;
  }
  const { skillState: state } = fighter;
  // A flash changes the position at once, so passives and the cast below already start from the
  // new place; a walk is only begun here.
  move(command, entity, fighter, stage);
  if (p.length > 0) {
    const passives = p.flatMap((id) => held(state.passiveSkillItemMap.get(id), id, stage, 'e') ?? []);
    SkillProcceser.releasePassiveSkill(state, passives, fighter, entity, undefined, stage.fighters);
  }
  // Without a skill, a target or a seed other than 0 the command ends here, with its move and
  // passives already done.
  if (!k || t.length === 0 || !r) return;
  const skill = held(state.initSkillItemMap.get(k), k, stage);
  // Unknown numbers drop out, so the main target is the first one found: with t = [7, 9] and only
  // 9 known, it is 9.
  const targets = t.flatMap((number) => stage.byNumber.get(number) ?? missing(state.targetEId));
  const [main] = targets;
  if (!skill || !main) return;
  const targetIds = targets.map(({ id }) => id);
  const [trans, its] = [entity[Transform], main[Transform]];
  if (trans && its && main !== entity) setRotation(trans, its);
  // A hit is worked out even when its fighter has died since the cast; only a new cast needs it
  // alive.
  if (h) {
    SkillProcceser.onHitCalculate(entity, skill, targetIds, stage.world, stage.living);
  } else if (!fighter.isDead) {
    // `releaseSkill` isn't handed the skill or its targets, so they are put into the state before
    // the call.
    Object.assign(state, { nowSkillId: k, targetEId: main.id, targetIds });
    SkillProcceser.releaseSkill(state, fighter, entity, stage.fighters, stage.world, true, stage.budget);
  }
}

function move(
  { x = 0, y = 0, f, k = 0, t = [] }: Command,
  entity: IEntity,
  { skillState }: FighterComp,
  { byNumber }: Stage,
): void {
  const trans = entity[Transform];
  // (0, 0) stands for no move, while (0, 5) is a place like others.
  if (!trans || !(x || y)) return;
  const to = { x: x || 0, y: y || 0 };
  const lookAt = byNumber.get(t[0] ?? 0)?.[Transform];
  // With an unknown skill there is neither a flash nor a walk, only the log.
  if (f && k) {
    const skill = skillState.initSkillItemMap.get(k);
    if (skill) MoveAI.flashToPos(entity, to, skill, lookAt);
    else ELog.e(`战报闪现,技能${k}不存在`);
  } else if (Math.abs(trans.x - to.x) > sameSpot || Math.abs(trans.y - to.y) > sameSpot) {
    // Each axis is judged by itself: from (3, 3) to (3.015, 3.015) nobody walks, though the way is
    // longer than 0.02.
    setRotation(trans, to);
    MovementSystem.setLookTarMove(entity, to, lookAt);
  }
}

function held(
  skill: ISkillStatusItem | undefined,
  id: number,
  { place }: Stage,
  level: 'w' | 'e' = 'w',
): ISkillStatusItem | undefined {
  if (!skill) ELog[level](`skillItem is null,${place},skillItemId:${id}`);
  return skill;
}

/**
 * The empty array makes `flatMap` leave the target out.
 */
function missing(target: number): [] {
  ELog.e(`目标不存在:${target}`);
  return [];
}
