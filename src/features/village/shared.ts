export { findPlace } from './location/findPlace';
