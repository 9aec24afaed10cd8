// What is worn on the head, over face and hair.
import type { Pen } from '../../pen.ts'
import type { Look } from '../look.ts'
import type { PaletteTones } from '../palette.ts'

export function paintHeadAcc(_p: Pen, _tones: PaletteTones, _look: Look): void {}
