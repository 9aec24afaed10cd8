import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './ultimate.en.ts'
import './skill.en.ts'
import './picture.ts'
import './picture.en.ts'
import './blast-dyfyn.ts'
import './blast-dyfyn.en.ts'
import './blast-dytron.ts'
import './blast-dytron.en.ts'
import { grobraxSkill } from './skill.ts'
import { grobraxUlt } from './ultimate.ts'

addFilms('grobrax', { ...grobraxSkill, ...grobraxUlt })
