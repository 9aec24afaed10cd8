// The films of the pack's heroes.
import { addFilms } from '../../cine/cut-ins/tables.ts'
import { beplarSkill } from './beplar/skill.ts'
import { beplarUlt } from './beplar/ultimate.ts'
import { bredipalSkill } from './bredipal/skill.ts'
import { bredipalUlt } from './bredipal/ultimate.ts'
import type { SAIHY } from './pack.ts'
import { pazhaglynSkill } from './pazhaglyn/skill.ts'
import { pazhaglynUlt } from './pazhaglyn/ultimate.ts'
import { plugrisSkill } from './plugris/skill.ts'
import { plugrisUlt } from './plugris/ultimate.ts'
import { riseSkill } from './rise/skill.ts'
import { riseUlt } from './rise/ultimate.ts'
import { tregegliSkill } from './tregegli/skill.ts'
import { tregegliUlt } from './tregegli/ultimate.ts'

addFilms<keyof typeof SAIHY.KITS>({
  beplar: { ...beplarSkill, ...beplarUlt },
  rise: { ...riseSkill, ...riseUlt },
  tregegli: { ...tregegliSkill, ...tregegliUlt },
  pazhaglyn: { ...pazhaglynSkill, ...pazhaglynUlt },
  bredipal: { ...bredipalSkill, ...bredipalUlt },
  plugris: { ...plugrisSkill, ...plugrisUlt },
})
