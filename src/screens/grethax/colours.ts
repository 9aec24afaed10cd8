// The third world's signal colours.
export const JADE = '#7fffd4'
export const JADE_DK = '#2a8a78'
/** Where a container stands now, and where a beam comes from. */
export const MARK = '#ffd040'
/** A lit lamp. */
export const LAMP = '#fff4b8'
