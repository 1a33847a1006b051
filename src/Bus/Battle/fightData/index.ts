export * from './attributes';
export * from './fighterCfgs';
export * from './fightRange';
export * from './formulas';
export * from './monsters';
export * from './skillItems';
