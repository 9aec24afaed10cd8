// The films of skills as other features use them: `import * as SkillCuts from '…/cine/cut-ins/skill-cuts.ts'`.
import { flake } from './art/skill-props.ts'
import { blastOrder, mainFoe } from './art/staging.ts'

export { FADE, keyOf, recordKey, SkillShow as Show, strictKey } from './players/skill-show.ts'
export { SKILL_SHOWS as SHOWS } from './tables.ts'

export const Art = { flake, mainFoe, blastOrder }

/** Seconds that a follow-up's panel holds the battle when it comes alone or in a chain, and that it stays afterwards. */
export const FOLLOW_D = 0.5
export const CHAIN_D = 0.3
export const LINGER = 0.3

export const MARKS = { follow: 'БОНУС-АТАКА', counter: 'КОНТРАТАКА', action: 'БОНУС-ДЕЙСТВИЕ' }
