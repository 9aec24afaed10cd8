// How far heroes and the account can rise, how many fight, and how many teams are kept.

/** The highest level of heroes and cones. */
export const MAX_LVL = 80

/** The highest account level. */
export const TL_MAX = 70

/** Account experience for a finished quest, by its type. */
export const TL_QUEST_EXP: Readonly<Record<string, number>> = { grobrax: 200, comp: 300, adv: 150 }

/** The first of the party fight. */
export const PARTY = 4

/** Saved teams. */
export const SQUADS = 12
