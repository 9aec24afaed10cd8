// What the guest book and the photo wall have in common.

export const GOLD = '#dca84e'
export const GOLD_BRIGHT = '#ffe08a'
export const NAME_INK = '#5a2418'
export const INK = '#33261c'
