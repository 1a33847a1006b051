/** Every lookup: each group builds on the one before. They need no engine, so the local server has them too. */
export { TextLookups as Lookups } from './TextLookups';
