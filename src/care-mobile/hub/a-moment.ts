/**
 * So long, in milliseconds, a hub holds back what would be pushed away from a finger when an answer comes. Whoever
 * waits for a slow one can use the rest meanwhile.
 */
export const A_MOMENT = 1000;
