export { EventDetailsUI } from './lists/EventDetailsUI';
export { changeEvent, eventsRefresh, loadEvent, loadEvents, useEvent, useEvents } from './store';
