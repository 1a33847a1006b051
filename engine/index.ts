export type { AtlasFile, AtlasFrame } from './assets/AtlasFile';
export type { ControlKind, LayoutNode, LayoutPath, LayoutScript, LayoutValue } from './layout/LayoutFile';
