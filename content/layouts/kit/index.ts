export { color } from '../../art/palette';
export { ui } from '../../art/ui';
export { bossList, bossPage, bossStage, enterButton, entryPass, radiationBox, soloBossRow } from './bosses';
export {
  box,
  clip,
  cover,
  divider,
  hbox,
  image,
  page,
  prefab,
  scrollPanel,
  vbox,
  view,
  worldView,
} from './boxes';
export {
  closeButton,
  iconButton,
  payButton,
  plainButton,
  primaryButton,
  rulesButton,
  signButton,
} from './buttons';
export {
  choiceCell,
  freeCell,
  heroCell,
  itemCell,
  listRow,
  nextHero,
  priceTag,
  rewardCell,
  tabCell,
  wayRow,
} from './cells';
export { chatLine } from './chatLine';
export { entriesStrip, record, tierRow } from './climbs';
export { check, progressBar, slider, toggle } from './controls';
export { droneGain, droneStage } from './drones';
export {
  digit,
  exitButton,
  fightClock,
  fightSign,
  floorDial,
  inspireSign,
  lineStop,
  readySign,
  twoDigits,
} from './floors';
export { closeHint, groupTitle, panel, popup, popupView, resultWindow, revealView } from './frames';
export { geneCell, geneRow, geneStrip } from './genes';
export { goodsPage } from './goodsPage';
export { goodsRow } from './goodsRow';
export { gainRow, growPage, skillRow } from './growth';
export { bountyName, comradeNote, pictureHead } from './illustrated';
export { currencyBar, grid, list } from './lists';
export { madeView } from './madeView';
export { fill, middle, node, placed } from './node';
export { offerRow } from './offers';
export { fightBars } from './overHead';
export { peoplePage, personRow } from './people';
export { pickView } from './pickers';
export { forgePage } from './pieces';
export { hurtRanking } from './ranking';
export { receiver } from './receiver';
export { ridePrice } from './rides';
export {
  chosenFrame,
  emptyNote,
  freeSign,
  pageDots,
  redDot,
  starRow,
  timesLeft,
  turnArrows,
  wordTag,
} from './signs';
export { figure, speech } from './speech';
export { fightHead, incomeTiles, spoilsGrid } from './spoils';
export { stagePage, supplyCounter } from './stages';
export { stoneCell } from './stones';
export { namedPiece, partName, suitCell, suitStep } from './suits';
export { caption, heading, input, label, number, richText, scrollText, title } from './texts';
export { tierBadge } from './tiers';
export { traderPage } from './trader';
export {
  comboBox,
  fightButtons,
  lifeBar,
  modelBox,
  numberInput,
  onOffBox,
  pagedList,
  segmentBar,
  tickBox,
} from './widgets';
