import { ask } from '@/api/ask';
import { saveProfile, saveProfilePicture, type UserProfileData, type UserProfileModel } from '@/api/profile';
import { RequestCubit } from '@/core/Cubit';
import { Pref } from '@/core/Pref';

export class SaveProfileSuccessState {
  readonly name = 'SaveProfileSuccessState';
  constructor(readonly model: UserProfileModel) {}
}
export class ProfileImageSuccessState {
  readonly name = 'ProfileImageSuccessState';
  constructor(readonly model: UserProfileModel) {}
}
export type UserProfileState = SaveProfileSuccessState | ProfileImageSuccessState;

/** Saves the member's own profile and picture. */
export class UserProfileCubit extends RequestCubit<UserProfileState> {
  saveUserData(data: UserProfileData) {
    return this.emitOutcome(async () => {
      const model = await ask(saveProfile, data);
      await Pref.setString(Pref.myProfileData, '');
      return new SaveProfileSuccessState(model);
    });
  }

  saveProfilePicture(profile_pic: File) {
    return this.emitOutcome(async () => new ProfileImageSuccessState(await ask(saveProfilePicture, { profile_pic })));
  }
}
