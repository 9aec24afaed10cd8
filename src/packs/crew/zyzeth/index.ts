/*
 * Loads the hero's screen, signal and picture modules for their side effects, then registers both
 * film sets under one id.
 */
import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './overlay.ts'
import './overlay.en.ts'
import './ultimate.en.ts'
import './skill.en.ts'
import './picture.ts'
import './picture.en.ts'
import './signal.ts'
import './signal.en.ts'
import { zyzethSkill } from './skill.ts'
import { zyzethUlt } from './ultimate.ts'

addFilms('zyzeth', { ...zyzethSkill, ...zyzethUlt })
