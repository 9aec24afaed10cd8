// The convention's three heroines have a guise for the dark, and one for the spotlight.
import type { Look } from '../../art/people/look.ts'
import { CHARS } from '../../core/content/heroes.ts'

type Guises = Readonly<Record<string, 'look' | 'studentLook' | 'rangerLook' | 'pinkLook' | undefined>>

const MASK: Guises = { blipefor: 'studentLook', klidryfax: 'rangerLook' }
const REVEAL: Guises = { blipefor: 'look', shozhim: 'pinkLook', klidryfax: 'look' }

export const guise = (id: string, lit: boolean): Look => CHARS[id][(lit ? REVEAL : MASK)[id] ?? 'look'] ?? CHARS[id].look
