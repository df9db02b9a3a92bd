export { CancelReasonDialog } from './CancelReasonDialog';
export { askInSheet, ConformationBottomsheet } from './ConformationBottomsheet';
export { CustomBottomSheet } from './CustomBottomSheet';
export { ListSelectionScreen } from './ListSelectionScreen';
export { Sheet } from './Sheet';
export { docUploadCount, ShowDataUploading } from './ShowDataUploading';
export { showMenu } from './showMenu';
