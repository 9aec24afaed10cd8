// The colours of the night channel.

/** The field of every card, and the ink of the contract's border. */
export const ROOM_BLUE = '#1a2a8a'
export const HIGHLIGHT_BLUE = '#3a5ae0'
export const DEEP_BLUE = '#0a0e3a'
export const CARD_CREAM = '#f2e4b0'
export const CARD_GOLD = '#d8b050'
export const INK = '#2a2430'

const FOG = [255, 224, 96]
export const fog = (alpha: number): string => `rgba(${FOG.join(', ')}, ${alpha.toFixed(2)})`
