import { designHeight, designWidth, registerClass } from '#engine';
import { BBCodeComp } from './Bus/Common/BBCodeComp';
import { GetEquipPopWinComp } from './Bus/Common/GetEquipPopWinComp';
import { PopUpWindowComp } from './Bus/Common/PopUpWindowComp';

/** Classes that layouts name by their path. */
const scripts: Readonly<Record<string, Parameters<typeof registerClass>[1]>> = {
  'Bus/Common/PopUpWindowComp': PopUpWindowComp,
  'Bus/Common/GetEquipPopWinComp': GetEquipPopWinComp,
  'Bus/Common/BBCodeComp': BBCodeComp,
};

/** Design size of all layouts, and the scripts that they name. */
export class GameConfig {
  static readonly width = designWidth;
  static readonly height = designHeight;

  /** Registers the scripts; once, when the main part is loaded. */
  static init(): void {
    for (const [path, type] of Object.entries(scripts)) registerClass(path, type);
  }
}
