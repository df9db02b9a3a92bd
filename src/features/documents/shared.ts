export { templateOf } from './cards/templates';
