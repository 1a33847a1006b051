/** What shows when a hero casts his skill: an effect on a point of his body, some time after the cast began. */
interface Flash {
  readonly efName: string;
  readonly nodeName: string;
  /** 1: the effect goes with a bone. */
  readonly isBNode: 0 | 1;
  readonly after: number;
}

const onHand = (efName: string, after = 0): Flash => ({ efName, nodeName: 'gun', isBNode: 1, after });
const onGround = (efName: string, after = 400): Flash => ({ efName, nodeName: 'origin', isBNode: 0, after });
const onBody = (efName: string, after = 0): Flash => ({ efName, nodeName: 'mid', isBNode: 0, after });

/** Out of the weapon, but straight ahead whatever the hand does. */
const ahead = (efName: string, after = 400): Flash => ({ efName, nodeName: 'gun', isBNode: 0, after });

/** Skills by class. */
export const casts: Readonly<Record<number, readonly Flash[]>> = {
  1: [onHand('fx_quake_lift'), onGround('fx_quake')],
  2: [onBody('fx_vanish'), onBody('fx_blades_swing', 380), onBody('fx_appear', 600)],
  3: [onHand('fx_repair_call'), onGround('fx_repair')],
  4: [onHand('fx_chain_load'), ahead('fx_coil_punch')],
  5: [onHand('fx_snipe_aim'), ahead('fx_snipe_fire')],
};
