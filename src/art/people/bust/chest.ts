// What is worn over the garment of the bust: emblems, armour, drapes, jewellery.
import type { Pen } from '../../pen.ts'
import type { Look } from '../look.ts'
import type { PaletteTones } from '../palette.ts'

export function bustBodyAcc(_p: Pen, _tones: PaletteTones, _look: Look): void {}
