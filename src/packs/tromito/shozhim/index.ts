import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './overlay.ts'
import './overlay.en.ts'
import './skill.en.ts'
import './ultimate.en.ts'
import './picture.ts'
import './picture.en.ts'
import './spotlight.ts'
import './spotlight.en.ts'
import { shozhimSkill } from './skill.ts'
import { shozhimUlt } from './ultimate.ts'

addFilms('shozhim', { ...shozhimSkill, ...shozhimUlt })
