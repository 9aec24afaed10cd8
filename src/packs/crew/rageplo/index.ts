import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './overlay.ts'
import './overlay.en.ts'
import './ultimate.en.ts'
import './skill.en.ts'
import './picture.ts'
import './picture.en.ts'
import './blast.ts'
import './blast.en.ts'
import { rageploSkill } from './skill.ts'
import { rageploUlt } from './ultimate.ts'

addFilms('rageplo', { ...rageploSkill, ...rageploUlt })
