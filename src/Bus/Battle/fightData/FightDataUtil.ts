/** Turns messages and tables into what fighters are made of, and changes it by the rules of fights. */
export * as FightDataUtil from './index';
