// What is worn behind the head: hoods, tails, bows, and what rises over the shoulders.
import type { Pen } from '../../pen.ts'
import type { Look } from '../look.ts'
import type { PaletteTones } from '../palette.ts'

export function backAcc(_p: Pen, _tones: PaletteTones, _look: Look): void {}
