/** The buffs that fighters hold: what they do, and how long. */
export * as BuffProcceser from './buffs';
