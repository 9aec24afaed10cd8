// What plays around the hero of a living picture. Every effect is drawn around the feet, at the strength `k`.
import type { Context } from '../../art/canvas.ts'
import { hx, rgba } from '../../art/numbers.ts'
import { lighter, path, poly, rect, turned } from '../../art/shapes.ts'
import { loop, TAU } from './kit/strokes.ts'

const { sin, cos, abs, floor, round, PI } = Math

type Aura = (c: Context, t: number, k: number, col?: string) => void

/** Where particle `i` is in its round, from 0 to 1. */
const phaseOf = (t: number, speed: number, i: number, salt: number): number => (speed * t + hx(i, 1, salt)) % 1
/** A place up to `reach` to either side. */
const aside = (reach: number, share: number): number => 2 * reach * (share - 0.5)
/** In and out along a round. */
const swell = (phase: number): number => sin(PI * phase)

const speck = (c: Context, col: string, x: number, y: number, w: number, h = w): void => rect(c, col, round(x), round(y), w, h)

function cross(c: Context, col: string, x: number, y: number, long: number, thick: number): void {
  const arm = (long - thick) / 2
  const [left, top] = [round(x - thick / 2), round(y - thick / 2)]
  rect(c, col, left - arm, top, long, thick)
  rect(c, col, left, top - arm, thick, long)
}

function orb(c: Context, hex: string, a: number, x: number, y: number, core: number, r: number): void {
  const light = c.createRadialGradient(x, y, core, x, y, r)
  light.addColorStop(0, rgba(hex, a))
  light.addColorStop(1, rgba(hex, 0))
  lighter(c, () => {
    c.fillStyle = light
    c.fillRect(x - r, y - r, 2 * r, 2 * r)
  })
}

const ice: Aura = (c, t, k) => {
  for (let i = 0; i < 16; i++) {
    const phase = phaseOf(t, 0.22, i, 41)
    const [x, y] = [aside(75, hx(i, 2, 41)) + 6 * sin(t + i), -30 - 250 * phase]
    const r = hx(i, 3, 41) > 0.7 ? 3 : 2
    poly(c, rgba('#dcf6ff', swell(phase) * k), [x, y - r, x + r, y, x, y + r, x - r, y])
  }
}

const fire: Aura = (c, t, k) =>
  lighter(c, () => {
    for (let i = 0; i < 22; i++) {
      const phase = phaseOf(t, 0.45, i, 43)
      const ember = rgba(hx(i, 4, 43) > 0.5 ? '#ffaa46' : '#ff6e28', (1 - phase) * 0.9 * k)
      speck(c, ember, aside(65, hx(i, 2, 43)) + 8 * sin(2 * t + i), -10 - 220 * phase, 2)
    }
  })

const elec: Aura = (c, t, k, col = '#c8aaff') =>
  lighter(c, () => {
    const frame = floor(9 * t)
    for (let i = 0; i < 3; i++) {
      if (hx(i, frame, 45) > 0.55) continue
      const bolt = [aside(70, hx(i, frame, 46)), -60 - 200 * hx(i, frame, 47)]
      for (let bend = 0; bend < 4; bend++) {
        bolt.push(bolt[2 * bend] + aside(9, hx(i, bend + frame, 48)), bolt[2 * bend + 1] + 7 + 6 * hx(bend, i, 49))
      }
      path(c, rgba(col, 0.9 * k), 1.5, bolt)
    }
  })

const wind: Aura = (c, t, k, col = '#c8ffe6') => {
  for (let i = 0; i < 4; i++) {
    const phase = (0.35 * t + i / 4) % 1
    loop(c, rgba(col, swell(phase) * 0.6 * k), 1.5, 0, -40 - 55 * i, 70 + 6 * i, 14, 0, TAU * phase, TAU * phase + 1.6)
  }
}

const quant: Aura = (c, t, k) => {
  const frame = floor(6 * t)
  for (let i = 0; i < 12; i++) {
    if (hx(i, frame, 51) > 0.6) continue
    speck(
      c,
      rgba(i % 2 ? '#aa78ff' : '#6e5ae6', 0.75 * k),
      aside(75, hx(i, frame, 52)),
      -30 - 240 * hx(i, frame, 53),
      2 + 2 * (i % 3),
      2,
    )
  }
}

const imag: Aura = (c, t, k) =>
  lighter(c, () => {
    for (let i = 0; i < 3; i++) {
      const phase = (0.3 * t + i / 3) % 1
      loop(c, rgba('#c8a0ff', (1 - phase) * 0.55 * k), 1, 0, -6, 30 + 70 * phase, 7 + 16 * phase)
    }
    for (let i = 0; i < 8; i++) {
      const angle = 0.8 * t + 0.785 * i
      speck(c, rgba('#ffd678', 0.7 * k), 64 * cos(angle), -130 + 18 * sin(angle), 2)
    }
  })

