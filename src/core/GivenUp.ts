/** The member went back, or signed out, instead of waiting for what they had asked for. Nothing is to be said of it. */
export class GivenUp extends Error {}
