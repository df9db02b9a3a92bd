import { file, fixed, keys } from './keys';
import { commonResponse, mobile, olderPost, post, upload } from './operation';

export const getBusinessDetails = post('getBusinessDetail', keys('business_id'));
/** The business that a shared link names. */
export const getBusinessDetailsFromSlug = post('getBusinessDetail', keys('business_slug reference_by'));
export const sendEnquiry = post('sendEnquiry', keys({ title: fixed('New Enquiry') }, 'message business_id'), {
  reply: commonResponse,
});
export const claimEntity = upload('claimEntity', keys('entity_id', { document: file }), { reply: commonResponse });
export const generateQrCode = olderPost('/api/generateQrCode', keys('business_id'));

// Ratings
export const getBusinessRatings = post('getBusinessRatings', keys('business_id'), { headers: mobile });
export const getBusinessRatingsForExtendedView = post('getBusinessRatings', keys('business_id', { page: fixed('') }), {
  headers: mobile,
});
export const addBusinessRating = post('addBusinessRating', keys('user_id business_id rating comment'), {
  reply: commonResponse,
});
