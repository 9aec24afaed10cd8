/*
 * Loads the modules that register Klidryfax's battle overlays, English texts and pictures as they
 * are imported, then adds her skill and ultimate films under her id.
 */
import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './overlay.ts'
import './overlay.en.ts'
import './gynoids-overlay.ts'
import './skill.en.ts'
import './ultimate.en.ts'
import './picture.ts'
import './picture.en.ts'
import './spotlight.ts'
import './spotlight.en.ts'
import { klidryfaxSkill } from './skill.ts'
import { klidryfaxUlt } from './ultimate.ts'

addFilms('klidryfax', { ...klidryfaxSkill, ...klidryfaxUlt })
