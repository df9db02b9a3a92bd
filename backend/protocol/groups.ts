import { form, older, post } from './notation';

export const groups = [
  post('sites', 'sites', 'sortBy=relevance|popular|AtoZ|ZtoA page# limit=10 searchText'),
  post('myGroupLists2', 'myGroupLists', 'page# limit=10'),
  post('myGroupListsFromVisitors', 'myGroupLists', 'page# limit=10 user_id'),
  post('getSite', 'getSite', 'id'),
  post('getSubAssetByAsset', 'getSubAssetByAsset', 'assetId= assetName=Group'),
  post('getAllPosts', 'getAllPosts', 'status=draft site_id type=business_user'),
  form(
    'createSite',
    'createOrUpdateSite',
    `name asset_type_id description visibility=true|false is_enable_request=true|false is_post_moderate=0|1
     is_security_code=0|1 dynamic_field_label is_user_document_required=0|1 is_idcard_enable=0|1 @logo @images[]`,
  ),
  form(
    'createOrUpdateSite',
    'createOrUpdateSite',
    `id name asset_type_id description link visibility=true|false is_enable_request=true|false contact_name mobile_no
     address pincode location_id socials~ is_post_moderate=0|1 is_security_code=0|1 is_user_document_required=0|1
     dynamic_field_label delete_image_ids~ deleted_images=0 is_idcard_enable=0|1 @logo @images[]`,
  ),
  post('removeGroupRequest', 'removeGroupRequest', 'id reason'),

  post('joinOrLeaveSite', 'joinOrLeaveSite', 'site_id type=join|cancel|exit reference_by='),
  post('joinOrLeaveSiteWithCode', 'joinOrLeaveSite', 'site_id type=join security_code dynamic_field_value'),
  form(
    'joinOrLeaveSiteWithCodeDocument',
    'joinOrLeaveSite',
    'site_id type=join security_code dynamic_field_value @user_document',
  ),
  post('cancelRequest', 'joinOrLeaveSite', 'by=admin site_id user_id type=cancel reason'),
  post('acceptInvitation', 'acceptInvitation', 'accept_by=admin id user_id'),
  post('generateInvitationCode', 'generateInvitationCode', 'id'),

  post('siteMembers', 'siteMembers', 'site_id page'),
  post('searchSiteMembers', 'siteMembers', 'site_id with_member=1 searchText page#'),
  post('pendingJoinMembers', 'pendingJoinMembers', 'site_id page'),
  post('suggestSiteMembers', 'suggestSiteMembers', 'site_id searchText'),
  post('removeGroupMember', 'removeGroupMember', 'site_id user_id reason'),
  post('sendMessage', 'sendMessage', 'message user_id'),
  post('siteRoles', 'siteRoles', 'site_id'),
  post('designationList', 'designationList', 'site_id'),

  // Documents
  post('getGroupUserIdCard', 'getGroupUserIdCard', 'site_id'),
  post('getBusinessDoc', 'getBusinessDoc', 'business_id document_type type template_subtype page limit'),
  post(
    'getBusinessDocByCategory',
    'getBusinessDoc',
    'business_id# document_type=templates document_category type template_subtype page# limit=10#',
  ),
  post('getBusinessDocDetail', 'getBusinessDocDetail', 'doc_id'),
  post('editBusinessDoc', 'editBusinessDoc', 'visibility id'),
  older.form(
    'saveBusinessDoc',
    'saveBusinessDoc',
    'business_id type template_subtype document_data{} @document_data{} description= visibility=0|1',
  ),

  // Letters
  post('templateList', 'templateList', 'site_id'),
  post('templateDetails', 'templateDetails', 'template_id'),
  post('masterVariablesList', 'masterVariablesList', 'type=group'),
  post(
    'saveOrUpdateTemplateTransaction',
    'saveOrUpdateTemplateTransaction',
    'template_id site_id content user_id description ip_address= latitude longitude id=',
  ),
  form('sendMessageFromLetter', 'sendMessage', 'message user_id @image_file'),

  // School
  post('classSubjectList', 'classSubjectList'),
  post('createUpdateTask', 'createUpdateTask', 'site_id class_name subject_name task_name'),
  post('taskList', 'taskList', 'site_id user_id class_name subject_name= is_filter_today=|today page limit=10'),
  post(
    'allTaskListDatewsie',
    'allTaskListDatewsie',
    'site_id subject_name class_name date_from date_to page# limit=10',
  ),

  // Surveys
  post('surveyList', 'surveyList', 'user_id site_id page=1# limit=10 sortBy=latest|paused|published|old'),
  post('surveyDetails', 'surveyDetails', 'id'),
  post(
    'createUpdateSurvey',
    'createUpdateSurvey',
    `site_id title description formet_type no_of_questions start_date end_date expire_date is_anonymous_allowed=0|1
     target_audience~ questions[] id show_results=0|1 show_certificates=0|1 category status=1`,
  ),
  post('deleteSurvey', 'deleteSurvey', 'survey_id reason=delete'),
  post('surveyAnswerList', 'surveyQuestionAnswers', 'survey_id'),
  post('saveUpdateAnswers', 'saveUpdateAnswers', 'survey_id survey_title site_id answers[]'),
  post('surveyParticipantLists', 'surveyParticipantLists', 'survey_id'),
  post('participantAnswerLists', 'participantAnswerLists', 'survey_id user_id'),
];
