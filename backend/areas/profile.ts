import { type Handlers, ok, refuse, said } from '../call';
import { membersSeed, ownProfileOf, profileOf } from '../data/members';
import { uploadsSeed } from '../files';

export const handlers: Handlers = {
  getProfile: (received) => ok(ownProfileOf(received, received.member!)),

  getVisitorProfile(received) {
    const found = received.store.of(membersSeed).byId(received.values.user_id);
    if (!found) return refuse('This member is no longer there.');
    return ok(
      found === received.member ? ownProfileOf(received, found) : { ...profileOf(received, found), is_blocked: false },
    );
  },

  requestVerification({ member, values }) {
    if (!values.pincode) return refuse('Please complete your address first.');
    member!.is_user_verified = '1';
    return said('Your request has been sent. The club will verify your profile soon.');
  },

  saveProfilePicture(received) {
    const { store, member, files } = received;
    member!.picture = store.of(uploadsSeed).keep(files.profile_pic![0]!);
    return said('Your picture has been saved.', ownProfileOf(received, member!));
  },
};
