// The films of the pack's heroes.
import { addFilms } from '../../cine/cut-ins/tables.ts'
import { blainupanSkill } from './blainupan/skill.ts'
import { blainupanUlt } from './blainupan/ultimate.ts'
import { gamagynSkill } from './gamagyn/skill.ts'
import { gamagynUlt } from './gamagyn/ultimate.ts'
import type { VROFETHA } from './pack.ts'
import { tibothSkill } from './tiboth/skill.ts'
import { tibothUlt } from './tiboth/ultimate.ts'

addFilms<keyof typeof VROFETHA.KITS>({
  blainupan: { ...blainupanSkill, ...blainupanUlt },
  gamagyn: { ...gamagynSkill, ...gamagynUlt },
  tiboth: { ...tibothSkill, ...tibothUlt },
})
