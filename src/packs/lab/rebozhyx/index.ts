/*
 * Loads the hero's overlay, entrance, picture and English texts for their side effects, and
 * registers her skill and ultimate films together.
 */
import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './overlay.ts'
import './overlay.en.ts'
import './films.en.ts'
import './ultimate.en.ts'
import './entrance.ts'
import './entrance.en.ts'
import './picture.ts'
import './picture.en.ts'
import { rebozhyxSkill } from './films.ts'
import { rebozhyxUlt } from './ultimate.ts'

addFilms('rebozhyx', { ...rebozhyxSkill, ...rebozhyxUlt })
