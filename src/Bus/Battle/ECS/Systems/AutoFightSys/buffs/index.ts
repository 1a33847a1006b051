export * from './buffItem';
export * from './effect';
export * from './holding';
