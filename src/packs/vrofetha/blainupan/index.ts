import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './overlay.ts'
import './overlay.en.ts'
import './skill.en.ts'
import './ultimate.en.ts'
import './picture.ts'
import './picture.en.ts'
import './signal.ts'
import './signal.en.ts'
import { blainupanSkill } from './skill.ts'
import { blainupanUlt } from './ultimate.ts'

addFilms('blainupan', { ...blainupanSkill, ...blainupanUlt })
