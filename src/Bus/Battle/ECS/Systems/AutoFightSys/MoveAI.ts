import type { Circle } from '#src/Torv/TorvCore/utils/CollisionUtil';
import { gotoSkillTarFighter, jumpToV2, sprintEntityV2, stopSpecialMotion } from './move/approach';
import { flashOut, flashTo, flashToPos } from './move/flash';
import { clearCentralAngles } from './move/geometry';
import { getFighterDis } from './move/places';
import { getStandPointsByMapIdAndPId } from './move/standPoints';

/** Where fighters stand, and how they come to where their skills reach. */
export class MoveAI {
  /** Nobody leaves it; without one they go anywhere. */
  static posRangeCircle: Circle | undefined;

  static readonly getFighterDis = getFighterDis;
  static readonly getStandPointsByMapIdAndPId = getStandPointsByMapIdAndPId;
  static readonly flashTo = flashTo;
  static readonly flashOut = flashOut;
  static readonly flashToPos = flashToPos;
  static readonly jumpToV2 = jumpToV2;
  static readonly sprintEntityV2 = sprintEntityV2;
  static readonly stopSpecialMotion = stopSpecialMotion;
  static readonly gotoSkillTarFighter = gotoSkillTarFighter;

  static resetPosRangeCircle(): void {
    MoveAI.posRangeCircle = undefined;
  }

  /** A fight begins: the same one takes the same ways as the last time. */
  static reset(): void {
    MoveAI.resetPosRangeCircle();
    clearCentralAngles();
  }
}
