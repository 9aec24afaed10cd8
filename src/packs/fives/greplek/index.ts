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
import { greplekSkill } from './skill.ts'
import { greplekUlt } from './ultimate.ts'

addFilms('greplek', { ...greplekSkill, ...greplekUlt })
