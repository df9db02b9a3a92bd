/** Thrown if the member goes back or signs out instead of waiting. No message tells of it. */
export class GivenUp extends Error {}
