import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './overlay.ts'
import './skill.en.ts'
import './ultimate.en.ts'
import './entrance.ts'
import './entrance.en.ts'
import './backdrop.ts'
import './picture.ts'
import './picture.en.ts'
import { klehogythSkill } from './skill.ts'
import { klehogythUlt } from './ultimate.ts'

addFilms('klehogyth', { ...klehogythSkill, ...klehogythUlt })
