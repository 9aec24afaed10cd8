// What heroes say under their close-up on the wall of televisions.

/** By hero; whoever has none says the line of their entrance. */
export const QUOTES: Record<string, string> = {}
