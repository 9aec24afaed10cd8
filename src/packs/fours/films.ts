// The films of the pack's heroes.
import { addFilms } from '../../cine/cut-ins/tables.ts'
import { baifamSkill } from './baifam/skill.ts'
import { baifamUlt } from './baifam/ultimate.ts'
import { bethothSkill } from './bethoth/skill.ts'
import { bethothUlt } from './bethoth/ultimate.ts'
import { bloklovarSkill } from './bloklovar/skill.ts'
import { bloklovarUlt } from './bloklovar/ultimate.ts'
import { greglairSkill } from './greglair/skill.ts'
import { greglairUlt } from './greglair/ultimate.ts'
import { mitolarSkill } from './mitolar/skill.ts'
import { mitolarUlt } from './mitolar/ultimate.ts'
import type { FOURS } from './pack.ts'
import { plagylSkill } from './plagyl/skill.ts'
import { plagylUlt } from './plagyl/ultimate.ts'
import { quadykSkill } from './quadyk/skill.ts'
import { quadykUlt } from './quadyk/ultimate.ts'
import { taiploSkill } from './taiplo/skill.ts'
import { taiploUlt } from './taiplo/ultimate.ts'
import { vaglolSkill } from './vaglol/skill.ts'
import { vaglolUlt } from './vaglol/ultimate.ts'

addFilms<keyof typeof FOURS.KITS>({
  vaglol: { ...vaglolSkill, ...vaglolUlt },
  baifam: { ...baifamSkill, ...baifamUlt },
  bloklovar: { ...bloklovarSkill, ...bloklovarUlt },
  greglair: { ...greglairSkill, ...greglairUlt },
  mitolar: { ...mitolarSkill, ...mitolarUlt },
  quadyk: { ...quadykSkill, ...quadykUlt },
  taiplo: { ...taiploSkill, ...taiploUlt },
  plagyl: { ...plagylSkill, ...plagylUlt },
  bethoth: { ...bethothSkill, ...bethothUlt },
})
