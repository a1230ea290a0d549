/** A loader that shows stays at least so long, in milliseconds: a flicker helps nobody. */
export const MINIMAL_LOADING_TIME = 500;
