/*
 * Declares the requests that list, show, edit and save the documents of a business, and the one
 * for a member's identity card in a group.
 */
import { older, post } from './notation';

/**
 * `document_data{}` stands twice in the form, once for texts and once for files, so parts such as
 * `document_data[x]` may be of either sort.
 */
export const protocol = [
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
];
