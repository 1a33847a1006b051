export { bossFight as default } from '../../kit/bossFight';
