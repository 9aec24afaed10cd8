import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './overlay.ts'
import './overlay.en.ts'
import './ultimate.en.ts'
import './skill.en.ts'
import { grobrax_pSkill } from './skill.ts'
import { grobrax_pUlt } from './ultimate.ts'

addFilms('grobrax_p', { ...grobrax_pSkill, ...grobrax_pUlt })
