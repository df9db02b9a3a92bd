import type { Forms } from '@/testing/forms';
import { CreateGroup } from './create/CreateGroup';
import { JoinSheet } from './joining/JoinSheet';
import { EditGroupDetails } from './settings/EditGroupDetails';

const choosyGroup = {
  id: '5',
  visibility: 'Public',
  created_by: { id: '2' },
  is_joined_user: false,
  is_joined_request: false,
  is_enable_request: false,
  is_security_code: true,
  is_user_document_required: true,
  dynamic_field_label: 'Street',
};

export const forms: Forms = {
  'create/CreateGroup.tsx': {
    open: () => <CreateGroup />,
    steps: [
      {
        fill: { 'Group Name *': 'Chess Club', 'Group Category *': 'Sport', 'Write Description *': 'Thinks ahead' },
        turn: {
          Privacy: 'visibility: false → true',
          'Join Request': 'is_enable_request: false → true',
          'Group post Moderate': 'is_post_moderate: 0 → 1',
          'Group document': 'is_user_document_required: 0 → 1',
          'Security Code': 'is_security_code: 0 → 1',
          'ID card': 'is_idcard_enable: 0 → 1',
          'Group Category *': 'asset_type_id: 32 → 31',
        },
        press: 'Next',
      },
      { press: 'Click here to upload - logo' },
      { press: 'Capture Image From Camera' },
      { fill: { 'I agree to the': '' }, press: 'Create Group' },
    ],
    sends: 'createOrUpdateSite',
  },
  'create/AddCoverPhoto.tsx': 'the second step of the form of a new group',
  'joining/JoinSheet.tsx': { open: () => <JoinSheet group={choosyGroup} send={async () => true} /> },
  'settings/EditGroupDetails.tsx': {
    open: () => <EditGroupDetails groupId="5" />,
    steps: [
      {
        turn: { 'Group Category *': 'asset_type_id: 31 → 32', 'ID card': 'is_idcard_enable: 1 → 0' },
        press: 'Privacy',
      },
      {
        turn: {
          'Join Request': 'is_enable_request: true → false',
          'Group post Moderate': 'is_post_moderate: 1 → 0',
          'Group document': 'is_user_document_required: 0 → 1',
          'Security Code': 'is_security_code: 0 → 1',
        },
        press: 'Save',
      },
    ],
    edits: ['Write Description', 'Group (Site) Name *'],
    sends: 'createOrUpdateSite',
  },
};
