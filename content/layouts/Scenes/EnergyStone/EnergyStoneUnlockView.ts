import { growPage, receiver } from '../../kit';

/** Opens one more of a hero's ten holes. */
export default growPage({
  stage: [receiver({ left: 0, centerY: 0 })],
  price: 'list',
  button: 'btn_unlock',
  text: '解  锁',
  heads: 'role_parent',
});
