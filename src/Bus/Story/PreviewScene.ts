import { BaseD3Scene } from '../D3/D3Scenes/BaseD3Scene';

/** A map on which only a story plays. */
export class PreviewScene extends BaseD3Scene {
  static readonly sceneType = 'PreviewScene';
}
