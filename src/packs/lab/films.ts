// The films of the pack's heroes.
import { addFilms } from '../../cine/cut-ins/tables.ts'
import { loplasSkill } from './loplas/films.ts'
import { loplasUlt } from './loplas/ultimate.ts'
import type { LAB } from './pack.ts'
import { rebozhyxSkill } from './rebozhyx/films.ts'
import { rebozhyxUlt } from './rebozhyx/ultimate.ts'

// Merges each hero's skill and ultimate films into one entry, with the type argument holding the
// hero ids to the keys of LAB.KITS.
addFilms<keyof typeof LAB.KITS>({
  loplas: { ...loplasSkill, ...loplasUlt },
  rebozhyx: { ...rebozhyxSkill, ...rebozhyxUlt },
})
