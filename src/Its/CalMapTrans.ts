export { CalMapTrans } from '#tables';
