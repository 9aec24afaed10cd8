// The little show that a pet gives on its stage, over and over.
import { lerp } from '../../../core/math.ts'
import { RUG } from './room.ts'
import type { PetFrame } from './sprites.ts'
import type { PetAct } from './table.ts'

/** Each phase with the second at which it begins; the last entry closes the loop. */
export const PET_DEMO = [
  [0, 'in'],
  [3.2, 'sit'],
  [5, 'groom'],
  [7.4, 'sneeze'],
  [8.8, 'love'],
  [10.6, 'sleep'],
  [14.6, 'out'],
  [16.4, null],
] as const

const LOOP = PET_DEMO[PET_DEMO.length - 1][0]

export interface DemoMoment extends PetFrame {
  /** The pet's middle, from the stage's left edge. */
  x: number
  act?: PetAct
  actT?: number
  /** The sneeze is heard. */
  achoo?: boolean
}

/** What a stage of the width `w` shows at the time `t`. */
export function demoMoment(t: number, w: number): DemoMoment {
  const u = ((t % LOOP) + LOOP) % LOOP
  const at = PET_DEMO.findLastIndex(([start]) => start <= u)
  const [start, phase] = PET_DEMO[at]
  const k = (u - start) / (PET_DEMO[at + 1][0] - start)
  const x = RUG * w
  switch (phase) {
    case 'in':
      return { x: lerp(-40, x, k), view: 'side', pose: 'walk', f: Math.floor(6 * u) % 2, flip: true }
    case 'sit':
      return { x, view: k < 0.4 ? 'side' : 'front', pose: 'sit', flip: true }
    case 'groom':
      return { x, view: 'front', pose: 'groom' }
    case 'sneeze':
      return { x, view: 'front', pose: 'squint', act: 'sneeze', actT: 1.1 - 1.1 * k, achoo: k > 0.2 && k < 0.9 }
    case 'love':
      return { x, view: 'front', pose: 'happy', act: 'love' }
    case 'sleep':
      return { x, view: 'front', pose: 'sleep', act: 'sleep' }
    default:
      return { x: x + 0.7 * w * k, view: 'side', pose: 'fly', f: Math.floor(10 * u) % 2, flip: true, lift: 10 + 60 * k }
  }
}
