// Statuses by which the rules of several kits find each other's work.

/** The foe lets time slip away. */
export const INEVITABLE = 'Неизбежный финал'
/** Bugs are found by the beginning of their names. */
export const BUG = 'Баг'
