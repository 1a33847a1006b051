/** The shared text colours. */
export const Colors = {
  /** Enough, reached, gained. */
  GREEN: '#7bcc25',
  /** Lacking, refused, lost. */
  RED: '#cc3a1d',
  /** The same two as layouts have them. */
  GAIN: '#62E643',
  LOSS: '#E63232',
  WHITE: '#E5E5E5',
  WHITE_BRIGHT: '#FFFFFF',
  GRAY: '#B2B2B2',
  YELLOW: '#FFC332',
  BLUE: '#4797F9',
  PURPLE: '#7B68EE',
  ORANGE: '#FFA500',
  FRONT_GREEN: '#2CE402',
  /** Of words on amber buttons. */
  ON_AMBER: '#3A1D02',
} as const;

/** The shared text colours under the names that labels use. */
export const ColorGroup = {
  COLOR_GREEN: Colors.GREEN,
  COLOR_RED: Colors.RED,
  COLOR_WHITE: Colors.WHITE,
  COLOR_WHITE_BRIGHT: Colors.WHITE_BRIGHT,
  COLOR_GRAY: Colors.GRAY,
  COLOR_YELLOW: Colors.YELLOW,
  COLOR_BLUE: Colors.BLUE,
  COLOR_PURPLE: Colors.PURPLE,
  COLOR_ORANGE: Colors.ORANGE,
  FRONT_GREEN: Colors.FRONT_GREEN,
  COLOR_GENE_SHOP_CAN_BUY: Colors.WHITE,
  COLOR_GENE_SHOP_NO_BUY: Colors.RED,
} as const;
