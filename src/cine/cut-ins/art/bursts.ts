// How a blow of each element bursts on a foe.
import type { Context } from '../../../art/canvas.ts'
import { cl, eOut, hx, rgba } from '../../../art/numbers.ts'
import { glow, lighter, rect } from '../../../art/shapes.ts'
import type { ElementId } from '../../../core/elements.ts'
import { glitch, shards, sparks } from '../../kit/effects.ts'
import { billow, FIRE, impact, lightning, SMOKE, shard, swoosh } from '../../kit/elements.ts'
import { shine, star5 } from './props.ts'

const { PI, sin, cos } = Math

/** A burst of the size `s`, `t` seconds after the blow; `i` varies its pattern, and ice and lightning have three forms. */
export type Burst = (g: Context, x: number, y: number, s: number, t: number, i: number, form?: number) => void

export const BURST: Readonly<Record<ElementId, Burst>> = {
  phys(g, x, y, s, t, i) {
    const k = cl(t / 0.5)
    shine(g, x, y, 0.55 * s, '#ffffff', 0.6 * (1 - k))
    impact(g, x, y, 0.42 * s, k, '#f0b860', i)
    shards(g, 1.4 * t, x, y, 9, 3 + i, '#c8c8d0', 0.6 * s)
  },

  fire(g, x, y, s, t, i) {
    const k = cl(t / 0.5)
    shine(g, x, y, 0.8 * s * eOut(k), '#ff7a20', 0.7 * (1 - k))
    // The smoke is over their heads before they go down.
    billow(g, x, y - 0.85 * s * eOut(k), 0.3 * s, SMOKE, { k, a: 0.8 * cl(1.6 - 1.8 * k), seed: i + 5 })
    billow(g, x, y - 0.3 * s * k, 0.34 * s * (0.5 + 0.5 * eOut(3 * k)), FIRE, { k, a: cl(2.2 - 6 * k), seed: i })
    sparks(g, t + i, x, y, 12, 5 + i, '#ffb050', 0.6 * s)
  },

  ice(g, x, y, s, t, i, form = 0) {
    const grown = eOut(t / 0.3)
    const left = 1 - cl((t - 0.45) / 0.35)
    // A fan out of the floor, a snowflake, or lances from above.
    for (let j = 0; j < 6 && form === 1; j++) shard(g, x, y, 0.5 * s * grown * (j % 2 ? 1 : 0.7), (j * PI) / 3 + 0.3, left)
    for (let j = 0; j < 4 && form === 2; j++) {
      const high = (1.5 - 0.2 * hx(j, i, 3)) * s * (1 - eOut((t - 0.03 * j) / 0.16))
      shard(g, x + 0.22 * s * (j - 1.5) - 0.3 * high, y - 0.3 * s - high, 0.6 * s, PI / 2 - 0.3, left)
    }
    for (let j = 0; j < 5 && form === 0; j++) {
      const aside = ((j * 2) % 5) - 2
      shard(g, x + 0.08 * s * aside, y + 0.4 * s, s * (0.35 + 0.3 * hx(j, i, 4)) * grown, -PI / 2 + 0.5 * aside, left)
    }
    shine(g, x, y, 0.6 * s, '#8adfff', 0.5 * left)
  },

  elec(g, x, y, s, t, i, form = 0) {
    const k = cl(t / 0.5)
    // It strikes, and strikes once more where it forks: nobody reads what changes with every frame.
    const seed = Math.floor(9 * t) + 3 * i
    shine(g, x, y, 0.7 * s, '#c07aff', 0.8 * (1 - k))
    if (k > 0.75) return
    if (form === 2) {
      for (let j = 0; j < 3; j++) {
        const angle = (2 * j * PI) / 3 + 0.5 * i
        const reach = 0.7 * s * eOut(3 * k)
        lightning(g, x, y, x + reach * cos(angle), y + reach * sin(angle), seed + 7 * j, '#a050ff', 1)
      }
    } else lightning(g, x + (form ? 0.3 : hx(i, 1, 6) - 0.5) * s, y - 1.8 * s, x, y + 0.3 * s, seed, '#a050ff', form ? 4 : 3)
    impact(g, x, y + (form === 2 ? 0 : 0.3 * s), 0.26 * s, k, '#c07aff', i)
  },

  wind(g, x, y, s, t) {
    const k = cl(t / 0.55)
    const whirl = s * (0.6 + k)
    for (let j = 0; j < 4; j++) {
      const from = 11 * t + 1.7 * j
      const [rx, ry] = [whirl * (0.2 + 0.1 * j), whirl * (0.06 + 0.03 * j)]
      swoosh(g, rgba(j % 2 ? '#e0fff0' : '#5fe0a8', 1 - k), 0.07 * s, x, y + s * (0.3 - 0.2 * j), rx, ry, from, from + 3.8)
    }
    lighter(g, () => glow(g, x, y, 0.5 * s, '#5fe0a8', 0.5 * (1 - k)))
  },

  quant(g, x, y, s, t, i) {
    const k = cl(t / 0.5)
    for (let j = 0; j < 10; j++) {
      const side = 2 + 4 * hx(j, i, 9)
      const angle = 2 * PI * hx(j, i, 7)
      const way = 0.6 * s * eOut(k) * (0.4 + hx(j, i, 8))
      const chip = rgba(j % 2 ? '#8a7aff' : '#e0d8ff', 1 - k)
      rect(g, chip, Math.round(x + way * cos(angle) - side / 2), Math.round(y + way * sin(angle) - side / 2), side, side)
    }
    glitch(g, t, x - 0.4 * s, y - 0.4 * s, 0.8 * s, 0.8 * s, 0.9 * (1 - k), i + 2)
    shine(g, x, y, 0.6 * s, '#8a7aff', 0.7 * (1 - k))
  },

  imag(g, x, y, s, t, i) {
    const k = cl(t / 0.55)
    shine(g, x, y, 0.6 * s, '#ffd850', 0.7 * (1 - k))
    impact(g, x, y, 0.45 * s, k, '#ffd850', i)
    for (let j = 0; j < 6; j++) {
      const [angle, way] = [(2 * PI * j) / 6 + i, 0.75 * s * eOut(k) * (0.6 + 0.4 * hx(j, i, 3))]
      star5(g, x + way * cos(angle), y + way * sin(angle), (1 - k) * 0.09 * s, 5 * t + j, j % 2 ? '#fff8d8' : '#ffd850')
    }
  },
}
