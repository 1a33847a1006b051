/*
 * Gathers the functions and constants of three modules under one class, so that views reach them
 * through a single name. It has no logic or state of its own: the work is done in `amounts`,
 * `times` and `nodes`, and a change of behaviour belongs there.
 */
import * as amounts from './presentation/amounts';
import * as nodes from './presentation/nodes';
import * as times from './presentation/times';

export { attrValueType } from './presentation/amounts';

/** How views write numbers and times, and colour what is enough or lacking. */
export class ConversionType {
  /**
   * These are read once, when the class is set up.
   */
  static readonly GREEN_COLOR = nodes.GREEN_COLOR;
  static readonly RED_COLOR = nodes.RED_COLOR;
  static readonly SECOND2HOUR = times.SECOND2HOUR;
  static readonly SECEOND2DAY = times.SECEOND2DAY;

  /**
   * The fields hold the functions themselves, not wrappers, so arguments and results pass
   * unchanged. They can be handed on without the class, as in `list.map(C.convertTime)`, and must
   * therefore not come to depend on `this`.
   */
  static readonly returnValOfType = amounts.returnValOfType;
  static readonly returnAttrValItem = amounts.returnAttrValItem;
  static readonly numTranfer = amounts.numTranfer;
  static readonly toChineseNum = amounts.toChineseNum;

  /**
   * The `show` functions for hours take a duration in seconds, while `setHMS` and `setHMS2` take a
   * moment in seconds and write what is left until then by the server clock.
   */
  static readonly showHMS = times.showHMS;
  static readonly showHMS2 = times.showHMS2;
  static readonly showHMS3 = times.showHMS3;
  static readonly showDHMS = times.showDHMS;
  static readonly setHMS = times.setHMS;
  static readonly setHMS2 = times.setHMS2;
  static readonly getMSShowBySecond = times.getMSShowBySecond;
  static readonly getMSObjBySecond = times.getMSObjBySecond;
  static readonly DeadtimeSecond = times.DeadtimeSecond;
  static readonly offOnlineTime = times.offOnlineTime;
  static readonly ShowTimeBeforeNow = times.ShowTimeBeforeNow;
  static readonly convertTime = times.convertTime;
  static readonly retainDay = times.retainDay;
  static readonly retainHour = times.retainHour;
  static readonly retainMin = times.retainMin;
  static readonly retainSec = times.retainSec;
  static readonly getLocalTime = times.getLocalTime;

  /**
   * Unlike the groups above, `showStar` and `changeColorBySize` return no text to place but change
   * the node that they are given.
   */
  static readonly showStar = nodes.showStar;
  static readonly changeTxtColor = nodes.changeTxtColor;
  static readonly changeColorBySize = nodes.changeColorBySize;
  static readonly ifNumEnough = nodes.ifNumEnough;
  static readonly refreshImg = nodes.refreshImg;
  static readonly refreshImg_time = nodes.refreshImg_time;
  static readonly changeSkin = nodes.changeSkin;
  static readonly findID = nodes.findID;
}
