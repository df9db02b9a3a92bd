/*
 * Declares the requests for events: listing and creating them, answering, paying, and handling
 * those who attend.
 */
import { get, older, post } from './notation';

/**
 * `isMyVillage=|1#` takes an empty text or the number 1, but not the text "1". `{ form: 'query' }`
 * replaces the form and leaves the method as POST, so joining and paying send their values in the
 * address with an empty JSON object as the body. The cover image is the one file here and must be
 * a JPEG.
 */
export const protocol = [
  post('eventList', 'eventList', 'site_id page# limit=5 isMyVillage=|1#'),
  post('eventDetails', 'eventDetails', 'event_id'),
  get('getTimezones', 'getTimezone'),
  older.form(
    'createEvent',
    'createEvent',
    `id site_id event_category title description event_type=free|paid event_location show_map=0|1 latitude longitude
     external_link event_repeat weekly_day= repeat_date= start_date start_time end_date end_time
     event_nature=online|offline location_id event_end_date timezone_id event_organizers{} event_price street_address
     allow_attendees=0|1 terms_conditions @cover_image:image/jpeg`,
  ),
  post('userResponse', 'userResponse', 'event_id response_status'),
  post(
    'joinEvent',
    'joinEvent',
    `status event_id notes= ip_address= latitude longitude payment_transaction_id amount payment_status`,
    { form: 'query' },
  ),
  post(
    'eventPayment',
    'eventPayment',
    `event_id payment_type amount payment_method payment_reseponse_code payment_transaction_id payment_account
     payment_status email phone order_id ip_address= latitude longitude`,
    { form: 'query' },
  ),
  post('eventAttendees', 'eventAttendees', 'event_id'),
  post('scanEventPass', 'scanEventPass', 'event_id user_id'),
  post('approveRejectAttendees', 'approveRejectAttendees', 'event_id user_id status=1|2'),
];
