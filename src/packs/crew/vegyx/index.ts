import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './overlay.ts'
import './overlay.en.ts'
import './ultimate.en.ts'
import './skill.en.ts'
import './entrance.ts'
import './entrance.en.ts'
import './picture.ts'
import './picture.en.ts'
import './backdrop.ts'
import { vegyxSkill } from './skill.ts'
import { vegyxUlt } from './ultimate.ts'

addFilms('vegyx', { ...vegyxSkill, ...vegyxUlt })
