import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './overlay.ts'
import './overlay.en.ts'
import './ultimate.en.ts'
import './skill.en.ts'
import './picture.ts'
import './picture.en.ts'
import './blast.ts'
import './blast.en.ts'
import { zibekSkill } from './skill.ts'
import { zibekUlt } from './ultimate.ts'

addFilms('zibek', { ...zibekSkill, ...zibekUlt })
