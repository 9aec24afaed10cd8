import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './overlay.ts'
import './overlay.en.ts'
import './follow-up.ts'
import './ultimate.en.ts'
import './skill.en.ts'
import './picture.ts'
import './picture.en.ts'
import './convene.ts'
import { scarSkill } from './skill.ts'
import { scarUlt } from './ultimate.ts'

addFilms('scar', { ...scarSkill, ...scarUlt })