const phys: Aura = (c, t, k) => {
  for (let i = 0; i < 14; i++) {
    const phase = phaseOf(t, 0.18, i, 55)
    speck(c, rgba('#fff4d6', swell(phase) * 0.7 * k), aside(80, hx(i, 2, 55)), -260 * phase, 1)
  }
  orb(c, '#aae6ff', 0.5 * (0.5 + 0.5 * sin(2.2 * t)) * k, 0, -170, 1, 26)
}

const butterfly: Aura = (c, t, k) => {
  for (let i = 0; i < 7; i++) {
    const angle = t * (0.5 + 0.4 * hx(i, 1, 57)) + 0.9 * i
    const [x, y] = [round((60 + 6 * i) * cos(angle)), round(-90 - 22 * i + 14 * sin(1.7 * angle))]
    const span = 4 * abs(sin(9 * t + i)) + 1
    for (const wing of [x - span, x + 1]) rect(c, rgba(i % 2 ? '#b478ff' : '#785af0', 0.85 * k), wing, y - 2, span, 4)
    rect(c, rgba('#f0dcff', 0.9 * k), x, y - 2, 1, 4)
  }
}

const petal: Aura = (c, t, k) => {
  for (let i = 0; i < 14; i++) {
    const phase = phaseOf(t, 0.12, i, 59)
    const [x, y] = [aside(110, hx(i, 2, 59)) + 14 * sin(1.3 * t + i), -290 + 300 * phase]
    const col = rgba(i % 3 ? '#ffecf0' : '#f8c4d6', swell(phase) * 0.9 * k)
    speck(c, col, x, y, 3, 2)
    speck(c, col, x + 1, y - 1, 1)
  }
}

const heal: Aura = (c, t, k) => {
  for (let i = 0; i < 9; i++) {
    const phase = phaseOf(t, 0.3, i, 61)
    cross(c, rgba('#96ffb4', swell(phase) * 0.8 * k), aside(65, hx(i, 2, 61)), -20 - 230 * phase, 7, 3)
  }
}

const swords: Aura = (c, t, k) => {
  for (let i = 0; i < 4; i++) {
    const angle = 0.9 * t + (i * PI) / 2
    const a = (sin(angle) > 0 ? 0.95 : 0.5) * k
    turned(c, 82 * cos(angle), -150 + 26 * sin(angle), -0.9 + 0.2 * cos(angle), () => {
      const brass = rgba('#d8b050', a)
      rect(c, rgba('#c8ecff', a), -1.5, -18, 3, 26)
      rect(c, brass, -4.5, 8, 9, 2)
      rect(c, brass, -0.5, 10, 1, 6)
    })
  }
}

const stars: Aura = (c, t, k) => {
  for (let i = 0; i < 12; i++) {
    const bright = 0.5 + 0.5 * sin(t * (2 + 3 * hx(i, 1, 63)) + i)
    cross(c, rgba('#ffecb4', 0.9 * bright * k), aside(85, hx(i, 2, 63)), -40 - 240 * hx(i, 3, 63), 5, 1)
  }
}

const tresodrun: Aura = (c, t, k) => {
  orb(c, '#ff2e8e', 0.45 * (0.6 + 0.4 * sin(1.6 * t)) * k, 70, -220, 2, 60)
  phys(c, t, 0.6 * k)
}

const notes: Aura = (c, t, k) => {
  elec(c, t, 0.8 * k, '#96c8ff')
  for (let i = 0; i < 5; i++) {
    const phase = (0.25 * t + i / 5) % 1
    const [x, y] = [60 + 16 * sin(6 * phase + i) - 34 * i, -120 - 150 * phase]
    const ink = rgba('#ffecaa', swell(phase) * 0.9 * k)
    // Head, stem and flag.
    speck(c, ink, x, y, 4, 3)
    speck(c, ink, x + 3, y - 9, 1, 10)
    speck(c, ink, x + 4, y - 9, 3, 1)
  }
}

const coins: Aura = (c, t, k) => {
  wind(c, t, 0.7 * k, '#aaffc8')
  for (let i = 0; i < 6; i++) {
    const phase = (0.5 * t + i / 6) % 1
    const w = Math.max(1, round(4 * abs(cos(6 * t + i))))
    speck(c, rgba('#ffd65a', swell(phase) * k), aside(60, hx(i, 1, 65)) - w / 2, -260 + 240 * phase, w, 4)
  }
}

const puppet: Aura = (c, t, k) => {
  ice(c, t, 0.7 * k)
  for (let i = 0; i < 6; i++) {
    const angle = 2.4 * t + 1.047 * i
    speck(c, rgba('#c896ff', 0.8 * k), 46 * cos(angle), -120 + 10 * sin(angle), 3)
  }
}

export const AURA: Readonly<Record<string, Aura>> = {
  ice,
  fire,
  elec,
  wind,
  quant,
  imag,
  phys,
  butterfly,
  petal,
  heal,
  swords,
  stars,
  tresodrun,
  notes,
  coins,
  puppet,
}

/** An unknown kind draws nothing. */
export function aura(c: Context, kind: string, x: number, y: number, t: number, k: number): void {
  if (k > 0 && Object.hasOwn(AURA, kind)) turned(c, x, y, 0, () => AURA[kind](c, t, k))
}
