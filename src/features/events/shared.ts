export { EventCards } from './lists/EventCards';
export { eventsOf } from './lists/eventPages';
export { useEventPages } from './lists/useEventPages';
export { hasEnded } from './schedule';
export { changeEvent, eventsRefresh, loadEvent, loadEvents } from './store';
