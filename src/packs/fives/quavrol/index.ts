/*
 * Loads Quavrol's screen parts: the bare imports run for what they register, and the skill and
 * ultimate films are then filed together under his id.
 */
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
import { quavrolSkill } from './skill.ts'
import { quavrolUlt } from './ultimate.ts'

addFilms('quavrol', { ...quavrolSkill, ...quavrolUlt })
