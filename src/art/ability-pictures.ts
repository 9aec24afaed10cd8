// Stored icons of the arena's abilities, as PNG data URLs of 64 × 64, by kit and slot: `grobrax-q`. The arena paints those that are missing.

export const ABIL_PIX: Readonly<Record<string, string>> = {}
