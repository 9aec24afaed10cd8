/*
 * Loads Fytry's overlay, picture and English dictionaries for what they register on import, then
 * hands her skill and ultimate films over under one id.
 */
import { addFilms } from '../../../cine/cut-ins/tables.ts'
import './overlay.ts'
import './overlay.en.ts'
import './ultimate.en.ts'
import './skill.en.ts'
import './picture.ts'
import './picture.en.ts'
import './convene.ts'
import { fytrySkill } from './skill.ts'
import { fytryUlt } from './ultimate.ts'

// Both film sets merge into one object; should they share a key, the ultimate's entry wins, being
// spread last.
addFilms('fytry', { ...fytrySkill, ...fytryUlt })
