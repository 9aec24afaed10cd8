import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './overlay.ts'
import './follow-up.ts'
import './skill.en.ts'
import './ultimate.en.ts'
import './entrance.ts'
import './entrance.en.ts'
import './backdrop.ts'
import './picture.ts'
import './picture.en.ts'
import { ratioSkill } from './skill.ts'
import { ratioUlt } from './ultimate.ts'

addFilms('ratio', { ...ratioSkill, ...ratioUlt })
