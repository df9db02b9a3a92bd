/** Thrown if the member goes back or signs out instead of waiting. They get no message about it. */
export class GivenUp extends Error {}
