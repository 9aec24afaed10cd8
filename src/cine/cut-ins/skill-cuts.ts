// The films of skills as other features use them: `import * as SkillCuts from '…/cine/cut-ins/skill-cuts.ts'`.
import { flake } from './art/skill-props.ts'
import { blastOrder, mainFoe } from './art/staging.ts'

export { CHAIN_D, drawFollow, FOLLOW_D, followCut, LINGER } from './follow-ups/panels.ts'
export { FOLLOW, MARKS } from './follow-ups/table.ts'
export { FADE, keyOf, recordKey, SkillShow as Show, strictKey } from './players/skill-show.ts'
export { SKILL_SHOWS as SHOWS } from './tables.ts'

export const Art = { flake, mainFoe, blastOrder }
