// The body of a full figure in its clothes, without the head.
import type { Pen } from '../../pen.ts'
import type { Look } from '../look.ts'
import type { PaletteTones } from '../palette.ts'
import { type Build, FOOT } from './bodies.ts'

export function figure(p: Pen, tones: PaletteTones, look: Look, b: Build): void {
  const leg = look.low === 'pants' ? tones.lower : tones.legs
  const gap = look.legGap ?? 0
  for (const x of [24 - gap - b.legW, 25 + gap]) {
    p.rect(leg, x, b.hip, b.legW, b.ankle - b.hip)
    p.rect(tones.shoes, x - 0.4, b.ankle, b.legW + 0.8, FOOT - b.ankle)
  }
  if (look.low && look.low !== 'pants') {
    const hem = look.low === 'shorts' ? b.hip + 5 : look.low === 'skirt' ? b.hip + (look.skirtLen ?? 10) : b.ankle
    p.poly(tones.lower, [24 - b.waW, b.waist, 24 + b.waW, b.waist, 24 + b.hiW + 4, hem, 24 - b.hiW - 4, hem])
  }
  for (const s of [-1, 1]) {
    const at = (d: number): number => 24 + s * (b.shW + d)
    const sleeve = s < 0 ? tones.top : tones.topSh
    p.poly(sleeve, [at(-b.armW), b.sh + 1, at(-0.2), b.sh + 0.4, at(1.3), b.wrist, at(0.6 - b.armW), b.wrist])
    p.rect(tones.gloves ?? tones.skin, Math.min(at(1.3), at(0.6 - b.armW)), b.wrist, b.armW + 0.7, b.hand)
  }
  p.rect(tones.skin, 24 - b.neck / 2, b.head + 36 * b.hu, b.neck, b.sh - b.head - 34 * b.hu)
  const left = 24 - b.shW
  const right = 24 + b.shW
  p.poly(tones.top, [
    left,
    b.sh + 1,
    20,
    b.sh - 0.4,
    28,
    b.sh - 0.4,
    right,
    b.sh + 1,
    24 + b.waW,
    b.waist,
    24 + b.hiW,
    b.hip,
    24 - b.hiW,
    b.hip,
    24 - b.waW,
    b.waist,
  ])
}
