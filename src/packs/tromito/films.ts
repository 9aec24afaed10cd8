// The films of the pack's heroes.
import { addFilms } from '../../cine/cut-ins/tables.ts'
import { blipeforSkill } from './blipefor/skill.ts'
import { blipeforUlt } from './blipefor/ultimate.ts'
import { klidryfaxSkill } from './klidryfax/skill.ts'
import { klidryfaxUlt } from './klidryfax/ultimate.ts'
import type { TROMITO } from './pack.ts'
import { shozhimSkill } from './shozhim/skill.ts'
import { shozhimUlt } from './shozhim/ultimate.ts'

addFilms<keyof typeof TROMITO.KITS>({
  klidryfax: { ...klidryfaxSkill, ...klidryfaxUlt },
  blipefor: { ...blipeforSkill, ...blipeforUlt },
  shozhim: { ...shozhimSkill, ...shozhimUlt },
})
