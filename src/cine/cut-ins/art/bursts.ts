// How a blow of each element bursts on a foe.
import type { Context } from '../../../art/canvas.ts'
import { cl, eOut, hx, rgba } from '../../../art/numbers.ts'
import { glow, lighter, line, rect, ring } from '../../../art/shapes.ts'
import type { ElementId } from '../../../core/elements.ts'
import { glitch, shards, sparks } from '../../kit/effects.ts'
import { addGlow, arc, bolt, crystal } from './props.ts'

/**
 * Paints the flash that a hit leaves on a foe, with one painter for each element. A painter keeps
 * nothing between calls: it works the picture out anew from `t` and `i`, so the same arguments ask
 * for the same burst. Most of them turn `t` into a progress `k` and fade their glow by `1 - k`.
 */
const { PI, sin, cos } = Math

/** A burst of the size `s`, `t` seconds after the blow; `i` varies its pattern. */
export type Burst = (g: Context, x: number, y: number, s: number, t: number, i: number) => void

export const BURST: Readonly<Record<ElementId, Burst>> = {
  phys(g, x, y, s, t, i) {
    const k = cl(t / 0.45)
    const reach = 0.55 * s * eOut(k)
    lighter(g, () => {
      glow(g, x, y, 0.6 * s, '#ffffff', 0.8 * (1 - k))
      for (let j = 0; j < 3; j++) {
        // The lines cross at the centre about 60 degrees apart, so their ends make an even star of
        // six points, which `i` turns.
        const dx = reach * cos(0.5 + 1.05 * j + i)
        const dy = reach * sin(0.5 + 1.05 * j + i)
        line(g, rgba('#ffffff', 1 - k), 2, x - dx, y - dy, x + dx, y + dy)
      }
    })
    shards(g, 1.4 * t, x, y, 12, 3 + i, '#c8c8d0', 0.6 * s)
  },

  fire(g, x, y, s, t, i) {
    const k = cl(t / 0.55)
    lighter(g, () => {
      glow(g, x, y, 0.8 * s * eOut(k), '#ff7a20', 0.9 * (1 - k))
      glow(g, x, y, 0.3 * s, '#fff0c0', 1 - k)
      ring(g, rgba('#ffb060', 1 - k), 2, x, y, 0.7 * s * eOut(k))
    })
    sparks(g, t + i, x, y, 14, 5 + i, '#ffb050', 0.6 * s)
  },

  ice(g, x, y, s, t, i) {
    const grown = eOut(t / 0.3)
    // The crystals stay at full strength for the 0.3 seconds in which they grow, then fade until
    // 0.8: at 0.55 half is left.
    const left = 1 - cl((t - 0.3) / 0.5)
    for (let j = 0; j < 7; j++) {
      // `j - 3` runs from -3 to 3, which fans the crystals out around straight up.
      const angle = -PI / 2 + 0.42 * (j - 3) + 0.2 * hx(j, i, 3)
      crystal(g, x, y + 0.35 * s, s * (0.35 + 0.35 * hx(j, i, 4)) * grown, angle, 0.9 * left)
    }
    addGlow(g, x, y, 0.6 * s, '#8adfff', 0.6 * left)
  },

  elec(g, x, y, s, t, i) {
    const k = cl(t / 0.5)
    // The bolts stop at 0.35 seconds, while the glow lasts until 0.5.
    for (let j = 0; j < 2 && k < 0.7; j++) {
      // The rounded number changes 20 times a second, so a bolt holds its shape for 0.05 seconds;
      // `7 * j` tells the two apart.
      bolt(g, x + (hx(j, i, 6) - 0.5) * s, y - 1.6 * s, x, y, Math.floor(20 * t) + 7 * j + i, '#c07aff', 2)
    }
    addGlow(g, x, y, 0.7 * s, '#c07aff', 0.8 * (1 - k))
  },

  wind(g, x, y, s, t) {
    const k = cl(t / 0.55)
    const whirl = s * (0.6 + k)
    lighter(g, () => {
      for (let j = 0; j < 3; j++) {
        // The arcs turn by 9 radians a second and start one radian apart.
        const from = 9 * t + j
        arc(g, rgba('#7affc0', 0.9 * (1 - k)), 2, x, y, whirl * (0.3 + 0.15 * j), whirl * (0.12 + 0.05 * j), from, from + 3.6)
      }
      glow(g, x, y, 0.5 * s, '#5fe0a8', 0.6 * (1 - k))
    })
  },

  quant(g, x, y, s, t, i) {
    const k = cl(t / 0.5)
    for (let j = 0; j < 10; j++) {
      const side = 2 + 4 * hx(j, i, 9)
      const angle = 2 * PI * hx(j, i, 7)
      const way = 0.6 * s * eOut(k) * (0.4 + hx(j, i, 8))
      const chip = rgba(j % 2 ? '#8a7aff' : '#e0d8ff', 1 - k)
      rect(g, chip, x + way * cos(angle) - side / 2, y + way * sin(angle) - side / 2, side, side)
    }
    glitch(g, t, x - 0.4 * s, y - 0.4 * s, 0.8 * s, 0.8 * s, 0.9 * (1 - k), i + 2)
    addGlow(g, x, y, 0.6 * s, '#8a7aff', 0.7 * (1 - k))
  },

  imag(g, x, y, s, t, i) {
    const k = cl(t / 0.55)
    const inner = 0.12 * s
    lighter(g, () => {
      for (let j = 0; j < 10; j++) {
        const dx = cos((2 * PI * j) / 10 + i)
        const dy = sin((2 * PI * j) / 10 + i)
        const outer = s * (0.5 + 0.4 * hx(j, i, 3)) * eOut(k)
        line(g, rgba('#ffe880', 1 - k), 1, x + inner * dx, y + inner * dy, x + outer * dx, y + outer * dy)
      }
      glow(g, x, y, 0.6 * s, '#ffd850', 0.8 * (1 - k))
    })
  },
}
