import type { Looks, Painting } from '../../look.ts'
import { picture, type Variant } from '../decor.ts'
import { drawDecor } from '../draw.ts'
import { KIT } from './kit.ts'

/** Those that have looks of their own. */
const VARIANTS: Readonly<Record<string, readonly Variant[] | undefined>> = {
  armchair: ['u', 'd', 'r', null],
  sofa: ['u', null],
  lounge: ['u', null],
  lawnbed: [null, 't'],
  planter: [null, 3],
  modeterm: ['jade', 'yurm', 'hd', 'range', 'warp', null],
  kiosk: [null, 'sim'],
  curtain: ['6 red', '4 navy'],
  cdoor: [null, 'open'],
  door: ['end', null],
  crewbed: ['quainyk', 'lablun', null],
  rm_rug: ['4x3 plum', '5x3 red'],
}

function alone(key: string, v: Variant): Painting & { label: string } {
  const def = KIT.DECOR[key]!
  const [w, h] = def.size?.(v) ?? [def.w, def.h]
  const { up } = def
  return {
    label: v === null ? key : `${key} ${v}`,
    size: [32 * w + 16, 32 * h + 2 * up + 16],
    back: '#5c4038',
    paint(g) {
      drawDecor(g, { up, cv: picture(16 * w, 16 * h, up, (P) => def.draw(P, v)) }, 8, 8 + 2 * up)
    },
  }
}

export default {
  'train-decor': () => Object.keys(KIT.DECOR).flatMap((key) => (VARIANTS[key] ?? [null]).map((v) => alone(key, v))),
} satisfies Looks
