import { bitmapFont } from './kit/BitmapFont';
import { color, paint } from './palette';

const numbers = '0123456789+-.,%:/x万亿';

// Damage and healing over the fighters' heads; the labels are drawn at half their size.
bitmapFont('w_bmf', { size: 88, fill: '#fff', outline: '#46586a' }, numbers);
bitmapFont('red_bmf', { size: 88, fill: '#fff', outline: '#e63232' }, numbers);
bitmapFont('ori_bmf', { size: 96, fill: paint('gold'), outline: '#7a2f04' }, numbers);
bitmapFont('green_bmf', { size: 88, fill: paint('life'), outline: '#14500a' }, numbers);
bitmapFont(
  'hit_char_bmf',
  { size: 88, fill: paint('gold'), outline: '#7a2f04' },
  { S: '闪避', Z: '致命', B: '暴击', X: '幸运', G: '格挡', C: '穿透' },
);

// Numbers of single screens.
bitmapFont('green_b_bmf', { size: 56, fill: paint('life'), outline: '#14500a' }, numbers);
bitmapFont('yellow_bmf', { size: 44, fill: paint('gold'), outline: '#5a2503' }, numbers);
bitmapFont('power', { size: 44, fill: paint('gold'), outline: '#5a2503' }, numbers);
/** Changes each second in every row: its letters are drawn already. */
bitmapFont('countdown', { size: 22, fill: color.gold, outline: color.ink }, numbers);
bitmapFont('y_power', { size: 56, fill: paint('gold'), outline: '#5a2503' }, numbers);
bitmapFont('synthetic_font', { size: 40, fill: paint('life'), outline: '#14500a' }, numbers);
bitmapFont('exppool', { size: 32, fill: paint('life'), outline: '#14500a' }, numbers);
bitmapFont('exppool1', { size: 32, fill: paint('danger'), outline: '#4d0c0c' }, numbers);
bitmapFont('daily_task', { size: 48, fill: paint('gold'), outline: '#5a2503' }, numbers);
