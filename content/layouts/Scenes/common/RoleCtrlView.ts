import { rocker } from '../../../art/rocker';
import { image, prefab } from '../../kit';

/** The joystick; the finger is at its origin. */
export default prefab({ hit: 'through' }, [
  image('barBg', rocker.img_rod_a, { anchorX: 0.5, anchorY: 0.5 }),
  image('barBtn', rocker.img_rod_b, { anchorX: 0.5, anchorY: 0.5 }),
]);
