// The films of the pack's heroes.
import { addFilms } from '../../cine/cut-ins/tables.ts'
import { drefleduxSkill } from './drefledux/skill.ts'
import { drefleduxUlt } from './drefledux/ultimate.ts'
import { geglamainSkill } from './geglamain/skill.ts'
import { geglamainUlt } from './geglamain/ultimate.ts'
import { greplekSkill } from './greplek/skill.ts'
import { greplekUlt } from './greplek/ultimate.ts'
import { klehogythSkill } from './klehogyth/skill.ts'
import { klehogythUlt } from './klehogyth/ultimate.ts'
import { kusaithSkill } from './kusaith/skill.ts'
import { kusaithUlt } from './kusaith/ultimate.ts'
import { nefethSkill } from './nefeth/skill.ts'
import { nefethUlt } from './nefeth/ultimate.ts'
import { nemokSkill } from './nemok/skill.ts'
import { nemokUlt } from './nemok/ultimate.ts'
import type { FIVES } from './pack.ts'
import { quavrolSkill } from './quavrol/skill.ts'
import { quavrolUlt } from './quavrol/ultimate.ts'
import { ratioSkill } from './ratio/skill.ts'
import { ratioUlt } from './ratio/ultimate.ts'

// Each hero's skill and ultimate films are merged into one record. If both held the same key, the
// ultimate's would win, because it is spread last. The type argument ties the table to the names
// in the pack's KITS, so a hero renamed there has to be renamed here too. FIVES is imported as a
// type only and erased on compiling, so this module does not load pack.ts when it runs.
addFilms<keyof typeof FIVES.KITS>({
  kusaith: { ...kusaithSkill, ...kusaithUlt },
  quavrol: { ...quavrolSkill, ...quavrolUlt },
  drefledux: { ...drefleduxSkill, ...drefleduxUlt },
  nemok: { ...nemokSkill, ...nemokUlt },
  klehogyth: { ...klehogythSkill, ...klehogythUlt },
  geglamain: { ...geglamainSkill, ...geglamainUlt },
  ratio: { ...ratioSkill, ...ratioUlt },
  greplek: { ...greplekSkill, ...greplekUlt },
  nefeth: { ...nefethSkill, ...nefethUlt },
})
