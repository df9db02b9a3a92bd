export { isDiscussionInUse } from './discussions';
