export { askInSheet, ConformationBottomsheet } from './ConformationBottomsheet';
export { ListSelectionScreen } from './ListSelectionScreen';
export { Sheet } from './Sheet';
export { showMenu } from './showMenu';
