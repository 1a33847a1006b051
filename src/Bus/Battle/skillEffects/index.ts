export { getRealEffectUrl } from '../fightData/skillItems';
export { playBindNodeEf, playDeadEffect, playEf } from './bound';
export {
  checkCanPlaySpecialEf,
  coolDownSpecialEfCd,
  resetSpecialEfConfig,
  useSpecialEfPlayTime,
} from './budget';
export { playFlashEf, playMutiInsEfV2 } from './placed';
export { clearEfs, ofFight, setScene, stopSkillTimeLine } from './playing';
export { playBulletEf } from './shots';
export { playSkillTimeLine } from './timeLine';
